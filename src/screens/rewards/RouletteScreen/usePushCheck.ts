import { useEffect, useEffectEvent } from "react";

import { rouletteEndedDate, strings } from "@/constants";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { showAlertInTurn } from "@/stores";
import { now } from "@/utils";

/** A push may be tapped long after it came: tells once when there is nothing left to play. */
export const usePushCheck = (count?: number) => {
  const { navigate, setParams } = useScreenNavigation();
  const { isPush } = useScreenRoute<"Roulette">().params ?? {};
  const hasEnded = !!isPush && now().isAfter(rouletteEndedDate, "second");
  const isDue = !!isPush && (hasEnded || count !== undefined);

  const check = useEffectEvent(() => {
    setParams({ isPush: undefined });
    if (!hasEnded && count !== 0) return;
    showAlertInTurn({
      title: hasEnded ? "이미 종료된 서비스예요." : "보유한 룰렛 기회가 없어요.",
      dismissable: false,
      actions: [{ label: strings.SUBMIT, onPress: () => navigate("MainTab", { screen: "Home" }) }],
    });
  });
  useEffect(() => {
    if (isDue) check();
  }, [isDue]);
};
