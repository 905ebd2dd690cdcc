import { useEffect } from "react";
import { Image, StyleSheet, View } from "react-native";
import Animated, { ZoomIn } from "react-native-reanimated";

import { customPersonalSpotEventCategories as events, sendClick, sendView } from "@/analytics";
import { images } from "@/assets";
import { CompleteActions, SafeAreaView, Typography } from "@/components";
import { colors, Tab } from "@/constants";
import { build, PersonalSpot } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { hapticTick } from "@/platform/haptics";
import { openPlace, useMapFilterStore } from "@/stores";
import { formatAmount } from "@/utils";

/** What a check-in at the user's own spot brought. */
export default function PersonalSpotCheckInCompleteScreen() {
  const { point, personalSpot } = useScreenRoute<"PersonalSpotCheckInComplete">().params.activity;
  const navigation = useScreenNavigation();
  const hasPoints = !!point;

  useEffect(() => {
    hapticTick();
    const key = hasPoints ? events.CHECKIN_MYSPOT_SUCCESS : events.CHECKIN_MYSPOT_SUCCESS_NOPOINT;
    sendView(key);
  }, [hasPoints]);

  const goToSpot = () => {
    sendClick(events.CHECKIN_MYSPOT_SUCCESS_SPOT_BTN);
    if (!personalSpot) return navigation.navigate("MainTab", { screen: "Mission" });
    openPlace({ type: "personalSpot", id: personalSpot.id });
    // The map may never have been open, or stand elsewhere.
    const { location: locateTo } = build(PersonalSpot, personalSpot);
    const { checkInMissionFilter: filter } = useMapFilterStore.getState();
    navigation.navigate("MainTab", { screen: "Mission", params: { tab: Tab.CHECK_IN_MISSION, filter, locateTo } });
  };

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="bottom">
      <View style={styles.middle}>
        <Animated.View entering={ZoomIn.springify().duration(600)} style={styles.picture}>
          <Image source={images.PERSONAL_SPOT_CHECK_IN_COMPLETE} style={styles.image} resizeMode="contain" />
        </Animated.View>
        <Typography variant="H2_B" color="GRAY11" textAlign="center" mt={24} accessibilityRole="header">
          체크인 성공!
        </Typography>
        <Typography variant="BODY5" color="GRAY8" textAlign="center" mt={8}>
          {point ? (
            <>
              {"체크인 스탬프와 "}
              <Typography inherit bold color="MAIN5">
                {formatAmount(point, "P")}
              </Typography>
              를 획득했어요!
            </>
          ) : (
            "체크인 스탬프를 획득했어요!"
          )}
        </Typography>
      </View>
      <CompleteActions onPress={goToSpot} onPressStamps={() => sendClick(events.CHECKIN_MYSPOT_SUCCESS_STAMP_BTN)} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: "center" },
  picture: { width: "100%", aspectRatio: 75 / 34 },
  image: { width: "100%", height: "100%" },
});
