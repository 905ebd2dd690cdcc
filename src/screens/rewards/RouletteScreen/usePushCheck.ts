/*
 * Acts only when the route says that a push opened the roulette. It waits until the answer is
 * certain, then warns and leads home if the event is over or no chance is left.
 */
import { useEffect, useEffectEvent } from "react";

import { rouletteEndedDate } from "@/constants";
import { useDialog } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { now } from "@/utils";

/** A push may be tapped long after it came: tells once when there is nothing left to play. */
export const usePushCheck = (count?: number) => {
  const { navigate, setParams } = useScreenNavigation();
  const { alert } = useDialog();
  const { isPush } = useScreenRoute<"Roulette">().params ?? {};
  const hasEnded = !!isPush && now().isAfter(rouletteEndedDate, "second");
  // A passed end date settles the matter at once; otherwise the count has to be known first.
  const isDue = !!isPush && (hasEnded || count !== undefined);

  const check = useEffectEvent(async () => {
    // Clearing the param first makes isDue false, so the check can't come due again from the same
    // push.
    setParams({ isPush: undefined });
    if (!hasEnded && count !== 0) return;
    const message = hasEnded ? "이미 종료된 서비스예요." : "보유한 룰렛 기회가 없어요.";
    await alert(message, undefined, { dismissable: false });
    navigate("MainTab", { screen: "Home" });
  });
  useEffect(() => {
    if (isDue) void check();
  }, [isDue]);
};
