import {
  type CheckInRow,
  orWhenMissing,
  requestFetchCheckInSpotActivities,
  requestPersonalSpotCheckIn,
  requestSharedSpotCheckIn,
  requestStoreSpotCheckIn,
} from "@/api";
import { newCreateOnce, useOutcome } from "@/hooks";
import type { MapElements } from "@/models";
import { navigationRef } from "@/navigation";
import { useWhenInFront } from "@/navigation/useWhenInFront";
import { invalidate, personalSpotQuery, sharedSpotQuery, storeQuery } from "@/query";
import { koreanDay, type Location } from "@/utils";

import { useSpotCheckin } from "./useSpotCheckin";

export type CheckInPlace = {
  type: MapElements.SpotRow["type"];
  id: number;
  /** What a store's advertisement has offered for the check-in, if that is known. */
  promisedPoint?: number;
};

const requests = {
  personalSpot: requestPersonalSpotCheckIn,
  spotGroup: requestSharedSpotCheckIn,
  store: requestStoreSpotCheckIn,
};
const queries = { personalSpot: personalSpotQuery, spotGroup: sharedSpotQuery, store: storeQuery };

/** The user's last check-in, wherever it was. */
const fetchLast = async (): Promise<CheckInRow | undefined> => {
  const answer = requestFetchCheckInSpotActivities({ page: 1, pageSize: 1 });
  const [last] = (await orWhenMissing(answer, { rows: [] })).rows;
  return last && { ...last, point: last.pointHistory?.value ?? 0 };
};

/** One for the map, the sheets and the pages: what one of them has settled is in doubt nowhere else. */
const checkInOnce = newCreateOnce<CheckInRow>();

const sendOnce = ({ type, id }: CheckInPlace, location: Location) =>
  checkInOnce({
    // What is in doubt today says nothing about tomorrow.
    contents: [type, id, koreanDay()],
    create: (deed) => requests[type]({ spotId: id, location }, deed),
    find: async (isNew) => {
      const last = await fetchLast();
      return last && isNew(last) && last[type]?.id === id ? last : undefined;
    },
  });

type Visit = { activity: Promise<CheckInRow>; isTold: boolean };

/** Check-ins on their way, and those that have just succeeded. */
const visits = new Map<string, Visit>();
/** Milliseconds in which somebody may still press elsewhere who hasn't seen that it has. */
const AFTERMATH = 3000;

/** Who presses at the same place again, on the map or its page, waits for the check-in that is on its way. */
const visit = (place: CheckInPlace, location: Location): Visit => {
  const key = [place.type, place.id, koreanDay()].join();
  const underWay = visits.get(key);
  if (underWay) return underWay;

  const started = { activity: sendOnce(place, location), isTold: false };
  visits.set(key, started);
  started.activity
    .then(
      () => void setTimeout(() => visits.delete(key), AFTERMATH),
      () => visits.delete(key),
    )
    // The place lies below the result, and must not promise its points again. Also after a failure: a refusal may come
    // from an earlier check-in.
    .finally(() => void invalidate(queries[place.type](place.id).key));
  return started;
};

type Telling = {
  tellFailure: (failure: unknown) => void;
  /** In place of the screen that shows what it brought. */
  tellResult?: () => void;
};

/**
 * Every check-in goes this way. How it ended is told once: what it brought wherever the user is by then, a failure by
 * whichever of the screens that wait for it is in front first.
 */
export const useSendCheckIn = () => {
  const whenInFront = useWhenInFront();
  const { inTurn, tell } = useOutcome();
  const { sharedSpotCheckInResult } = useSpotCheckin();

  const showStoreResult = ({ id: spotId, promisedPoint = 0 }: CheckInPlace, activity: CheckInRow) => {
    const showResult = () => navigationRef.navigate("StoreSpotCheckInComplete", { activity, spotId });
    if (promisedPoint <= (activity.point ?? 0)) return showResult();
    tell({
      title: "매장의 사정으로 인하여 일시적으로 포인트 지급이 중지되었습니다",
      description: "체크인 스탬프로 지급됩니다.",
      dismissable: false,
      actions: [{ label: "확인", onPress: showResult }],
    });
  };
  const showResult: Record<CheckInPlace["type"], (place: CheckInPlace, activity: CheckInRow) => void> = {
    personalSpot: (_, activity) => navigationRef.navigate("PersonalSpotCheckInComplete", { activity }),
    spotGroup: (_, activity) => sharedSpotCheckInResult(activity),
    store: showStoreResult,
  };

  return async (place: CheckInPlace, location: Location, { tellFailure, tellResult }: Telling): Promise<void> => {
    const current = visit(place, location);
    const tellOnce = (when: (step: () => void) => void, step: () => void) =>
      when(() => {
        if (current.isTold) return;
        current.isTold = true;
        step();
      });
    try {
      const activity = await current.activity;
      if (tellResult) tellOnce(whenInFront, tellResult);
      else tellOnce(inTurn, () => showResult[place.type](place, activity));
    } catch (failure) {
      tellOnce(whenInFront, () => tellFailure(failure));
    }
  };
};
