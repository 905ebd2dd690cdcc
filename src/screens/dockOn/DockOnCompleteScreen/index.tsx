/*
 * Shows what a docking has brought and leads on to the map or to the points. The route's
 * `rewardType` decides both the body and the set of analytics events: a golden chance and plain
 * points each have their own, while none shows a check mark and sends no events from here. The
 * view event goes out from an effect, the click events from the buttons, and the one for the back
 * arrow is handed to `useBackArrow`.
 */
import { useEffect } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";

import { customDockOnEventCategories as events, sendClick, sendView } from "@/analytics";
import { images, lotties } from "@/assets";
import { BottomBar, Button, Icon, Typography, useBackArrow } from "@/components";
import { colors, strings } from "@/constants";
import { TextLink } from "@/missions/TextLink";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { Animation } from "@/platform/animation";
import { formatCurrency } from "@/utils";

import { kickboardMap } from "../kickboardMap";

/**
 * Looked up by `rewardType`, so a further type needs an entry here. `none` is listed as undefined
 * on purpose of the lookup: the key exists, and the callers test for a missing set before sending.
 */
const eventsOf = {
  goldenChance: {
    view: events.STAND_SUCCESS_GOLDKICK,
    back: events.STAND_SUCCESS_GOLDKICK_BACK_BTN,
    map: events.STAND_SUCCESS_GOLDKICK_GOTOMAP_BTN,
    points: events.STAND_SUCCESS_GOLDKICK_POINT_BTN,
  },
  point: {
    view: events.STAND_SUCCESS,
    back: events.STAND_SUCCESS_BACK_BTN,
    map: events.STAND_SUCCESS_GOTOMAP_BTN,
    points: events.STAND_SUCCESS_POINT_BTN,
  },
  none: undefined,
};

/** What a docked kickboard has brought. */
export default function DockOnCompleteScreen() {
  // Opened without params, the screen behaves as for a docking without a reward.
  const { rewardType = "none", rewardValue } = useScreenRoute<"DockOnComplete">().params ?? {};
  const navigation = useScreenNavigation();
  const ownEvents = eventsOf[rewardType];

  useBackArrow({ event: ownEvents?.back });
  // The sets are module constants, so `ownEvents` stays the same object from render to render and
  // the view is not sent again unless the reward type changes. Building the set inside the
  // component would send it after every render.
  useEffect(() => {
    if (ownEvents) sendView(ownEvents.view);
  }, [ownEvents]);

  // The amount is a text nested in the heading, so it can take its own colour within the sentence.
  // If formatting gives nothing to show, it reads 0P. After the `none` case, whatever is not a
  // golden chance gets the hint about further kickboards.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.contents}>
        {rewardType === "none" ? (
          <Done />
        ) : (
          <>
            <Typography variant="H2_B" color="GRAY11" accessibilityRole="header">
              {"축하합니다!\nzuva 성공하여\n"}
              <Typography inherit color="MAIN5">{`${formatCurrency(rewardValue) || 0}P`}</Typography>
              {" 획득했어요."}
            </Typography>
            {rewardType === "goldenChance" ? <GoldenKickboard /> : <FurtherKickboards />}
          </>
        )}
      </ScrollView>
      <BottomBar>
        <Button
          label={strings.GO_TO_MAP}
          onPress={() => {
            // `kickboardMap` supplies the second argument of `navigate`; the click event is sent
            // after the navigation call, as on the link below.
            navigation.navigate("MainTab", kickboardMap({ locateToMe: true }));
            if (ownEvents) sendClick(ownEvents.map);
          }}
        />
        <TextLink
          label={strings.GO_TO_CHECK_POINT}
          onPress={() => {
            navigation.navigate("MainTab", { screen: "Reward" });
            if (ownEvents) sendClick(ownEvents.points);
          }}
        />
      </BottomBar>
    </View>
  );
}

/**
 * Its `flex: 1` centres it in the free height, which works because the scroll contents may grow to
 * fill the screen.
 */
const Done = () => (
  <View style={styles.done}>
    <Animation source={lotties.CHECK} autoPlay style={styles.check} />
    <Typography variant="H2_B" color="GRAY11" textAlign="center" mt={20} accessibilityRole="header">
      {strings.DOCK_ON_COMPLETE_HEADING}
    </Typography>
    <Typography variant="BODY5" color="GRAY8" textAlign="center" mt={8}>
      {"스테이션 근처에 있는 다른 킥보드를\n주워심은 후 추가로 포인트를 받아보세요."}
    </Typography>
  </View>
);

/**
 * Takes no props: the 3,000P in the text is a fixed maximum for a later step and not the reward
 * shown in the heading above.
 */
const GoldenKickboard = () => (
  <>
    <View style={styles.golden}>
      <Typography variant="H4_B" color="GRAY11" textAlign="center">
        황금 킥보드 생성!
      </Typography>
      <Typography variant="BODY6" color="GRAY11" textAlign="center" mt={4}>
        {"황금 킥보드 zuva 후\n최대 3,000P를 획득해 보세요!"}
      </Typography>
      <Image source={images.GOLDEN_CHANCE_STACKED_COIN} style={styles.coins} resizeMode="contain" />
    </View>
    <View style={styles.note}>
      <Icon name="CLAPPING_HANDS" size={20} />
      <Typography variant="BODY7" color="GRAY8" flex={1}>
        황금 킥보드는 생성된 다음 날 밤 12시에 사라져요!
      </Typography>
    </View>
  </>
);

/**
 * The picture takes the height left under the text, so it grows and shrinks with the screen within
 * the limits set in `middle` and `walk`.
 */
const FurtherKickboards = () => (
  <>
    <Typography variant="BODY5" color="GRAY8" mt={12}>
      지도에서 다른 zuva 기기를 찾아 스테이션에 주차하고 포인트를 확인해 보세요!
    </Typography>
    <View style={styles.middle}>
      <Image source={images.TUTORIAL_GUIDE_COVER4} style={styles.walk} resizeMode="contain" />
    </View>
  </>
);

/**
 * `contents` grows without a fixed height, so short bodies fill the screen and long ones scroll.
 * The least height of 130 in `middle` includes its 16 of padding, which leaves the picture at
 * least 114 when space is short; on tall screens it stops at 220.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  contents: { flexGrow: 1, paddingTop: 20, paddingHorizontal: 20, paddingBottom: 20 },
  done: { flex: 1, alignItems: "center", justifyContent: "center" },
  check: { width: 100, height: 100 },
  golden: { alignItems: "center", marginTop: 24, padding: 24, borderRadius: 16, backgroundColor: colors.YELLOW9 },
  coins: { width: "100%", height: 160, marginTop: 16 },
  note: { flexDirection: "row", alignItems: "center", gap: 6, marginTop: 16 },
  middle: { flex: 1, justifyContent: "center", minHeight: 130, paddingTop: 16 },
  walk: { flex: 1, width: "100%", height: "auto", maxHeight: 220 },
});
