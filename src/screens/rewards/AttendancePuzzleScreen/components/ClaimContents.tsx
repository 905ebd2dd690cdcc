import type { ImageProps } from "expo-image";
import { StyleSheet, View } from "react-native";

import type { PuzzleClaimRow } from "@/api";
import { Photo, Typography } from "@/components";
import { AttendancePuzzleTemplate, build } from "@/models";

/** Width to height of the cut-out pieces, by their position on the board. */
const puzzleImageRatio: Record<number, number> = {
  1: 29 / 18,
  2: 178 / 103,
  3: 132 / 167,
  4: 145 / 144,
  5: 22 / 23,
  6: 185 / 138,
  7: 5 / 6,
  8: 108 / 167,
};

const MOST_WIDTH = 200;
const MOST_HEIGHT = 130;

type Props = { claim: PuzzleClaimRow; picture: ImageProps["source"] };

export const ClaimedPiece = ({ claim: { attendancePuzzle }, picture }: Props) => {
  const ratio = puzzleImageRatio[attendancePuzzle.position] ?? 1;
  const width = Math.min(MOST_WIDTH, MOST_HEIGHT * ratio);
  return (
    <View style={styles.contents}>
      <Typography variant="H3_B" color="GRAY11" textAlign="center">
        오늘의 출석 퍼즐 획득!
      </Typography>
      <Typography variant="BODY5" color="GRAY11" textAlign="center" mt={8}>
        보상으로 5P를 받았어요.
      </Typography>
      {picture && (
        <Photo
          source={picture}
          contentFit="contain"
          transition={0}
          style={[styles.picture, { width, height: width / ratio }]}
        />
      )}
    </View>
  );
};

export const CompletedPuzzle = ({ claim, picture }: Props) => {
  const template = build(AttendancePuzzleTemplate, claim.attendancePuzzleTemplate);
  return (
    <View style={styles.contents}>
      <Typography variant="H3_B" color="GRAY11" textAlign="center">
        출석 퍼즐 완성!
      </Typography>
      <Typography variant="BODY5" color="GRAY11" textAlign="center" mt={8}>
        보상으로 100P를 받았어요.
      </Typography>
      {picture && <Photo source={picture} transition={0} style={[styles.picture, styles.badge]} />}
      <Typography variant="H7_B" color="GRAY11" textAlign="center" mt={16}>
        {`‘${template.title}’ 퍼즐 완성!`}
      </Typography>
      <Typography variant="BODY5" color="GRAY10" textAlign="center" mt={4}>
        {template.description}
      </Typography>
    </View>
  );
};

const styles = StyleSheet.create({
  contents: { alignItems: "center" },
  picture: { marginTop: 20, backgroundColor: "transparent" },
  badge: { width: 120, height: 120 },
});
