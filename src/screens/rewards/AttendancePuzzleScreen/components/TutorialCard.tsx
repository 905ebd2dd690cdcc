import { StyleSheet, View } from "react-native";

import type { TutorialCardRow } from "@/api";
import { Photo, Pressable, Typography } from "@/components";
import { colors, radii } from "@/constants";

/** This word begins the second line, and stands back behind the others. */
const QUIET_WORD = "알아보고";

const Pill = ({ label, isDone }: { label: string; isDone: boolean }) => (
  <View style={[styles.pill, isDone && styles.pillDone]}>
    <Typography variant="BODY9" color={isDone ? "GRAY7" : "MAIN5"}>
      {label}
    </Typography>
  </View>
);

type Props = { card: TutorialCardRow; width: number; onPress: () => void };

export const TutorialCard = ({ card, width, onPress }: Props) => {
  const { description, subDescription, isSuccess, tutorialCardIconMedia } = card;
  return (
    <Pressable
      opacity={0.5}
      hitSlop={0}
      onPress={onPress}
      style={[styles.card, { width, minHeight: Math.max(104, (width * 52) / 115) }]}
    >
      <View style={styles.texts}>
        <Typography variant="H8_B" color="GRAY11">
          {description
            .split(" ")
            .map((word, index) =>
              word === QUIET_WORD ? (
                <Typography key={index} variant="H8_M" color="GRAY8">{`\n${word} `}</Typography>
              ) : (
                `${word} `
              ),
            )}
        </Typography>
        <View style={styles.pills}>
          <Pill label={subDescription} isDone={isSuccess} />
          {isSuccess && <Pill label="완료" isDone />}
        </View>
      </View>
      <Photo source={tutorialCardIconMedia?.largeFullUrl} contentFit="contain" style={styles.picture} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: radii.md,
    backgroundColor: colors.GRAY2,
  },
  texts: { flex: 1, gap: 10 },
  pills: { flexDirection: "row", gap: 4 },
  pill: { paddingVertical: 3, paddingHorizontal: 8, borderRadius: 20, backgroundColor: colors.MAIN1 },
  pillDone: { backgroundColor: colors.GRAY3 },
  picture: { width: 70, height: 70, backgroundColor: "transparent" },
});
