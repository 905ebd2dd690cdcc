/*
 * Sends an exchange to the service and turns the result into a receipt or an alert. The screen
 * calls exchange with the points; createOnce gets askFor to make the request and isPaid to look
 * for a payment. A failure anywhere in that ends as undefined, which leads to the alert.
 */
import { useState } from "react";

import { AppError, type Deed, requestParticipateHederaBonusEvent, requestParticipateHederaEvent2 } from "@/api";
import { hederaEventStatus } from "@/constants";
import { useCreateOnce, useOutcome, useSingleFlight } from "@/hooks";
import type { RewardsParams } from "@/navigation/params/rewards";

import { isPaid } from "../shared/isPaid";
import { showHederaEventStatus } from "../shared/useHederaEventStatus";
import { coinsFor } from "./amount";

type EventType = RewardsParams["HederaExchange"]["eventType"];

const { EVENT_1_COMPLETED, EVENT_2_COMPLETED, BONUS_EVENT_COMPLETED } = hederaEventStatus;

const isFixed = (eventType: EventType) => eventType === EVENT_1_COMPLETED;

const askFor = async (
  eventType: EventType,
  point: number,
  prevClosingPrice: number | undefined,
  deed: Deed,
): Promise<number> => {
  // Stops before any request when the price is missing or 0.
  if (!prevClosingPrice) throw AppError.of({ message: "The price isn't known" });
  // The fixed request carries no point count; only the other one sends it.
  const { row } = isFixed(eventType)
    ? await requestParticipateHederaEvent2({ prevClosingPrice }, deed)
    : await requestParticipateHederaBonusEvent({ point, prevClosingPrice }, deed);
  // A reply can arrive and still refuse, so it is turned into a failure here.
  if (!row.isSuccess) throw AppError.of({ message: "The service exchanges nothing" });
  return point;
};

/** Turns points into coins, and shows the receipt. */
export const useExchange = ({ eventType, price }: { eventType: EventType; price?: number }) => {
  const { alert, replace } = useOutcome();
  const [isExchanging, setIsExchanging] = useState(false);

  const createOnce = useCreateOnce<number>();

  const exchange = useSingleFlight(async (point: number) => {
    setIsExchanging(true);
    const exchanged = await createOnce({
      contents: point,
      create: (deed) => askFor(eventType, point, price, deed),
      find: async (isNew) => ((await isPaid(point, isNew)) ? point : undefined),
      // Only one is granted: the receipt tells which.
      correct: async (standing) => standing,
    }).catch(() => undefined);
    // Runs after a failure too, thanks to the catch above; otherwise the screen would stay covered
    // and held.
    setIsExchanging(false);
    if (exchanged !== undefined) {
      // Moves the status on one stage before the receipt opens.
      showHederaEventStatus(isFixed(eventType) ? EVENT_2_COMPLETED : BONUS_EVENT_COMPLETED);
      return replace("HederaExchangeComplete", {
        point: exchanged,
        coinNumber: coinsFor(exchanged, price),
      });
    }
    void alert("앗! 헤데라 코인 지급 요청에 실패했어요", "잠시 후에 다시 시도해 주세요.");
  });
  return { isExchanging, exchange };
};
