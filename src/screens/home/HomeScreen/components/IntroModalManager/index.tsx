import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";

import { customNotiReminderEventCategories, sendView } from "@/analytics";
import type { CustomerRow } from "@/api";
import { isPutOff, useNotificationReminderSheetStore, useUserStore } from "@/stores";

import { BadgeListener } from "./BadgeListener";
import { EventListener } from "./EventListener";

/** Whose wishes aren't known isn't asked. */
const wantsNoPush = ({ account }: Partial<CustomerRow>) =>
  !!account &&
  !account.attendancePushReceivable &&
  !account.checkInPushReceivable &&
  !account.devicePushReceivable &&
  !account.communityPushReceivable &&
  !account.additionalFeaturesPushReceivable;

/**
 * What asks for attention when the tab opens, one after the other: news, earned badges, and whether somebody
 * without any notifications wants some.
 */
export const IntroModalManager = () => {
  const isFocused = useIsFocused();
  const user = useUserStore((state) => state.user);
  const [isEventDone, setIsEventDone] = useState(false);
  const [isBadgeDone, setIsBadgeDone] = useState(false);

  useEffect(() => {
    if (!isFocused || !isEventDone || !isBadgeDone || !user) return;
    if (!wantsNoPush(user) || isPutOff(user.json?.allNotificationReminderLatestSawDate, "ALL")) return;
    useNotificationReminderSheetStore.getState().setReminderType("ALL");
    sendView(customNotiReminderEventCategories.PUSHPOPUP_ALL);
  }, [isFocused, isEventDone, isBadgeDone, user]);

  return (
    <>
      <EventListener onChanged={setIsEventDone} />
      {/* Whoever signs in next has earned badges of his or her own. */}
      <BadgeListener key={user?.id} disabled={!isEventDone} onChanged={setIsBadgeDone} />
    </>
  );
};
