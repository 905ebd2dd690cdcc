import { type ScreenNavigation, useScreenNavigation } from "@/navigation/useScreenNavigation";
import { useEvent } from "@/platform/useEvent";
import { useUserStore } from "@/stores";
import { now } from "@/utils";

import { useDialog } from "./useDialog";

/** The screen's navigation; while the user may not write posts, going anywhere explains why instead. */
export const usePenaltyCheckNavigation = (): ScreenNavigation => {
  const navigation = useScreenNavigation();
  const { tell } = useDialog();
  const navigate = useEvent<Parameters<ScreenNavigation["navigate"]>, void>((...route) => {
    const penaltyEndAt = useUserStore.getState().user?.penaltyEndAt;
    if (penaltyEndAt && now().isBefore(penaltyEndAt)) {
      tell({ type: "CommunityPenalty", actions: [{ label: "확인" }] });
    } else {
      navigation.navigate(...route);
    }
  });
  return { ...navigation, navigate: navigate as ScreenNavigation["navigate"] };
};
