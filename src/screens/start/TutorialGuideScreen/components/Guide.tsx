/*
 * Sets the pages of one guide in a row and slides the row until the page on view fills the window.
 * The parent holds the page and the cover state: presses are only reported upwards, and the new
 * props move the row. The lessons are mounted beneath the cover, hidden from screen readers until
 * it goes.
 */
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";

import { SafeAreaView, Typography } from "@/components";
import { colors } from "@/constants";
import { useDimensions } from "@/hooks";
import type { TutorialCardKey } from "@/models";
import { headerHeight } from "@/platform/stackHeader";

import { coverResource, guides } from "../guides";
import { TutorialContents } from "./TutorialContents";
import { TutorialCover } from "./TutorialCover";

type Props = {
  kind: TutorialCardKey;
  isCoverShown: boolean;
  /** The page on view, from 0. */
  page: number;
  onPressStart: () => void;
  /**
   * Gets the index to go to, not a step: the button on page 2 asks for 3.
   */
  onPressSlideToPage: (page: number) => void;
  onPressComplete: () => void;
};

/** One feature's lessons side by side, which only their own controls turn, under their cover. */
export const Guide = ({ kind, isCoverShown, page, onPressStart, onPressSlideToPage, onPressComplete }: Props) => {
  const { heading, pages } = guides[kind];
  const { width } = useDimensions().window;
  // In a window 400 wide, page 2 puts the row at -800, and withTiming glides there from its
  // present place.
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: withTiming(-page * width) }] }));
  // Pages count from 0, so with four of them page 3 is the last, and its button completes the
  // guide.
  const isLast = page === pages.length - 1;
  // Pages farther away keep an empty view of full width, or the offset of the row would no longer
  // fit: with page 2 on view, 1, 2 and 3 are filled.
  return (
    <>
      <SafeAreaView backgroundColor={colors.WHITE} aria-hidden={isCoverShown}>
        <View style={styles.heading}>
          <Typography variant="H4_B" color="GRAY11" accessibilityRole="header">
            {heading}
          </Typography>
        </View>
        <Animated.View style={[styles.pages, place]}>
          {pages.map((contents, index) => (
            <View key={index} style={{ width }} aria-hidden={index !== page}>
              {/* The pages beside it are there already when it is turned. */}
              {Math.abs(index - page) <= 1 && (
                <TutorialContents
                  page={contents}
                  onNext={isLast ? onPressComplete : () => onPressSlideToPage(index + 1)}
                />
              )}
            </View>
          ))}
        </Animated.View>
      </SafeAreaView>
      {isCoverShown && <TutorialCover {...coverResource[kind]} onPress={onPressStart} />}
    </>
  );
};

const styles = StyleSheet.create({
  /** Beside the arrow in the header. */
  heading: { height: headerHeight, alignItems: "center", justifyContent: "center" },
  pages: { flex: 1, flexDirection: "row" },
});
