import { navigationRef } from "@/navigation/navigationRef";

import { Icon } from "../primitives/Icon";
import { Pressable } from "../primitives/Pressable";

/** The close button of a navigator's header; it goes back one screen unless told otherwise. */
export const HeaderRight = ({ onPress }: { onPress?: () => void }) => (
  <Pressable onPress={onPress ?? navigationRef.goBack} accessibilityLabel="닫기">
    <Icon name="CLOSE_BASIC" size={32} />
  </Pressable>
);
