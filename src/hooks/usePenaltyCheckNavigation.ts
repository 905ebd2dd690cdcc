import { type ScreenNavigation, useScreenNavigation } from "@/navigation/useScreenNavigation";
import { useEvent } from "@/platform/useEvent";
import { useAlertStore, useUserStore } from "@/stores";
import { now } from "@/utils";

/** The screen's navigation; while the user may not write posts, going anywhere explains why instead. */
export const usePenaltyCheckNavigation = (): ScreenNavigation => {
  const navigation = useScreenNavigation();
  const navigate = useEvent<Parameters<ScreenNavigation["navigate"]>, void>((...route) => {
    const penaltyEndAt = useUserStore.getState().user?.penaltyEndAt;
    if (penaltyEndAt && now().isBefore(penaltyEndAt)) {
      useAlertStore.getState().show({ type: "CommunityPenalty", actions: [{ label: "확인" }] });
    } else {
      navigation.navigate(...route);
    }
  });
  return { ...navigation, navigate: navigate as ScreenNavigation["navigate"] };
};
