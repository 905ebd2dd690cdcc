/*
 * Shows how many golden chances the user holds and lets them play one through usePlay. The count
 * comes from the chances query; where that fails, the pill that shows the count becomes the button
 * for another attempt. Header arrow and system back share one way out, which may end in a
 * reminder.
 */
import { useEffect, useLayoutEffect } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";

import { customGoldenChanceEventCategories as events, sendClick, sendView } from "@/analytics";
import { Button, EdgeFade, Icon, offerReminder, Pressable, Typography, useBottomSpace } from "@/components";
import { colors, radii, strings } from "@/constants";
import { useDialog, useScreenBackPress } from "@/hooks";
import { TextLink } from "@/missions/TextLink";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { goldenChancesQuery, useServerQuery } from "@/query";

import { useDockOnHeader } from "../useDockOnHeader";
import { FlippingCoin } from "./components/FlippingCoin";
import { usePlay } from "./usePlay";

/** The draws for random points that golden kickboards have brought. */
export default function GoldenChanceRandomPointScreen() {
  const { previous } = useScreenRoute<"GoldenChanceRandomPoint">().params ?? {};
  const { navigate, popToTop, setOptions } = useScreenNavigation();
  // No silent retries, so a failure shows in the pill right away and the user decides on the next
  // attempt.
  const { data: chances, isError, refetch } = useServerQuery({ ...goldenChancesQuery, retry: false });
  const { isPlaying, play } = usePlay();
  const { tellFailure } = useDialog();
  const retry = async () => {
    // The failure is read from the result and told in a dialog, since the pill alone would look
    // unchanged.
    const { error } = await refetch();
    if (error) tellFailure(error);
  };
  // Undefined until the chances have come, which shows a dash and keeps the button disabled. The
  // service's own count goes before the number of rows: no count and 2 rows make 2.
  const count = chances && (chances.count ?? chances.rows.length);
  const paddingBottom = useBottomSpace();
  const { width, height } = useWindowDimensions();
  // The smallest limit wins: 390 by 844 gives min(335, 350, 414) = 335, while 320 by 568 gives
  // min(335, 280, 138) = 138, so the disc shrinks in short windows. TEXTS_HEIGHT may stand further
  // down because it is read at render, after the module has loaded.
  const discSize = Math.min(335, width - 40, height - TEXTS_HEIGHT);

  const leave = () => {
    // The reminder is offered after the pop, and just to those who came from the walk.
    popToTop();
    if (previous === "DockOnTimer") offerReminder("ETC");
  };
  useDockOnHeader({ event: events.GOLDKICK_RANDOM_BACK_BTN, onPress: leave });
  useScreenBackPress(() => {
    // True marks the press as handled; otherwise the default back step could follow the pop.
    leave();
    return true;
  });
  // A layout effect, so the header has its colour before the first paint.
  useLayoutEffect(() => setOptions({ headerStyle: { backgroundColor: colors.YELLOW8 } }), [setOptions]);
  useEffect(() => sendView(events.GOLDKICK_RANDOM), []);

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.contents}>
        <Typography variant="H3_B" color="GRAY11" textAlign="center" accessibilityRole="header">
          황금 킥보드를 주워심으셨네요!
        </Typography>
        <Typography variant="BODY6" color="GRAY10" textAlign="center" mt={8}>
          최대 3000P의 랜덤 포인트 기회를 획득해 보세요.
        </Typography>
        <View style={styles.stage}>
          <View style={[styles.disc, { width: discSize }]}>
            <FlippingCoin />
          </View>
          <Pressable disabled={!isError} onPress={retry} style={styles.pill}>
            <Typography variant="H7_M" color="GRAY11">
              {isError ? (
                "기회를 불러오지 못했어요. 다시 시도"
              ) : (
                <>
                  {"보유한 기회: "}
                  <Typography inherit bold color="MAIN5">
                    {count ?? "-"}
                  </Typography>
                  회
                </>
              )}
            </Typography>
          </Pressable>
        </View>
      </ScrollView>
      <View style={[styles.bar, { paddingBottom }]}>
        <EdgeFade color={colors.YELLOW8} />
        <View style={styles.note}>
          <Icon name="CLAPPING_HANDS" size={20} />
          <Typography variant="BODY8" color="GRAY10">
            미사용한 기회는 획득한 다음 날 밤 12시에 사라져요!
          </Typography>
        </View>
        <Button label="황금킥보드 포인트 받기" isLoading={isPlaying} disabled={!count && !isPlaying} onPress={play} />
        <TextLink
          label={strings.GO_TO_CHECK_POINT}
          onPress={() => {
            navigate("PointHistory");
            sendClick(events.GOLDKICK_RANDOM_POINTCHECK_BTN);
          }}
        />
      </View>
    </View>
  );
}

/** What stands above and below the disc. */
const TEXTS_HEIGHT = 430;

/**
 * The pill's margin of -22 is half its least height of 44, which lets it overlap the disc.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.YELLOW8 },
  contents: { flexGrow: 1, paddingTop: 16, paddingHorizontal: 20, paddingBottom: 24 },
  stage: { flexGrow: 1, alignItems: "center", justifyContent: "center", marginTop: 24 },
  disc: {
    aspectRatio: 1,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.full,
    backgroundColor: colors.YELLOW4,
  },
  pill: {
    justifyContent: "center",
    minHeight: 44,
    marginTop: -22,
    paddingHorizontal: 20,
    borderRadius: radii.full,
    backgroundColor: colors.WHITE,
  },
  bar: { gap: 8, paddingHorizontal: 20 },
  note: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 6, marginBottom: 4 },
});
