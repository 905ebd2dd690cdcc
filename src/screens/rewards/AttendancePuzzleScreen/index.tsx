import { type ReactNode } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { Icon, LoadFailure, Loading, SafeAreaView, Typography, useBottomSpace } from "@/components";
import { colors } from "@/constants";

import { AttendancePuzzle } from "./components/AttendancePuzzle";
import { TutorialCards } from "./components/TutorialCards";
import { useAttendance } from "./useAttendance";
import { useTutorialCards } from "./useTutorialCards";

const Rule = ({ icon, children }: { icon: ReactNode; children: string }) => (
  <View style={styles.rule}>
    {icon}
    <Typography variant="H8_M" color="GRAY8" flex={1}>
      {children}
    </Typography>
  </View>
);

/** A piece for each day on which the user comes here, and the guides that pay points. */
export default function AttendancePuzzleScreen() {
  const paddingBottom = useBottomSpace();
  const puzzle = useAttendance();
  const tutorials = useTutorialCards();

  /** What was lost together is asked for together. */
  const retry = () => {
    if (!puzzle.pieces) void puzzle.refetch();
    if (!tutorials.cards) void tutorials.refetch();
  };

  if (puzzle.isLoading || tutorials.isLoading) return <Loading />;
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom }}>
        <View style={styles.top}>
          <Typography variant="H2_B" color="GRAY11" accessibilityRole="header" mb={12}>
            {"매일 출석하고\n퍼즐을 완성해 보세요!"}
          </Typography>
          <Rule icon={<Icon name="POINT_COIN" size={20} />}>한 조각에 5P, 퍼즐 완성하면 100P 지급돼요.</Rule>
          <Rule icon={<Image source={images.CHARACTER_PUZZLE} style={styles.character} />}>
            매일 출석하지 않으면 퍼즐이 초기화돼요.
          </Rule>
          {puzzle.pieces ? (
            <AttendancePuzzle puzzles={puzzle.pieces} />
          ) : (
            <LoadFailure failure={puzzle.error} onRetry={retry} style={styles.failure} />
          )}
        </View>
        {tutorials.cards ? (
          <TutorialCards cards={tutorials.cards} />
        ) : (
          puzzle.pieces && <LoadFailure failure={tutorials.error} onRetry={retry} />
        )}
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  top: { paddingTop: 8, paddingHorizontal: 20, marginBottom: 36 },
  rule: { flexDirection: "row", alignItems: "center", gap: 6, marginTop: 6 },
  character: { width: 20, height: 20 },
  failure: { paddingVertical: 80 },
});
