/*
 * Checks the app where it meets the phone's system: status bar, blur, pictures, location, work in
 * the background, camera and web view. A test sets fields of `phone` or sends events through it,
 * then reads `phone.calls` or the native views that were drawn. The tests share one `phone`, so a
 * test that depends on a field may have to set it first or put it back afterwards.
 */
import { act, renderAsync as render, screen } from "@testing-library/react-native";
import { makeMutable } from "react-native-reanimated";

import { appPlatform } from "@/platform/app";
import "@/platform/background";
import { getCurrentPosition, watchPosition } from "@/platform/location";
import { checkPermission } from "@/platform/permissions";

import { nativeViews, pause, phone, press, startApp, tellView, until } from "./start";

test("over the light ground of the tabs the clock and the battery are dark", async () => {
  const { isAt, open } = await startApp({ isSignedIn: true });
  await isAt("Home");
  // Leaves the tabs and comes back, so the style must be right after a return too, not just after
  // the start.
  await open("NoticeList");
  await pause(500);
  await open("MainTab", { screen: "Home" });
  await pause(500);
  // Calls are kept in their order, so the last style is the one in force. With no such call at all
  // `styles.at(-1)` is undefined, which only the list for iOS accepts.
  const styles = phone.calls.flatMap(([name, style]) => (name === "StatusBarManager.setStyle" ? [style] : []));
  // iOS chooses by itself, Android draws them white.
  expect(["dark-content", ...(appPlatform === "ios" ? ["default", undefined] : [])]).toContain(styles.at(-1));
});

test("a header's blur isn't hidden by its frame, which the fading doesn't reach", async () => {
  // Not above: what it imports reads the storage, which `startApp` fills.
  const { HeaderBlur } = require("@/components") as typeof import("@/components");
  await render(<HeaderBlur opacity={makeMutable(0)} behind={{ current: null }} />);
  // `toBeVisible` also looks at the views around an element, so a frame with an opacity of 0 would
  // fail here.
  expect(nativeViews("ViewManagerAdapter_ExpoBlur")[0]).toBeVisible();
});

test("a picture that a missing connection kept away is asked for again once that is back", async () => {
  const { Photo } = require("@/components") as typeof import("@/components");
  await render(<Photo source="https://media.example/1.jpg" />);
  const picture = () => nativeViews("ViewManagerAdapter_ExpoImage")[0];
  const failed = picture();
  await tellView(failed, "onError", { error: "offline" });
  // The check at the head of the loop runs before each event: first the error alone, then the lost
  // connection must leave the same view in place. Only the event with `isConnected: true` may
  // replace it.
  for (const isConnected of [false, true]) {
    expect(picture()).toBe(failed);
    await act(async () => phone.emit("netInfo.networkStatusDidChange", { type: "wifi", isConnected, details: {} }));
  }
  expect(picture()).not.toBe(failed);
});

test("whoever leaves the phone's location switched off isn't asked again and again", async () => {
  phone.isLocationOn = false;
  const { isAt } = await startApp({ isSignedIn: true });
  await isAt("Home");
  await press(/지도/, "tab");
  // Long enough for repeated questions to add up; one or two are accepted.
  await pause(4000);
  expect(phone.locationQuestions).toBeLessThan(3);
});

test("a rough position doesn't count as permitted, as no check-in could go by it", async () => {
  phone.isLocationExact = false;
  // Android asks again for the exact one, an iPhone doesn't.
  expect(await checkPermission("location")).toBe(appPlatform === "android" ? "denied" : "blocked");
  await expect(getCurrentPosition()).rejects.toThrow("설정에서 정확한 위치 사용을 켜주세요");
  // Put back because the tests below need positions that are permitted.
  phone.isLocationExact = true;
});

test("a position that is being watched serves at once, unless it is a rough one", async () => {
  // An earlier test switches the location off, so it is switched on here.
  phone.isLocationOn = true;
  // Pairs of an accuracy in metres and the new readings it should cost: 30 is good enough to be
  // used again, 3000 makes the app ask the phone once more.
  for (const [accuracy, newReadings] of [
    [30, 0],
    [3000, 1],
  ]) {
    phone.position = { ...phone.position, accuracy };
    // Emptied so that only the readings of this round are counted.
    phone.calls.length = 0;
    const stop = watchPosition(() => {});
    // Gives the watch time to deliver its first position, without which there would be nothing to
    // serve at once.
    await pause(100);
    await expect(getCurrentPosition()).resolves.toEqual(phone.position);
    expect(phone.calls.filter(([name]) => name === "ExpoLocation.getCurrentPositionAsync")).toHaveLength(newReadings);
    // Ends this round's watch, so that the next accuracy is met by a watch of its own.
    stop();
  }
});

test("behind other apps an iPhone knows the position by the task that keeps it awake", async () => {
  // On Android the test ends here and checks nothing.
  if (appPlatform === "android") return;
  const coords = { ...phone.position, latitude: 37.6, accuracy: 10 };
  // The batch holds the old position first and the new one last. The new `coords` are expected, so
  // the app must take the later entry, and must do so without a watch started by this test.
  phone.tell("ExpoTaskManager", "execute", {
    data: { locations: [{ coords: phone.position }, { coords, timestamp: Date.now() }] },
    executionInfo: { taskName: "keep-running" },
  });
  await expect(getCurrentPosition()).resolves.toEqual(coords);
});

test("a phone that is locked as a ride begins reports positions once the app is in front again", async () => {
  const { isAt } = await startApp({ isSignedIn: true });
  await isAt("Home");
  const { startActivity } = require("@/hooks") as typeof import("@/hooks");
  const hasStarted = () => phone.calls.some(([name]) => name === "RNBackgroundActions.start");
  // Not awaited yet: the phone has to go to the background while the start is still under way.
  const begun = startActivity({ targetPmId: 501, ...phone.position });
  phone.changeState("background");
  await begun;
  // Leaves time for a late start to show itself before its absence on Android is checked.
  await pause(1000);
  // Android would end the app.
  expect(hasStarted()).toBe(appPlatform === "ios");
  phone.changeState("active");
  // On iOS the call is there already and this returns at once; on Android it has to come now that
  // the app is active.
  await until(hasStarted);
});

test("the camera reads a code", async () => {
  const { isAt, open } = await startApp({ isSignedIn: true });
  await isAt("Home");
  await open("QrCamera", { isRental: true });
  const camera = await until(() => nativeViews("ViewManagerAdapter_ExpoCamera")[0]);
  // The text is no valid code, so the refusal awaited below shows that what was scanned reached
  // the app's check.
  await tellView(camera, "onBarcodeScanned", { type: "qr", data: "no kickboard" });
  await until(() => screen.queryByText("빌려타기 불가능한 기기예요."));
});

test("the identity check opens the apps of the phone companies, or their pages in the store", async () => {
  const { isAt, open } = await startApp();
  await isAt("Home");
  const socialParams = { provider: "kakao", pId: "7101", accessToken: "token" };
  await open("Authentication", { signUpParams: { socialParams, optionalTermsIds: [] } });
  const page = await until(() => nativeViews("RNCWebView")[0]);

  // Plays the web view's question whether it may load an address. The answer goes back as a native
  // call with the same `lockIdentifier`, which is why 1 is expected again below.
  const follow = async (url: string) => {
    await tellView(page, "onShouldStartLoadWithRequest", { url, lockIdentifier: 1, isTopFrame: true });
    await pause(300);
  };
  await follow("tauthlink://identity?id=1");
  expect(phone.calls).toContainEqual(["Linking.openURL", "tauthlink://identity?id=1"]);
  // The web view can't show such an address.
  expect(phone.calls).toContainEqual(["RNCWebViewModule.shouldStartLoadWithLockIdentifier", false, 1]);

  // The name is part of both addresses below, as the scheme inside the Android intent and as the
  // beginning of the iOS one.
  phone.missingApp = "ktauth";
  // The Android store page can be read off the intent, since both hold the package
  // `com.kt.ktauth`. The iOS address holds nothing of its store page's number, so the app has to
  // know that by itself.
  const [address, storePage] = {
    android: ["intent://id#Intent;scheme=ktauth;package=com.kt.ktauth;end", "market://details?id=com.kt.ktauth"],
    ios: ["ktauthexternalcall://id", "https://apps.apple.com/kr/app/id1134371550"],
  }[appPlatform];
  await follow(address);
  expect(phone.calls).toContainEqual(["Linking.openURL", storePage]);
});
