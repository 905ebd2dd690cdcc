import { useIsFocused } from "@react-navigation/native";
import dayjs from "dayjs";
import { useEffect, useRef, useState } from "react";

import { customDockOnEventCategories, sendClick, sendView } from "@/analytics";
import { type CustomerRow, requestFetchVerifyInRegion } from "@/api";
import { KickboardMissionFilter, storageKey } from "@/constants";
import { useEvent } from "@/hooks";
import { getCurrentPosition } from "@/platform/location";
import { useMapFilterStore, useUserStore } from "@/stores";
import { now } from "@/utils";

import { isDue, markShown } from "./daily";
import { type Notice, Popup } from "./Popup";

const { PICKUP_PLUS_POPUP_LATEST_SAW_DATE, AREA_POPUP_LATEST_SAW_DATE, GOLDEN_CHANCE_POPUP_LATEST_SAW_DATE } =
  storageKey.common;

const {
  MAP_KICK_PLUS_STAND_POPUP,
  MAP_KICK_PLUS_STAND_POPUP_BTN,
  MAP_KICK_STAND_POPUP,
  MAP_KICK_STAND_POPUP_BTN,
  MAP_STAND_GOLDKICK_POPUP,
  MAP_STAND_GOLDKICK_POPUP_BTN,
  MAP_STAND_GOLDKICK_TODAY_POPUP,
  MAP_STAND_GOLDKICK_TODAY_POPUP_BTN,
} = customDockOnEventCategories;

/** The names in lines of six, three and then the rest; a last name never stands alone. */
const listRegions = (names: string[]): string =>
  names
    .map((name, index) => {
      const isLast = index === names.length - 1;
      const startsLine = (index === 6 || index === 9) && !isLast;
      return `${startsLine ? "\n" : ""}${name}${isLast ? " " : ", "}`;
    })
    .join("");

const dayMarks: Record<Notice["type"], string> = {
  pickupPlus: PICKUP_PLUS_POPUP_LATEST_SAW_DATE,
  region: AREA_POPUP_LATEST_SAW_DATE,
  goldenChance: GOLDEN_CHANCE_POPUP_LATEST_SAW_DATE,
};

/** The notice that is due for this user and filter, if there is one. */
const findNotice = async (user: CustomerRow, filter: KickboardMissionFilter): Promise<Notice | undefined> => {
  if (filter === KickboardMissionFilter.DOCK_ON_PLUS_WITHOUT_RENTAL) {
    return (await isDue(dayMarks.pickupPlus)) ? { type: "pickupPlus", region: "세종" } : undefined;
  }
  if (filter !== KickboardMissionFilter.DOCK_ON_WITHOUT_RENTAL) return undefined;

  const isRegionDue = await isDue(dayMarks.region);
  const isGoldDue = user.hasGoldenChance && (await isDue(dayMarks.goldenChance));
  if (!isRegionDue && !isGoldDue) return undefined;

  const { isInRegion, regions } = await requestFetchVerifyInRegion(await getCurrentPosition());
  if (!isInRegion) {
    return isRegionDue ? { type: "region", regions: listRegions(regions.map(({ region }) => region)) } : undefined;
  }
  if (!isGoldDue) return undefined;
  return { type: "goldenChance", isLastDay: !(dayjs(user.goldenChanceExpireAt).diff(now(), "day") >= 1) };
};

/** What is told when a notice comes up, and when it is answered. */
const eventsOf = (notice: Notice): { view: string; answers: string[] } => {
  switch (notice.type) {
    case "pickupPlus":
      return { view: MAP_KICK_PLUS_STAND_POPUP, answers: [MAP_KICK_PLUS_STAND_POPUP_BTN, MAP_KICK_STAND_POPUP_BTN] };
    case "region":
      return { view: MAP_KICK_STAND_POPUP, answers: [MAP_KICK_STAND_POPUP_BTN] };
    case "goldenChance":
      return notice.isLastDay
        ? { view: MAP_STAND_GOLDKICK_TODAY_POPUP, answers: [MAP_STAND_GOLDKICK_TODAY_POPUP_BTN] }
        : { view: MAP_STAND_GOLDKICK_POPUP, answers: [MAP_STAND_GOLDKICK_POPUP_BTN] };
  }
};

/** Tells on the kickboard map, once a day each, where the service runs and that a golden kickboard waits. */
export const AreaPopup = ({ disabled = false }: { disabled?: boolean }) => {
  const isFocused = useIsFocused();
  const user = useUserStore((state) => state.user);
  const filter = useMapFilterStore((state) => state.kickboardMissionFilter);
  const [notice, setNotice] = useState<Notice>();

  const isWanted = !!user && !disabled && isFocused && !notice;
  const show = useEvent(async (found: Notice, forFilter: KickboardMissionFilter) => {
    // The user may have gone on to something else while the notice was looked for.
    if (!isWanted || filter !== forFilter) return;
    setNotice(found);
    sendView(eventsOf(found).view);
    await markShown(dayMarks[found.type]);
  });

  /** One search after another, so that none finds due what another is about to show. */
  const search = useRef<Promise<void>>(Promise.resolve());
  const lookForNotice = useEvent(async () => {
    if (!isWanted) return;
    const found = await findNotice(user, filter);
    if (found) await show(found, filter);
  });
  useEffect(() => {
    // Without a position or an answer there is nothing to tell; the next visit tries again.
    search.current = search.current.then(lookForNotice).catch(() => {});
  }, [lookForNotice, user, filter, disabled, isFocused]);

  return (
    <Popup
      notice={isFocused ? notice : undefined}
      onDismiss={() => {
        if (!notice) return;
        setNotice(undefined);
        for (const key of eventsOf(notice).answers) sendClick(key);
      }}
    />
  );
};
