/*
 * Shows earned and spent points as two tabs. The route's tab param can choose the tab to open, and
 * from then on presses and swipes move the index, each change being reported to analytics.
 */
import { StyleSheet } from "react-native";

import { customRewardEventCategories as events, sendClick } from "@/analytics";
import { TabPages, useBackArrow } from "@/components";
import { colors } from "@/constants";
import { useLedTab } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";

import { PointHistory, usePointHistory } from "./components/PointHistory";

export const tabKey = { EARNED_HISTORY: "EARNED_HISTORY", USED_HISTORY: "USED_HISTORY" } as const;

/**
 * The order matters: the index chosen from the route param below counts on earned being 0 and used
 * being 1.
 */
const routes = [
  { key: tabKey.EARNED_HISTORY, title: "적립내역", usage: false, event: events.REWARD_POINTHISTORY_EARN_BTN },
  { key: tabKey.USED_HISTORY, title: "사용내역", usage: true, event: events.REWARD_POINTHISTORY_UESD_BTN },
];

/** Every change of the user's balance. */
export default function PointHistoryScreen() {
  const { setParams } = useScreenNavigation();
  const { tab } = useScreenRoute<"PointHistory">().params ?? {};
  // Without a param this stays undefined and asks for no tab; any tab other than USED_HISTORY
  // means 0.
  const wanted = tab && (tab === tabKey.USED_HISTORY ? 1 : 0);
  const [index, setIndex] = useLedTab(wanted, () => setParams({ tab: undefined }));
  // Both are read at once, so that the other one is there when it is swiped to.
  const earned = usePointHistory(false);
  const used = usePointHistory(true);
  useBackArrow({ event: events.REWARD_POINTHISTORY_BACK_BTN, tintColor: colors.GRAY10 });

  return (
    <TabPages
      tabs={routes}
      index={index}
      onChangeIndex={(next) => {
        // The event belongs to the tab being opened, not the one being left.
        sendClick(routes[next].event);
        setIndex(next);
      }}
      renderPage={({ usage }) => <PointHistory query={usage ? used : earned} usage={usage} />}
      barStyle={styles.bar}
    />
  );
}

const styles = StyleSheet.create({ bar: { paddingTop: 6, paddingHorizontal: 20, borderBottomColor: "#D6D6D6" } });
