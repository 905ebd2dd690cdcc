/*
 * Shows the conditions of the ride to a kickboard's stations and lets the user begin it. The
 * stations come from useTargetStations, and until they are there only the loading or failure view
 * is shown. The step held by useStart steers the rest: it enables the button, shows its spinner,
 * lays the unlock overlay over the page and hides the back arrow.
 */
import { useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import {
  BottomBar,
  Button,
  DockOnPlusGuideSheet,
  LoadingOrFailure,
  type SheetModalHandle,
  Typography,
  useBackArrow,
} from "@/components";
import { colors, missionKeyType, withParticle } from "@/constants";
import { useDialog, useDockOnPlusHeader, useLocationPermission } from "@/hooks";
import { IconLink } from "@/missions/dockOnPlus/IconLink";
import { Terms } from "@/missions/dockOnPlus/Terms";
import { type Rule, Rules } from "@/missions/Rules";
import { UnlockOverlay } from "@/missions/UnlockOverlay";
import { useMissionGuideLink } from "@/missions/useMissionGuideLink";
import { useScreenNavigation, useScreenRoute } from "@/navigation";

import { useTargetStations } from "../shared/useTargetStations";
import { MiniMap } from "./components/MiniMap";
import { StationRoute } from "./components/StationRoute";
import { useStart } from "./useStart";

const SAFETY: Rule[] = [
  { picture: "CHARACTER_HELMET_NEW", title: "헬멧 착용", description: "안전을 위해 헬멧을 꼭 착용합니다." },
  { picture: "CHARACTER_GLASSES", title: "킥보드 상태 확인", description: "탑승전 킥보드 상태를 확인해 주세요." },
  {
    picture: "CHARACTER_TWINS_NEW",
    title: "2인 이상 탑승 금지",
    description: "한 킥보드에는 반드시 한 명만 탑승해야 합니다.",
  },
  { picture: "CHARACTER_DRUNK_NEW", title: "음주운전 금지", description: "음주운전은 절대 하지마세요." },
  {
    picture: "CHARACTER_GUARD",
    title: "책임한계 고지",
    description: "킥보드는 최대한 안전하게 끌고가야 하며 오르베스타은 사고 시 책임지지 않습니다.",
  },
];

/** What the ride asks and pays; here it begins, and the kickboard unlocks. */
export default function DockOnPlusRequiredGuideScreen() {
  const { targetPmId, targetStationId } = useScreenRoute<"DockOnPlusRequiredGuide">().params;
  const navigation = useScreenNavigation();
  const { alert } = useDialog();
  // Position may stay undefined here. The route and the map accept that, and useStart takes its
  // own fresh position before it stakes anything.
  const { location: position } = useLocationPermission({ autoRequest: false });
  const parkingGuide = useRef<SheetModalHandle>(null);
  useDockOnPlusHeader();
  useMissionGuideLink(missionKeyType.DOCK_ON_PLUS);

  // Comes before the stations are fetched, since the failure callback below reads the step.
  const start = useStart({ targetPmId, position });
  // The message is shown, and leads back to the top, only while nothing has been started. In every
  // other step it is dropped, as going to the top would take the user away from a start that is
  // under way or has already led elsewhere.
  const { stations, failure, refetch } = useTargetStations(targetPmId, async ({ message }) => {
    if (start.step !== "ready") return;
    await alert(message, undefined, { dismissable: false });
    navigation.popToTop();
  });
  // While the kickboard unlocks there is no arrow: the way out is then start.stop, which asks
  // first.
  useBackArrow({ onPress: navigation.popToTop, isHidden: start.step === "unlocking" });

  // Must stay below all the hooks, because React needs the same hooks in the same order at every
  // render, with or without stations.
  if (!stations) return <LoadingOrFailure failure={failure} onRetry={refetch} />;
  // The heading names the longest limit: stations with 20 and 30 give 30분. The leading 0 keeps an
  // empty list from giving -Infinity.
  const limitTime = Math.max(0, ...stations.map(({ activityLimitTime }) => activityLimitTime));
  // Falls back to the first station when the wanted one isn't in the list. An empty list gives no
  // goal, and then the route and the map are left out.
  const goal = stations.find(({ id }) => id === targetStationId) ?? stations.at(0);
  return (
    <View style={styles.screen}>
      <ScrollView>
        <View style={styles.section}>
          <Typography variant="H2_B" color="GRAY11" accessibilityRole="header">
            {`${limitTime}분 내 킥보드를 스테이션에\n주차하고 `}
            <Typography inherit color="MAIN5">
              {`${withParticle(stations.at(0)?.formattedRewardValue ?? "0P", "을/를")} 받으세요`}
            </Typography>
          </Typography>
          <Typography variant="BODY5" color="GRAY8" mt={8} mb={20}>
            참여 조건으로 1,000P 차감하며 성공 시 반환해드려요.
          </Typography>
          {goal && (
            <>
              <StationRoute station={goal} position={position} />
              <MiniMap stations={stations} goal={goal} position={position} />
            </>
          )}
          <IconLink icon="QUESTION_CIRCLE" label="주차 가능 스테이션" onPress={() => parkingGuide.current?.present()} />
        </View>
        <View style={styles.band} />
        <View style={styles.section}>
          <Rules heading="킥보드 이용 시 안전 수칙" rules={SAFETY} />
        </View>
        <Terms />
      </ScrollView>
      <BottomBar>
        <Button
          label="zuva 플러스 시작하기"
          disabled={start.step !== "ready"}
          isLoading={start.step === "starting"}
          onPress={start.begin}
        />
      </BottomBar>
      <DockOnPlusGuideSheet ref={parkingGuide} onClose={() => parkingGuide.current?.close()} />
      {start.step === "unlocking" && <UnlockOverlay picture="CHARACTER_HELMET_SMILE" onStop={start.stop} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  section: { padding: 20 },
  band: { height: 10, backgroundColor: colors.GRAY1 },
});
