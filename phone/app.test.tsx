import { screen } from "@testing-library/react-native";

import { nativeViews, phone, press, startApp, tellView, until } from "./start";

const region = {
  regionLatitude: 37.518,
  regionLongitude: 126.919,
  regionLatitudeDelta: 0.02,
  regionLongitudeDelta: 0.02,
};

const shows = (text: string | RegExp) => until(() => screen.queryAllByText(text).length > 0);

test("a phone starts the app, signs in, checks in at a place on the map, and hears of pushes and links", async () => {
  const { isAt } = await startApp({ isFirst: true });
  await press("바로 시작하기");
  await press("확인");
  await isAt("Home");

  await press(/지도/, "tab");
  await press("카카오로 로그인");
  await shows("12,340");

  await press(/지도/, "tab");
  const map = await until(() => nativeViews("RNCNaverMapView")[0]);
  await tellView(map, "onInitialized");
  await tellView(map, "onCameraIdle", { latitude: 37.528, longitude: 126.929, zoom: 15, ...region });
  const place = await until(() => nativeViews("RNCNaverMapMarker").find(({ props }) => props.onTapOverlay));
  await tellView(place, "onTapOverlay");
  await press(/^체크인하고/);
  await shows("체크인 성공!");

  phone.emit("rnfb_messaging_message_received", {
    messageId: "m",
    notification: { title: "안녕", android: { imageUrl: "https://orvesta.example/river.png" } },
    data: { linkTo: "Event", linkToId: "12" },
  });
  const [, identifier, content] = await until(() =>
    phone.calls.find(([name]) => name === "ExpoNotificationScheduler.scheduleNotificationAsync"),
  );
  expect(content).toMatchObject({ data: { picture: "https://orvesta.example/river.png" } });
  phone.tell("ExpoNotificationsEmitter", "onDidReceiveNotificationResponse", {
    actionIdentifier: "expo.modules.notifications.actions.DEFAULT",
    notification: { request: { identifier, content, trigger: null } },
  });
  await isAt("Event");

  phone.openLink("https://orvesta.example/community?id=3");
  await isAt("Post");
});
