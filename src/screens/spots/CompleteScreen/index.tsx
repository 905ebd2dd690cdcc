import { StyleSheet, View } from "react-native";

import { lotties } from "@/assets";
import { Button, SafeAreaView, Typography, useBottomSpace } from "@/components";
import { colors, strings } from "@/constants";
import { useAnnouncement } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { Animation } from "@/platform/animation";

/** Links and banners lead here once something is done elsewhere. */
export default function CompleteScreen() {
  const navigation = useScreenNavigation();
  const isRecommendation = useScreenRoute<"Complete">().params?.previous === "SpotRecommendInput";
  useAnnouncement(
    isRecommendation && `${strings.APPLY_COMPLETE} ${strings.PLEASE_CHECK_PUSH_NOTIFICATION_ABOUT_REGISTRATION_STATUS}`,
  );
  const bottomSpace = useBottomSpace();
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="bottom">
      <View style={styles.message}>
        <Animation source={lotties.CHECK} autoPlay style={styles.check} />
        {isRecommendation && (
          <>
            <Typography variant="H2_B" color="GRAY11" textAlign="center" mt={16} accessibilityRole="header">
              {strings.APPLY_COMPLETE}
            </Typography>
            <Typography variant="BODY5" color="GRAY8" textAlign="center" mt={8}>
              {strings.PLEASE_CHECK_PUSH_NOTIFICATION_ABOUT_REGISTRATION_STATUS}
            </Typography>
          </>
        )}
      </View>
      <Button
        label={strings.SUBMIT}
        onPress={() => navigation.navigate("MainTab", { screen: isRecommendation ? "More" : "Mission" })}
        style={{ marginHorizontal: 20, marginBottom: bottomSpace }}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  message: { flex: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 20 },
  check: { width: 72, height: 72 },
});
