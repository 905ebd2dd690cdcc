/*
 * Pins down which check-in a place still waits after, with times counted back from the moment the
 * rows are built. Both getters are checked against the same list, so they can't drift apart.
 */
import dayjs from "dayjs";

import { useCheckInActivitiesStore } from "./useCheckInActivitiesStore";

const HERE = 7;

/**
 * Negative secondsAgo puts the end in the future, and a null spotGroupId makes a row without a
 * place.
 */
const checkIn = (id: number, secondsAgo: number, spotGroupId: number | null = HERE) => ({
  id,
  activityEndAt: dayjs().subtract(secondsAgo, "second").toISOString(),
  spotGroup: spotGroupId && { id: spotGroupId },
});

test.each([
  ["one of just now", [checkIn(1, 0)], 1],
  ["one that ended 9:59 ago", [checkIn(1, 599)], 1],
  ["one that ended 10:00 ago", [checkIn(1, 600)], undefined],
  ["by a clock that is ahead", [checkIn(1, -30)], 1],
  ["the newer of two", [checkIn(1, 300), checkIn(2, 100)], 2],
  ["none elsewhere", [checkIn(1, 0, 8), checkIn(2, 0, null)], undefined],
])("the check-in that a place still waits after: %s", (_, activities, id) => {
  // The rows hold only the fields that the getters read, hence the cast.
  useCheckInActivitiesStore.setState({ activities: activities as never });
  const { getLatestActivityWithin, hasCheckInWithin } = useCheckInActivitiesStore.getState();
  expect(getLatestActivityWithin(HERE)?.id).toBe(id);
  expect(hasCheckInWithin(HERE)).toBe(id !== undefined);
});
