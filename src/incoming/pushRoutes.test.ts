import { getRewardIds, getSpotInfo, routeOfFirstCompletion, routeOfPayload, routeOfRoulette } from "./pushRoutes";

const tab = (screen: string, params?: object) => ({ name: "MainTab", screen, params });

test.each([
  [{ linkTo: "Point" }, tab("Reward")],
  [{ linkTo: "Summary" }, tab("More")],
  [{ linkTo: "Community" }, tab("Community")],
  [{ linkTo: "Mission" }, tab("Mission", { tab: 0, filter: 0, locateToMe: true })],
  [
    { linkTo: "Mission", tab: "KICKBOARD_MISSION", filter: "RENTAL" },
    tab("Mission", { tab: 1, filter: 2, locateToMe: true }),
  ],
  [{ linkTo: "Mission", tab: "toString", filter: "none" }, tab("Mission", { locateToMe: true })],
  [
    { linkTo: "SharedSpot", spotGroupId: "42" },
    { name: "SharedSpot", params: { id: 42 } },
  ],
  [
    { linkTo: "StoreSpot", storeSpotGroupId: "many" },
    { name: "StoreSpot", params: {} },
  ],
  [{ linkTo: "Notice" }, { name: "NoticeList" }],
  [
    { linkTo: "Notice", linkToId: "" },
    { name: "Notice", params: { id: 0 } },
  ],
  [
    { linkTo: "Event", linkToId: "7" },
    { name: "Event", params: { id: 7 } },
  ],
  [{ linkTo: "PointHistory" }, { name: "PointHistory", params: { tab: "EARNED_HISTORY" } }],
  [
    { linkTo: "PointHistory", pointAmount: "-500" },
    { name: "PointHistory", params: { tab: "USED_HISTORY" } },
  ],
  [
    { linkTo: "Post", topPostId: "3" },
    { name: "Post", params: { id: 3 } },
  ],
  [
    { linkTo: "Post", topPostId: "3", postId: "4" },
    { name: "Post", params: { id: 3, childPostId: 4 } },
  ],
  [
    { linkTo: "DockOnPlusResult", targetPmId: "5", activityId: "6", isSuccess: "N" },
    { name: "DockOnPlusResult", params: { targetPmId: 5, activityId: 6 } },
  ],
  [
    { linkTo: "PlusMissionMap", targetPmId: {} },
    { name: "PlusMissionMap", params: {} },
  ],
  [{ linkTo: "Camera" }, { name: "NotificationList" }],
])("%j leads to its screen", (payload, route) => {
  expect(routeOfPayload(payload)).toEqual(route);
});

test("a station's pushes lead to what was won there", () => {
  expect(routeOfFirstCompletion({ key: "stationParkingFirstComplete", spotActivityId: "8" })).toEqual({
    name: "QrPoint",
    params: { spotActivityId: 8 },
  });

  const won = { linkTo: "Roulette", rewardIds: "[1,2]", isLowBatt: "Y" };
  const spot = { spotGroupId: "42", latitude: "37.5", longitude: "126.9" };
  const spotInfo = { spotGroupId: 42, latitude: 37.5, longitude: 126.9 };
  expect(routeOfRoulette({ ...won, ...spot, key: "stationDockOnComplete" })?.params).toEqual({
    previous: "DockOnTimer",
    isLowBatt: true,
    rewardIds: [1, 2],
    spotInfo,
  });
  expect(routeOfRoulette(won)?.params).toEqual({ previous: "Reward", isLowBatt: true });

  expect(getSpotInfo({ ...spot, latitude: "" })).toBeUndefined();
  expect([undefined, "{}", "[1"].map((rewardIds) => getRewardIds({ rewardIds }))).toEqual([null, null, null]);
});
