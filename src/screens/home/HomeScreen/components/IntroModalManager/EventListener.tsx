/*
 * Decides whether the news popup opens, and tells the parent whether its turn is over. Events and
 * notices come from two queries and are filtered by region and merged; once both have settled and
 * the tab is free, `decide` weighs the shared `newsClosed` flag, the list and the stored pause.
 * The state goes from waiting to open to closed, and closing also sets the flag, which later
 * mounts respect.
 */
import dayjs from "dayjs";
import { useEffect, useState } from "react";

import { customHomeEventCategories, sendClick } from "@/analytics";
import { requestFetchPopUpEvents, requestFetchPopUpNotices } from "@/api";
import { storageKey } from "@/constants";
import { useEvent } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { storage } from "@/platform/storage";
import { queryKeys, useServerQuery } from "@/query";
import { useStatesStore, useUserRegionStore } from "@/stores";
import { filterDatasByRegion } from "@/utils";

import { EventPopup, type PopupItem } from "./EventPopup";
import { useIsTabFree } from "./useIsTabFree";

/** For so long nothing pops up after the user has asked for peace. */
const PAUSE_DAYS = 3;

/**
 * A failed request settles at once instead of being retried, so it doesn't hold up the popups that
 * wait behind the news.
 */
const onceADay = { retry: false, staleTime: Infinity };

/** The events and notices that are to pop up for people of the chosen neighbourhood, the newest first. */
const usePopupItems = () => {
  const region = useUserRegionStore((state) => state.region);
  const events = useServerQuery({
    key: queryKeys.popUpEvents,
    queryFn: requestFetchPopUpEvents,
    ...onceADay,
  });
  const notices = useServerQuery({
    key: queryKeys.popUpNotices,
    queryFn: requestFetchPopUpNotices,
    ...onceADay,
  });
  const popupEvents = events.data?.rows.filter(({ appPopUpViewable }) => appPopUpViewable);
  const items: PopupItem[] = [
    ...(filterDatasByRegion(popupEvents, region) ?? []).map(({ id, eventPopUpMedia, createdAt }) => ({
      type: "Event" as const,
      id,
      image: eventPopUpMedia?.bufferFullUrl,
      date: createdAt,
    })),
    ...(filterDatasByRegion(notices.data?.rows, region) ?? []).map(({ id, popUpMedia, createdAt }) => ({
      type: "Notice" as const,
      id,
      image: popUpMedia?.bufferFullUrl,
      date: createdAt,
    })),
  ];
  // A query stops pending on failure as well as on success. One that failed adds no items, and the
  // other's are still shown.
  return {
    items: items.sort((one, other) => Date.parse(other.date) - Date.parse(one.date)),
    isSettled: !events.isPending && !notices.isPending,
  };
};

const isPaused = async () => {
  // The difference counts whole days: after 2 days and 23 hours it is 2 and the pause holds, after
  // 3 days it is over. `Math.abs` is needed because a past moment gives a negative difference.
  const pausedAt = await storage.getItem(storageKey.common.LATEST_EVENT_SAW);
  return !!pausedAt && Math.abs(dayjs(pausedAt).diff(Date.now(), "day")) < PAUSE_DAYS;
};

/** Shows the news once after each start of the app. `onChanged` hears whether the next popup may come. */
export const EventListener = ({ onChanged }: { onChanged: (isDone: boolean) => void }) => {
  const navigation = useScreenNavigation();
  const isFree = useIsTabFree();
  const { items, isSettled } = usePopupItems();
  const [state, setState] = useState<"waiting" | "open" | "closed">("waiting");

  const decide = useEvent(async () => {
    // Without a stored moment that can be read, the news is left out this time.
    const isOver = useStatesStore.getState().newsClosed;
    const isWanted = !isOver && items.length > 0 && !(await isPaused().catch(() => true));
    if (isWanted) setState("open");
    onChanged(!isWanted);
  });
  const isDue = isSettled && isFree && state === "waiting";
  // With an empty list the state stays at waiting. When another region then turns 0 items into 2,
  // the changed length puts the question again.
  useEffect(() => {
    if (isDue) void decide();
  }, [isDue, items.length, decide]);

  const close = () => {
    setState("closed");
    useStatesStore.setState({ newsClosed: true });
    onChanged(true);
  };
  const click = (key: string, { type, id }: PopupItem) => sendClick(key, { label: `${type}/${id}` });

  // `EventPopup` reads its first item unchecked, so it must not be mounted with an empty list.
  if (state !== "open" || !isFree || !items.length) return null;
  return (
    <EventPopup
      items={items}
      onPressItem={({ type, id }) => {
        close();
        navigation.navigate(`${type}List`);
        navigation.navigate(type, { id });
      }}
      onPause={async (item) => {
        click(customHomeEventCategories.POPUP_MAIN_NOTTODAY_BTN, item);
        // Closes only once the moment is stored. If writing fails, the popup stays open and the
        // button can be pressed again.
        await storage
          .setItem(storageKey.common.LATEST_EVENT_SAW, new Date(Date.now()).toUTCString())
          .then(close, () => {});
      }}
      onClose={(item) => {
        click(customHomeEventCategories.POPUP_MAIN_CLOSE_BTN, item);
        close();
      }}
    />
  );
};
