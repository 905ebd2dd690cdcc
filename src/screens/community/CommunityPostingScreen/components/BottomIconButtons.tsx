/*
 * Draws a bar of icon buttons for photo, hashtag, spot and, where the parent passes a handler,
 * points. Presses go straight to the parent's callbacks, and the parent also owns whether the
 * tooltip over the points icon is wanted. The bar itself follows the keyboard, which takes away
 * its bottom space and hides the tooltip.
 */
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";

import type { IconName } from "@/assets";
import { IconButton, Pressable, Typography, useBottomSpace } from "@/components";
import { colors, shadowPresets } from "@/constants";
import { useKeyboardVisible } from "@/hooks";

type Props = {
  onPressImageBtn: () => void;
  onPressHashTagBtn: () => void;
  onPressSpotBtn: () => void;
  /** Absent where posts take no points. */
  onPressPointBtn?: () => void;
  /**
   * Not enough by itself: the tooltip also needs onPressPointBtn and a hidden keyboard.
   */
  isVisibleTooltip: boolean;
  /**
   * Called when the bubble is pressed; a press on the icon below does not call it.
   */
  setToolTipInvisible: () => void;
};

const HEIGHT = 56;

/** The short ways to the parts of the form. */
export const BottomIconButtons = ({
  onPressImageBtn,
  onPressHashTagBtn,
  onPressSpotBtn,
  onPressPointBtn,
  isVisibleTooltip,
  setToolTipInvisible,
}: Props) => {
  const isKeyboardVisible = useKeyboardVisible();
  const bottomSpace = useBottomSpace();
  // Added to height and bottom padding alike, so the icons keep their place: a space of 20 gives a
  // bar of 76 with 20 below.
  const room = isKeyboardVisible ? 0 : bottomSpace;
  return (
    <View style={[styles.bar, { height: HEIGHT + room, paddingBottom: room }]}>
      <Control icon="POSTING_IMAGE" label="사진 추가하기" onPress={onPressImageBtn} />
      <Control icon="POSTING_HASHTAG" label="해시태그 추가하기" onPress={onPressHashTagBtn} />
      <Control icon="POSTING_NAVI" label="스팟 추가하기" onPress={onPressSpotBtn} />
      {onPressPointBtn && (
        <View>
          <Control icon="POSTING_POINT" label="포인트 걸기" onPress={onPressPointBtn} />
          {isVisibleTooltip && !isKeyboardVisible && (
            <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.tooltip}>
              <Pressable hitSlop={0} onPress={setToolTipInvisible} style={styles.bubble}>
                <Typography variant="H10_M" color="GRAY11" numberOfLines={1}>
                  포인트를 걸고 요청해보세요
                </Typography>
              </Pressable>
              <View style={styles.tail} />
            </Animated.View>
          )}
        </View>
      )}
    </View>
  );
};

const Control = ({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) => (
  <IconButton name={icon} label={label} onPress={onPress} />
);

/**
 * The tooltip is 190 wide over an icon of 24, so left is -83 and both centres lie at 12. The tail
 * is a downward triangle made of borders, 16 wide and 8 high, with just the top one coloured.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 24,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: colors.GRAY3,
    backgroundColor: colors.WHITE,
  },
  // Its tip stands over the middle of the icon.
  tooltip: { position: "absolute", bottom: 44, left: (24 - 190) / 2, width: 190, alignItems: "center" },
  bubble: {
    alignItems: "center",
    justifyContent: "center",
    alignSelf: "stretch",
    height: 44,
    borderRadius: 8,
    backgroundColor: colors.WHITE,
    ...shadowPresets.DP8,
  },
  tail: {
    borderWidth: 8,
    borderBottomWidth: 0,
    borderColor: "transparent",
    borderTopColor: colors.WHITE,
  },
});
