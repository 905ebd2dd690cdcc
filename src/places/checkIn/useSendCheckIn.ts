import {
  type CheckInRow,
  orWhenMissing,
  requestFetchCheckInSpotActivities,
  requestPersonalSpotCheckIn,
  requestSharedSpotCheckIn,
  requestStoreSpotCheckIn,
} from "@/api";
import { newCreateOnce, useSpotCheckin } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { useWhenInFront } from "@/navigation/useWhenInFront";
import { invalidate, personalSpotQuery, sharedSpotQuery, storeQuery } from "@/query";
import { showAlertInTurn } from "@/stores";
import { koreanDay, type Location } from "@/utils";

export type CheckInPlace = {
  type: "personalSpot" | "spotGroup" | "store";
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

/**
 * Every check-in goes this way: it is sent, and the screen opens that shows what it brought, unless the caller has its own
 * way to tell that. Fails with an `AppError`.
 */
export const useSendCheckIn = () => {
  const navigation = useScreenNavigation();
  const whenInFront = useWhenInFront();
  const { sharedSpotCheckInResult } = useSpotCheckin();

  const checkIn = ({ type, id }: CheckInPlace, location: Location) =>
    checkInOnce({
      // What is in doubt today says nothing about tomorrow.
      contents: [type, id, koreanDay()],
      create: (deed) => requests[type]({ spotId: id, location }, deed),
      find: async (isNew) => {
        const last = await fetchLast();
        return last && isNew(last) && last[type]?.id === id ? last : undefined;
      },
    });

  const showStoreResult = ({ id: spotId, promisedPoint = 0 }: CheckInPlace, activity: CheckInRow) => {
    const showResult = () => navigation.navigate("StoreSpotCheckInComplete", { activity, spotId });
    if (promisedPoint <= (activity.point ?? 0)) return showResult();
    showAlertInTurn({
      title: "매장의 사정으로 인하여 일시적으로 포인트 지급이 중지되었습니다",
      description: "체크인 스탬프로 지급됩니다.",
      dismissable: false,
      actions: [{ label: "확인", onPress: showResult }],
    });
  };
  const showResult = (place: CheckInPlace, activity: CheckInRow) => {
    if (place.type === "personalSpot") navigation.navigate("PersonalSpotCheckInComplete", { activity });
    if (place.type === "spotGroup") sharedSpotCheckInResult(activity);
    if (place.type === "store") showStoreResult(place, activity);
  };

  return async (place: CheckInPlace, location: Location, tellResult?: () => void): Promise<void> => {
    const activity = await checkIn(place, location).finally(() => {
      // The place lies below the result, and must not promise its points again. Also after a failure: a refusal may come
      // from an earlier check-in.
      void invalidate(queries[place.type](place.id).key);
    });
    if (tellResult) tellResult();
    else whenInFront(() => showResult(place, activity));
  };
};
