import { useState } from "react";

import { requestParticipateHederaBonusEvent, requestParticipateHederaEvent2 } from "@/api";
import { hederaEventStatus, strings } from "@/constants";
import { useSingleFlight } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import type { RewardsParams } from "@/navigation/params/rewards";
import { showAlertInTurn, useUserStore } from "@/stores";

import { useHederaEventStatus } from "../shared/useHederaEventStatus";
import { coinsFor } from "./amount";

type EventType = RewardsParams["HederaExchange"]["eventType"];

/** The steps that follow the exchange. */
const statusAfter = {
  [hederaEventStatus.EVENT_1_COMPLETED]: hederaEventStatus.EVENT_2_COMPLETED,
  [hederaEventStatus.EVENT_2_COMPLETED]: hederaEventStatus.BONUS_EVENT_COMPLETED,
};

const askFor = async (eventType: EventType, point: number, prevClosingPrice: number): Promise<boolean> => {
  const isFixed = eventType === hederaEventStatus.EVENT_1_COMPLETED;
  const { row } = isFixed
    ? await requestParticipateHederaEvent2({ prevClosingPrice })
    : await requestParticipateHederaBonusEvent({ point, prevClosingPrice });
  return row.isSuccess;
};

/** Turns points into coins, and shows the receipt. */
export const useExchange = ({ eventType, price }: { eventType: EventType; price?: number }) => {
  const navigation = useScreenNavigation();
  const { refetch } = useHederaEventStatus();
  const [isExchanging, setIsExchanging] = useState(false);

  const exchange = useSingleFlight(async (point: number) => {
    setIsExchanging(true);
    const isDone = async () => (await refetch()) === statusAfter[eventType];
    // Another phone may have been first: its exchange has its own receipt.
    const wasDone = await isDone();
    const isGranted = !!price && (await askFor(eventType, point, price).catch(() => false));
    const isDoneNow = await isDone();
    await useUserStore
      .getState()
      .refetchUser()
      .catch(() => {});
    setIsExchanging(false);
    // Also when the answer was lost.
    if (isGranted || (isDoneNow && !wasDone)) {
      return navigation.replace("HederaExchangeComplete", { point, coinNumber: coinsFor(point, price) });
    }
    showAlertInTurn({
      title: "앗! 헤데라 코인 지급 요청에 실패했어요",
      description: "잠시 후에 다시 시도해 주세요.",
      actions: [{ label: strings.SUBMIT }],
    });
  });
  return { isExchanging, exchange };
};
