/*
 * Joins the wheel and the footer to the hooks that do the work. useChances holds which chances are
 * left, usePlay uses them up and returns the wheel's angle and a turning flag, and usePushCheck
 * handles an opening by push. The wheel and the main button start the same play and differ only in
 * the event they send. How the screen is left depends on the route's params.
 */
import { useEffect, useLayoutEffect } from "react";
import { StyleSheet, View } from "react-native";

import { customDockOnEventCategories as events, sendClick, sendView } from "@/analytics";
import { HeaderRight, SafeAreaView, Typography, useBottomSpace } from "@/components";
import { colors, KickboardMissionFilter, strings, Tab } from "@/constants";
import { useDialog, useEvent, useScreenBackPress } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";

import { RouletteFooter } from "./components/RouletteFooter";
import { RouletteWheel } from "./components/RouletteWheel";
import { useChances } from "./useChances";
import { usePlay } from "./usePlay";
import { usePushCheck } from "./usePushCheck";

/** One turn of the wheel for each chance that a parked kickboard has brought. */
export default function RouletteScreen() {
  const { spotInfo, closePopToTop } = useScreenRoute<"Roulette">().params ?? {};
  const navigation = useScreenNavigation();
  // Call this once and hand the result on: the played ids are state inside the hook, so a second
  // call would keep a list of its own and miss what was played here.
  const chances = useChances();
  const { angle, isTurning, play } = usePlay(chances);
  const paddingBottom = useBottomSpace();
  usePushCheck(chances.ids?.length);
  useEffect(() => sendView(events.ROULETTE), []);

  const { alert } = useDialog();
  const { goBack } = navigation;
  // isSpent requires that nothing has been played during this visit, so using up the last chance
  // here doesn't raise this alert. The screen goes back only after the alert's promise has
  // resolved.
  useEffect(() => {
    if (chances.isSpent) void alert(strings.ROULETTE_EVENT_MESSAGE_NO_CHANCE).then(goBack);
  }, [alert, chances.isSpent, goBack]);

  const openMap = () => {
    const { KICKBOARD_MISSION: tab } = Tab;
    const { DOCK_ON_WITH_RENTAL: filter } = KickboardMissionFilter;
    navigation.navigate("MainTab", { screen: "Mission", params: { tab, filter, locateToMe: true } });
  };
  const close = useEvent(() => {
    if (spotInfo) openMap();
    else navigation.popToTop();
    sendClick(events.ROULETTE_CLOSE_BTN);
  });
  const { setOptions } = navigation;
  const leadsElsewhere = !!spotInfo || !!closePopToTop;
  // A layout effect puts the button in place before the screen is painted. Without either param
  // the header options are left as they are.
  useLayoutEffect(() => {
    if (leadsElsewhere) setOptions({ headerRight: () => <HeaderRight onPress={close} /> });
  }, [leadsElsewhere, setOptions, close]);
  // Takes over the back press only when spotInfo is there; otherwise false leaves it to the usual
  // handling. closePopToTop alone therefore changes the header button but not the back press.
  useScreenBackPress(() => {
    if (spotInfo) openMap();
    return !!spotInfo;
  });

  // While the wheel turns, the whole page ignores touches, so neither another spin nor the link to
  // the points can be pressed halfway through a turn.
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <View style={[styles.page, { paddingBottom, pointerEvents: isTurning ? "none" : "auto" }]}>
        <Typography variant="H6_M" color="GRAY8" textAlign="center">
          보유한 룰렛 기회가 있어요!
        </Typography>
        <Typography variant="H1_B" color="GRAY11" textAlign="center" accessibilityRole="header" mt={4}>
          {strings.WELCOME_ROULETTE_TITLE}
        </Typography>
        <Typography variant="BODY6" color="GRAY8" textAlign="center" mt={12}>
          {"보유한 룰렛은\n2024년 12월 31일까지 돌릴 수 있어요."}
        </Typography>
        <Typography variant="BODY8" color="GRAY7" textAlign="center" mt={4}>
          사용 기한이 지나면 룰렛을 돌릴 수 없어요.
        </Typography>
        <RouletteWheel
          rotateDegree={angle}
          count={chances.ids?.length}
          onPress={() => {
            sendClick(events.ROULETTE_GO_BTN);
            play();
          }}
          style={styles.wheel}
        />
        <RouletteFooter
          onPrimaryPress={() => {
            sendClick(events.ROULETTE_RUN_BTN);
            play();
          }}
          onSecondaryPress={() => {
            sendClick(events.ROULETTE_POINT_BTN);
            navigation.navigate("MainTab", { screen: "Reward" });
          }}
        />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  // The corners of the turning picture reach beyond the edge.
  page: { flex: 1, paddingHorizontal: 20, overflow: "hidden" },
  wheel: { flex: 1, marginVertical: 12 },
});
