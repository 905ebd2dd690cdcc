import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";

import { badgeContentType, customHomeEventCategories, sendCustomDetailEvent } from "@/analytics";
import { type EarnedBadgeRow, requestFetchShouldCheckBadges, requestUpdateShouldCheckBadge } from "@/api";
import { BadgeRewardModal } from "@/components";
import { type BadgeTemplate, badgeTemplates } from "@/constants";
import { useEvent } from "@/hooks";
import { useUserStore } from "@/stores";

import { useIsTabFree } from "./useIsTabFree";

const report = ({ key }: EarnedBadgeRow, action: "view" | "click") =>
  sendCustomDetailEvent({ key: customHomeEventCategories.POPUP_BADGE, action, label: badgeContentType[key] });

type Props = {
  /** Shows and asks for nothing. */
  disabled?: boolean;
  /** Hears whether the next popup may come: there is no badge to show, or none any more. */
  onChanged: (isDone: boolean) => void;
};

/** Presents the badges that the user has earned since the last time, one by one. */
export const BadgeListener = ({ disabled = false, onChanged }: Props) => {
  const isFocused = useIsFocused();
  const isFree = useIsTabFree();
  const userId = useUserStore((state) => state.user?.id);
  const [hasChecked, setHasChecked] = useState(false);
  /** The first one is on display. */
  const [badges, setBadges] = useState<EarnedBadgeRow[]>([]);
  /** The service may tell of a badge again, when it hasn't heard that it was seen. */
  const presented = useRef(new Set<BadgeTemplate>());

  const check = useEvent(async () => {
    const { rows } = await requestFetchShouldCheckBadges();
    const earned = rows.filter(({ key }) => !presented.current.has(key));
    const welcome = earned.filter(({ key }) => key === badgeTemplates.WELCOME);
    // A new user gets the welcome alone. Whatever else is earned from now on waits for the next start of the app.
    const due = welcome.length || hasChecked ? welcome : earned;
    for (const badge of due) {
      presented.current.add(badge.key);
      report(badge, "view");
    }
    setBadges((waiting) => [...waiting, ...due]);
    setHasChecked(true);
  });
  const isActive = isFocused && !disabled && userId !== undefined;
  useEffect(() => {
    // After a failure the next visit to the tab asks again.
    if (isActive) void check().catch(() => {});
  }, [isActive, userId, check]);

  const [shown] = badges;
  const isDone = hasChecked && !shown;
  const tellDone = useEvent(onChanged);
  useEffect(() => tellDone(isDone), [isDone, tellDone]);

  const dismiss = () => {
    report(shown, "click");
    void requestUpdateShouldCheckBadge(shown).catch(() => {});
    setBadges(badges.slice(1));
  };
  return (
    <BadgeRewardModal visible={isActive && isFree && !!shown} isMissionComplete badge={shown} onDismiss={dismiss} />
  );
};
