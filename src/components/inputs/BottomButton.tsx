import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";

import { useKeyboardVisible } from "@/hooks/useKeyboardVisible";

import { Button } from "../primitives/Button";
import { EdgeFade } from "../primitives/EdgeFade";
import { useSafeAreaInsets } from "../primitives/useSafeAreaInsets";

type Props = { label: string; disabled: boolean; isLoading?: boolean; onPress: () => unknown };

/**
 * Lies on the open keyboard from edge to edge, and otherwise at the bottom of the screen with room around it; the room
 * for a home indicator is the screen's, and enough.
 */
export const BottomButton = (props: Props) => {
  const isOnKeyboard = useKeyboardVisible();
  const { bottom } = useSafeAreaInsets();
  const frame = useAnimatedStyle(() => ({
    marginHorizontal: withTiming(isOnKeyboard ? 0 : 20, { duration: 200 }),
    marginBottom: withTiming(isOnKeyboard || bottom > 0 ? 0 : 20, { duration: 200 }),
    borderRadius: withTiming(isOnKeyboard ? 0 : 8),
  }));
  return (
    <View>
      <EdgeFade />
      <Animated.View style={[styles.frame, frame]}>
        <Button {...props} contentsStyle={styles.button} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({ frame: { overflow: "hidden" }, button: { borderRadius: 0 } });
