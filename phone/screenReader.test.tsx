import { act, fireEventAsync as fireEvent, screen } from "@testing-library/react-native";
import { AccessibilityInfo } from "react-native";

import { client } from "@/api/client";

import { nativeViews, phone, press, startApp, tellView, until } from "./start";

/** What a screen reader can get at, also by a switch or a voice. */
const readable = (name: string | RegExp, role: "button" | "tab" = "button") =>
  screen.queryAllByRole(role, { name, includeHiddenElements: false }).at(-1);
const said = () => jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.calls.map(([text]) => text);
const focused = jest.mocked(AccessibilityInfo.sendAccessibilityEvent);

test("a place of the map opens without sight; what lies over a screen is all that can be read then, and the focus goes there and back", async () => {
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValue(true);
  const { isAt } = await startApp({ isSignedIn: true });
  await isAt("Home");
  await press(/지도/, "tab");
  const map = await until(() => nativeViews("RNCNaverMapView")[0]);
  await tellView(map, "onInitialized");
  const region = {
    regionLatitude: 37.518,
    regionLongitude: 126.919,
    regionLatitudeDelta: 0.02,
    regionLongitudeDelta: 0.02,
  };
  await tellView(map, "onCameraIdle", { latitude: 37.528, longitude: 126.929, zoom: 15, ...region });
  phone.position = { ...phone.position, latitude: 37.6 };
  const place = await until(() => readable(/^매장 스팟/));
  await act(async () => void (await fireEvent(place, "accessibilityTap")));

  // A sheet without a backdrop: the map stays in sight, and the tabs beside it.
  const checkIn = await until(() => readable(/^체크인하고/));
  expect(readable(/지도/, "tab")).toBeUndefined();
  await until(() => focused.mock.calls.length > 0);

  focused.mockClear();
  const button = { isConnected: true };
  await fireEvent.press(checkIn, { currentTarget: button });
  await until(() => readable("확인"));
  expect(readable(/^체크인하고/)).toBeUndefined();
  await until(() => focused.mock.calls.length > 0);

  await press("확인");
  await until(() => readable(/^체크인하고/));
  await until(() => focused.mock.calls.some(([view]) => (view as object) === button));
});

test("messages are said, and what is being sent can't be left by the buttons under its cover", async () => {
  const { isAt, open } = await startApp({ isSignedIn: true });
  await isAt("Home");
  const { useSnackBarStore } = require("@/stores") as typeof import("@/stores");
  await act(async () => useSnackBarStore.getState().show({ label: "복사되었습니다" }));
  expect(said()).toContain("복사되었습니다");

  await open("PersonalSpotComment", { spotId: 1 });
  const text = await until(() => screen.queryByLabelText("오늘의 기록"));
  await act(async () => void (await fireEvent.changeText(text, "맑음")));
  await until(() => readable("뒤로"));
  await client.post("http://localhost/control/next-call", { method: "POST", path: "/*", delay: 3000 });
  await press("남기기");
  await until(() => screen.queryByLabelText("잠시만 기다려 주세요"));
  expect(readable("뒤로")).toBeUndefined();
});
