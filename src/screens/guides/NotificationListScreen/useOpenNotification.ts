/*
 * Turns a press on an inbox entry into navigation, an alert or nothing, and hands out the refetch
 * for the chances that decision rests on.
 */
import type { PushAlarmRow } from "@/api";
import { rouletteEndedDate } from "@/constants";
import { useDialog, useRewardQuery } from "@/hooks";
import { handlePayloadNavigate, openRoute, routeOfRoulette } from "@/incoming";
import { Reward } from "@/models";
import { now } from "@/utils";

/** Leads where an entry of the inbox points; the roulette only while there is something to play for. */
export const useOpenNotification = () => {
  const { alert } = useDialog();
  const { data: chances, refetch: refetchChances } = useRewardQuery({
    rewardStatus: Reward.Status.READY,
    rewardType: Reward.Type.SINGLE,
  });

  const openNotification = ({ payload }: PushAlarmRow) => {
    if (!payload?.linkTo) return;
    const roulette = routeOfRoulette(payload);
    // The order decides which alert wins: the end date comes before the chances. Compared by
    // second, an end at 12:00:00 refuses from 12:00:01. Chances not loaded yet count as none.
    if (!roulette) handlePayloadNavigate({ from: "notificationList", data: payload });
    else if (now().isAfter(rouletteEndedDate, "second")) void alert("이미 종료된 서비스예요.");
    else if (!chances?.rows.length) void alert("보유한 룰렛 기회가 없어요.");
    else openRoute(roulette);
  };

  return { openNotification, refetchChances };
};
