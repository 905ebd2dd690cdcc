/** @jest-environment node */
import { spotIds } from "../../server/seed/placeIds";
import { testService } from "../../server/testing";
import { DEFAULT_LOCATION } from "../constants";
import { requestFetchUser } from "./account";
import { requestSharedSpotCheckIn } from "./checkIns";
import {
  requestCreateGoAroundTown,
  requestFetchGoAroundMissionStat,
  requestFetchGoAroundMissionStats,
  requestFetchMission,
} from "./missions";

const service = testService();
// Each test starts from a reset service with the newcomer signed in; a test that needs another
// user signs in again.
beforeEach(async () => {
  await service.reset();
  await service.signIn("newcomer");
});

test("a walk bears fruit from the moment one joins it, and pays for the last", async () => {
  const { latitude, longitude } = DEFAULT_LOCATION;
  const checkIn = (spotId: number) => requestSharedSpotCheckIn({ spotId, location: { latitude, longitude } });
  const { id } = (await requestFetchMission()).rows.find(({ key }) => key === "goAroundTown")!;

  // This check-in comes before joining, so it must not add to the walk's fruits.
  await checkIn(spotIds.stage);
  await requestCreateGoAroundTown(id);
  // 24 * 60 minutes is a whole day, which lies between the two check-ins at the stage.
  await service.control("move-clock", { minutes: 24 * 60 });
  for (const spotId of [spotIds.stage, spotIds.subwayExit]) await checkIn(spotId);
  // Two check-ins since joining make 2 of 3, rounded to 67 percent, and 4 fruits at two each.
  expect((await requestFetchGoAroundMissionStat(id)).row).toMatchObject({
    goAroundMissionProgress: { current: 2, requires: 3, percentage: 67 },
    // Its event doubles every harvest.
    boostFruits: 1,
    fruitCnt: 4,
    isGoAroundMissionSuccess: false,
  });
  // Read just before the third check-in, so that the rise of 1020 points below comes from that
  // check-in alone.
  const { totalPoint } = (await requestFetchUser()).row;
  await checkIn(spotIds.viewpoint);
  expect((await requestFetchGoAroundMissionStat(id)).row.isGoAroundMissionSuccess).toBe(true);
  expect((await requestFetchUser()).row.totalPoint).toBe(totalPoint + 20 + 1000);

  // Makes the next such call fail with 404, which orWhenMissing has to turn into an empty list.
  await service.control("next-call", {
    method: "GET",
    path: "/customers/me/go-around-missions-with-simple-stats",
    status: 404,
  });
  expect(await requestFetchGoAroundMissionStats({ isOnGoing: false })).toEqual({ rows: [] });
});

test("of the walks that have ended, one is shown those that one has joined", async () => {
  expect(await requestFetchGoAroundMissionStats({ isOnGoing: false })).toMatchObject({ rows: [] });
  await service.signIn("rich");
  const { rows } = await requestFetchGoAroundMissionStats({ isOnGoing: false });
  // A joined walk is listed even when it bore no fruit.
  expect(rows.map(({ fruitCnt }) => fruitCnt)).toEqual([2, 0]);
});
