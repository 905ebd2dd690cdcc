import { StyleSheet, View } from "react-native";

import { lotties } from "@/assets";
import { Button, InvalidAccess, SafeAreaView, Typography, useBottomSpace } from "@/components";
import { colors, strings } from "@/constants";
import { useAnnouncement } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { Animation } from "@/platform/animation";

/** A link or a banner leads here once something has been sent elsewhere. */
export default function CompleteScreen() {
  const { previous } = useScreenRoute<"Complete">().params;
  return previous === "SpotRecommendInput" ? <RecommendationComplete /> : <InvalidAccess />;
}

const RecommendationComplete = () => {
  const navigation = useScreenNavigation();
  useAnnouncement(`${strings.APPLY_COMPLETE} ${strings.PLEASE_CHECK_PUSH_NOTIFICATION_ABOUT_REGISTRATION_STATUS}`);
  const bottomSpace = useBottomSpace();
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="bottom">
      <View style={styles.message}>
        <Animation source={lotties.CHECK} autoPlay style={styles.check} />
        <Typography variant="H2_B" color="GRAY11" textAlign="center" mt={16} accessibilityRole="header">
          {strings.APPLY_COMPLETE}
        </Typography>
        <Typography variant="BODY5" color="GRAY8" textAlign="center" mt={8}>
          {strings.PLEASE_CHECK_PUSH_NOTIFICATION_ABOUT_REGISTRATION_STATUS}
        </Typography>
      </View>
      <Button
        label={strings.SUBMIT}
        onPress={() => navigation.navigate("MainTab", { screen: "More" })}
        style={{ marginHorizontal: 20, marginBottom: bottomSpace }}
      />
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  message: { flex: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 20 },
  check: { width: 72, height: 72 },
});
