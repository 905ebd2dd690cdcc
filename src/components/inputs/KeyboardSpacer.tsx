import Animated, { KeyboardState, useAnimatedKeyboard, useAnimatedStyle, withTiming } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { appPlatform } from "@/platform/app";

type Props = {
  /** The gap below the contents while the keyboard is closed. */
  offsetBottom?: number;
};

/** Keeps contents above the keyboard where the system doesn't move them itself. */
export const KeyboardSpacer = (props: Props) => (appPlatform === "ios" ? <IosKeyboardSpacer {...props} /> : null);

const IosKeyboardSpacer = ({ offsetBottom = 20 }: Props) => {
  const { bottom } = useSafeAreaInsets();
  const keyboard = useAnimatedKeyboard();
  const room = useAnimatedStyle(() => {
    const state = keyboard.state.get();
    const isOpen = state === KeyboardState.OPEN || state === KeyboardState.OPENING;
    return {
      height: keyboard.height.get(),
      marginTop: withTiming(isOpen ? -bottom : offsetBottom, { duration: isOpen ? 300 : 150 }),
    };
  });
  return <Animated.View style={room} />;
};
