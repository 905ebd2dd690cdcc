/*
 * Shows a partner store's card between a mission and its reward, and lets the user go on with the
 * button at the bottom. The route's type decides where that leads: anything but Roulette goes
 * straight to the completion of a shared-spot check-in, while Roulette first asks the server which
 * rewards belong to the activity. The page's appearance and a press on the picture are reported
 * under one label built from that type. The exits replace this screen, so going back doesn't land
 * on the store again.
 */
import { useEffect } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";

import { customEventCategories, sendCustomDetailEvent } from "@/analytics";
import { AppError, requestFetchRewardList } from "@/api";
import { images } from "@/assets";
import { BottomBar, Button, Pressable, SafeAreaView, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { useDialog } from "@/hooks";
import { Reward } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { config } from "@/platform/config";
import { noteDeed } from "@/query";
import { openLink } from "@/utils";

/** The store is shown as an advertisement, and counted as one. */
const count = (label: string, action: "click" | "view") =>
  sendCustomDetailEvent({
    key: customEventCategories.ADIMAGE_SCREEN_COUNT,
    action,
    label,
    attributes: { count_type: action, banner_id: label, url: config.KELVA_STORE_FORM_URL },
  });

/** A partner store near the station, between a mission and its reward. */
export default function KelvaStoreScreen() {
  const { type, activity, device } = useScreenRoute<"KelvaStore">().params;
  const navigation = useScreenNavigation();
  const { alert } = useDialog();

  // Type Roulette gives KelvaStore_Roulette, which is sent both as the event's label and as its
  // banner_id, so views and clicks of one placement can be matched.
  const label = `KelvaStore_${type}`;
  // Depends on the label, so a mere re-render doesn't count another view.
  useEffect(() => count(label, "view"), [label]);

  const goToReward = async () => {
    if (type !== "Roulette") return navigation.replace("SharedSpotCheckInComplete", { activity });
    // noteDeed runs once the rewards have been fetched and before they are counted, so it is
    // called for an empty list too, but not after a failed request.
    try {
      const { rows } = await requestFetchRewardList({ spotActivityId: activity.id, rewardType: Reward.Type.SINGLE });
      // The kickboard has left the map.
      noteDeed();
      if (rows.length === 0) return navigation.replace("DockOnComplete");
      // Rows with ids 4 and 9 hand over rewardIds [4, 9]; device is optional here, so isLowBatt
      // may be undefined.
      navigation.replace("Roulette", {
        previous: "DockOnTimer",
        isLowBatt: device?.isLowBattery,
        rewardIds: rows.map(({ id }) => id),
        closePopToTop: true,
        isPush: true,
      });
    } catch (failure) {
      const { name, message } = AppError.from(failure);
      // No navigation follows the alert, so the button can be pressed again to repeat the request.
      await alert(name, message, { type: "Error", dismissable: false });
    }
  };

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="bottom">
      <ScrollView contentContainerStyle={styles.contents}>
        <Typography variant="H2_B" color="GRAY11" accessibilityRole="header">
          방문해 보세요!
        </Typography>
        <Typography variant="BODY5" color="GRAY8" mt={8}>
          스테이션 근처 매장에 방문해 보세요
        </Typography>
        <View style={styles.card}>
          <View style={styles.store}>
            <Image source={images.DORVANE_STATION_IMAGE} style={styles.logo} />
            <View style={styles.texts}>
              <Typography variant="H8_B" color="GRAY11">
                {config.KELVA_STORE_NAME}
              </Typography>
              <Typography variant="BODY8" color="GRAY8" mt={2}>
                {config.KELVA_STORE_ADDRESS}
              </Typography>
            </View>
          </View>
          <Pressable
            accessibilityLabel="이벤트 참여하기"
            onPress={() => {
              count(label, "click");
              void openLink(config.KELVA_STORE_FORM_URL);
            }}
          >
            <Image source={images.DORVANE_EVENT_IMAGE} style={styles.promotion} />
          </Pressable>
        </View>
      </ScrollView>
      <BottomBar>
        <Button label={strings.NEXT} onPress={goToReward} />
      </BottomBar>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  contents: { paddingTop: 24, paddingHorizontal: 20, paddingBottom: 32 },
  card: { gap: 16, marginTop: 24, padding: 16, borderRadius: 16, backgroundColor: colors.GRAY2 },
  store: { flexDirection: "row", alignItems: "center", gap: 12 },
  logo: { width: 42, height: 42, borderRadius: 21 },
  texts: { flex: 1 },
  promotion: { width: "100%", height: "auto", aspectRatio: 0.8, borderRadius: 12 },
});
