import { StyleSheet, View } from "react-native";

import { shadowPresets, Typo } from "@/components";
import { colors, radii } from "@/constants";

import { Pill } from "./Pill";

type Props = { onPressOwnSpots: () => void };

/** Over a map without any kickboard: a place of one's own, to check in at, can be anywhere. */
export const NothingHere = ({ onPressOwnSpots }: Props) => (
  <View style={styles.card}>
    <Typo type="H8_M" style={styles.title}>
      아직 이 근처에는 킥보드가 없어요
    </Typo>
    <Typo type="BODY8" style={styles.text}>
      내 스팟을 만들면 어디서나 체크인할 수 있어요
    </Typo>
    <Pill label="내 스팟 보기" look="purple" onPress={onPressOwnSpots} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    position: "absolute",
    // Just below the chips.
    top: 74,
    alignItems: "center",
    alignSelf: "center",
    gap: 4,
    paddingVertical: 16,
    paddingHorizontal: 20,
    borderRadius: radii.md,
    backgroundColor: colors.WHITE,
    ...shadowPresets.MAP_DP2,
  },
  title: { textAlign: "center", color: colors.GRAY11 },
  text: { textAlign: "center", color: colors.GRAY8 },
  button: { marginTop: 8 },
});
