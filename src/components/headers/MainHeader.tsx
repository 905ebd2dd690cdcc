/*
 * Draws a bar with a centred title and a bell at its right end. The title's opacity follows the
 * scroll offset through a shared value, so scrolling does not render the bar again. A press on the
 * bell opens the notification list for a signed-in user and the sign-in modal for anyone else.
 */
import { StyleSheet, View } from "react-native";
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";

import { colors, typoPresets } from "@/constants";
import { useScreenNavigation } from "@/navigation/useScreenNavigation";
import { useBottomSheetModalStore, useUserStore } from "@/stores";

import { NotificationBell } from "./NotificationBell";

type Props = {
  title?: string;
  /** The page's scroll offset; the title fades in with it. */
  scrollOffset?: SharedValue<number>;
};

/** The bar of a tab-like page, with the bell that leads to the inbox. */
export const MainHeader = ({ title, scrollOffset }: Props) => {
  const navigation = useScreenNavigation();
  const user = useUserStore((state) => state.user);
  const showSignInModal = useBottomSheetModalStore((state) => state.showSignInModal);
  // The title stays invisible up to an offset of 16 and is full at 60; at 38, halfway, it has an
  // opacity of 0.5. Without `scrollOffset` it shows in full.
  const fade = useAnimatedStyle(() => ({
    opacity: scrollOffset ? interpolate(scrollOffset.get(), [0, 16, 60], [0, 0, 1]) : 1,
  }));
  return (
    <View style={styles.bar}>
      {!!title && (
        <Animated.Text allowFontScaling={false} style={[styles.title, fade]}>
          {title}
        </Animated.Text>
      )}
      <View style={styles.bell}>
        <NotificationBell onPress={() => (user ? navigation.navigate("NotificationList") : showSignInModal())} />
      </View>
    </View>
  );
};

/**
 * The bell is placed absolutely, so its width does not push the title off centre.
 */
const styles = StyleSheet.create({
  bar: { alignItems: "center", justifyContent: "center", height: 60, paddingHorizontal: 20 },
  title: { ...typoPresets.H6_M, color: colors.GRAY11 },
  bell: { position: "absolute", right: 20, marginLeft: 16 },
});
