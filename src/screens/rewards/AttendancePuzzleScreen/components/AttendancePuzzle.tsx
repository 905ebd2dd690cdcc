import { Image, StyleSheet, View } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";

import { images } from "@/assets";
import { Photo, Typography } from "@/components";
import { colors, radii } from "@/constants";
import type { CustomerAttendancePuzzle } from "@/models";

import { isComplete, isTodayHeld, PUZZLE_MAX_LENGTH } from "../pieces";

const positions = Array.from({ length: PUZZLE_MAX_LENGTH }, (_, index) => index + 1);

type Props = { puzzles: CustomerAttendancePuzzle[] };

const getTargetPuzzleMedia = (position: number, puzzles: CustomerAttendancePuzzle[]) =>
  puzzles.find(({ attendancePuzzle }) => attendancePuzzle?.position === position)?.attendancePuzzle
    .attendancePuzzleMedia?.mediumFullUrl;

const Status = ({ puzzles }: Props) => {
  const isDone = isComplete(puzzles);
  const heading = isDone ? "출석 퍼즐 완성!" : isTodayHeld(puzzles) ? "오늘 출석 완료!" : "출석 퍼즐 맞추는 중";
  return (
    <View style={[styles.status, isDone && styles.done]}>
      <Typography variant="H7_B" color={isDone ? "MAIN5" : "GRAY11"} textAlign="center">
        {heading}
      </Typography>
      <Typography variant="H9_M" color={isDone ? "MAIN5" : "GRAY8"} textAlign="center" mt={2}>
        {isDone
          ? "내일부터 새로운 퍼즐이 시작돼요."
          : `앞으로 ${PUZZLE_MAX_LENGTH - puzzles.length}일 연속 출석하면 퍼즐 완성!`}
      </Typography>
    </View>
  );
};

/** The board with the pieces so far. Each piece's picture is as large as the board. */
export const AttendancePuzzle = ({ puzzles }: Props) => (
  <Animated.View entering={FadeIn} style={styles.panel}>
    <Status puzzles={puzzles} />
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`퍼즐 ${PUZZLE_MAX_LENGTH}조각 중 ${Math.min(puzzles.length, PUZZLE_MAX_LENGTH)}조각`}
      style={styles.board}
    >
      <Image source={images.EMPTY_PUZZLE_BOARD} style={styles.layer} />
      {positions.map((position) => {
        const picture = getTargetPuzzleMedia(position, puzzles);
        return picture && <Photo key={position} source={picture} style={[styles.layer, styles.piece]} />;
      })}
    </View>
  </Animated.View>
);

const styles = StyleSheet.create({
  panel: {
    alignItems: "center",
    gap: 16,
    marginTop: 24,
    padding: 16,
    borderRadius: radii.md,
    backgroundColor: colors.GRAY1,
  },
  status: {
    alignSelf: "stretch",
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: radii.sm,
    backgroundColor: colors.GRAY3,
  },
  done: { backgroundColor: colors.MAIN1 },
  board: { width: "100%", maxWidth: 350, aspectRatio: 1 },
  layer: { position: "absolute", width: "100%", height: "100%" },
  piece: { backgroundColor: "transparent" },
});
