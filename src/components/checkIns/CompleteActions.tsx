/*
 * Lays a main button and a text link to the stamp board one above the other, with a fade along
 * with them. The main button leaves its whole effect to the caller, while the link navigates by
 * itself and then tells the caller.
 */
import { StyleSheet, View } from "react-native";

import { colors } from "@/constants";
import { useScreenNavigation } from "@/navigation/useScreenNavigation";

import { Button } from "../primitives/Button";
import { EdgeFade } from "../primitives/EdgeFade";
import { Pressable } from "../primitives/Pressable";
import { Typography } from "../primitives/Typography";
import { useBottomSpace } from "../primitives/useSafeAreaInsets";

type Props = {
  label?: string;
  onPress: () => unknown;
  /** Runs beside the way to the stamp board. */
  onPressStamps?: () => void;
};

/** The ways on from a finished check-in, at the lower edge of its screen. */
export const CompleteActions = ({ label = "스팟으로 이동", onPress, onPressStamps }: Props) => {
  // The padding gives back 8 of this space but never goes below zero: 34 becomes 26, and 0 stays
  // 0.
  const bottomSpace = useBottomSpace();
  const { openOverTabs } = useScreenNavigation();
  return (
    <View style={[styles.actions, { paddingBottom: Math.max(0, bottomSpace - 8) }]}>
      <EdgeFade />
      <Button label={label} onPress={onPress} />
      <Pressable
        hitSlop={0}
        onPress={() => {
          // Comes first, so `onPressStamps` runs when the navigation has already been asked for.
          openOverTabs("CheckInStamp");
          onPressStamps?.();
        }}
        style={styles.stamps}
      >
        <Typography variant="BUTTON4" color="GRAY8" underline>
          체크인 스탬프 보기
        </Typography>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  actions: { paddingTop: 4, paddingHorizontal: 20, backgroundColor: colors.WHITE },
  stamps: { alignSelf: "center", alignItems: "center", justifyContent: "center", minHeight: 44, paddingHorizontal: 12 },
});
