import {
  clearAttributionUser,
  startAttribution,
  trackAttribution,
  updateAttributionUser,
} from "@/platform/attribution";
import { config } from "@/platform/config";
import { createShortLink, getInitialLink, onLink } from "@/platform/links";

import { phone } from "./start";

const link = "https://orvesta.example/event?id=12";
const store = "https://store.example";
const share = () =>
  createShortLink({
    link,
    android: { packageName: "com.vrk.orvesta", fallbackUrl: store },
    ios: { bundleId: "com.vrk.orvesta", fallbackUrl: store },
  });

const heard: string[] = [];
let stop = () => {};
beforeEach(() => {
  phone.firstUrl = link;
  heard.length = 0;
});
afterEach(() => stop());

test("a build without the attribution service's keys leaves its library alone", async () => {
  startAttribution();
  trackAttribution({ category: "view" });
  updateAttributionUser({ id: "a", attributes: { nickname: "산책" } });
  clearAttributionUser();
  expect(await share()).toBe(link);

  expect(await getInitialLink()).toBe(link);
  stop = onLink((url) => heard.push(url));
  phone.openLink(link);
  expect(heard).toEqual([link]);
  expect(phone.calls.filter(([name]) => name.includes("Interactor"))).toEqual([]);
});

test("with its keys it makes short links, and hands over every link once", async () => {
  Object.assign(config, { AIRBRIDGE_APP_NAME: "orvesta", AIRBRIDGE_APP_TOKEN: "token" });
  startAttribution();
  expect(phone.calls).toContainEqual(["SwitchInteractor.startTracking"]);
  expect(await share()).toBe("https://link.example/1");

  expect(await getInitialLink()).toBeNull();
  stop = onLink((url) => heard.push(url));
  phone.openLink("https://orvesta.abr.ge/1");
  phone.emit("airbridge.deeplink", "orvesta://orvesta.example/event?id=12");
  expect(heard).toEqual(["orvesta://orvesta.example/event?id=12"]);
});
