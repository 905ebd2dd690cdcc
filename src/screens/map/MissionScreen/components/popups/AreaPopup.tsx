import { useIsFocused } from "@react-navigation/native";
import dayjs from "dayjs";
import { useEffect, useRef, useState } from "react";

import { customDockOnEventCategories, sendClick, sendView } from "@/analytics";
import { type CustomerRow, requestFetchVerifyInRegion } from "@/api";
import { KickboardMissionFilter, storageKey } from "@/constants";
import { useEvent } from "@/hooks";
import { getCurrentPosition } from "@/platform/location";
import { useMapFilterStore, useUserStore } from "@/stores";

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
export const listRegions = (names: string[]): string =>
  names
    .map((name, index) => {
      const isLast = index === names.length - 1;
      const startsLine = (index === 6 || index === 9) && !isLast;
      return `${startsLine ? "\n" : ""}${name}${isLast ? " " : ", "}`;
    })
    .join("");

/** The notice that is due for this user and filter, if there is one. */
const findNotice = async (user: CustomerRow, filter: KickboardMissionFilter): Promise<Notice | undefined> => {
  if (filter === KickboardMissionFilter.DOCK_ON_PLUS_WITHOUT_RENTAL) {
    if (!(await isDue(PICKUP_PLUS_POPUP_LATEST_SAW_DATE))) return undefined;
    await markShown(PICKUP_PLUS_POPUP_LATEST_SAW_DATE);
    return { type: "pickupPlus", region: "세종" };
  }
  if (filter !== KickboardMissionFilter.DOCK_ON_WITHOUT_RENTAL) return undefined;

  const isRegionDue = await isDue(AREA_POPUP_LATEST_SAW_DATE);
  const isGoldDue = user.hasGoldenChance && (await isDue(GOLDEN_CHANCE_POPUP_LATEST_SAW_DATE));
  if (!isRegionDue && !isGoldDue) return undefined;

  const { isInRegion, regions } = await requestFetchVerifyInRegion(await getCurrentPosition());
  if (!isInRegion) {
    if (!isRegionDue) return undefined;
    await markShown(AREA_POPUP_LATEST_SAW_DATE);
    return { type: "region", regions: listRegions(regions.map(({ region }) => region)) };
  }
  if (!isGoldDue) return undefined;
  await markShown(GOLDEN_CHANCE_POPUP_LATEST_SAW_DATE);
  return { type: "goldenChance", isLastDay: !(dayjs(user.goldenChanceExpireAt).diff(dayjs(), "day") >= 1) };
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

  /** One search after another, so that none finds due what another is about to show. */
  const search = useRef<Promise<void>>(Promise.resolve());
  const lookForNotice = useEvent(async () => {
    if (!user || disabled || !isFocused || notice) return;
    const found = await findNotice(user, filter);
    if (!found) return;
    setNotice(found);
    sendView(eventsOf(found).view);
  });
  useEffect(() => {
    // Without a position or an answer there is nothing to tell; the next visit tries again.
    search.current = search.current.then(lookForNotice).catch(() => {});
  }, [lookForNotice, user, filter, disabled, isFocused]);

  return (
    <Popup
      notice={notice}
      onDismiss={() => {
        if (!notice) return;
        setNotice(undefined);
        for (const key of eventsOf(notice).answers) sendClick(key);
      }}
    />
  );
};
