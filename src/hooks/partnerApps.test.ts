/*
 * Checks that a scanned serial is escaped, so that "&action=PAY" stays inside the code, and that
 * an empty serial gives no link.
 */
import { getDeepLinkOfPmService } from "./partnerApps";

test("a scanned code names a kickboard to its operator's app, and nothing else", () => {
  const link = "xingxing://link?page=map&action=RIDING&code=";
  expect(getDeepLinkOfPmService("xingxing", "XG4004")).toBe(`${link}XG4004`);
  expect(getDeepLinkOfPmService("xingxing", "XG4004&action=PAY")).toBe(`${link}XG4004%26action%3DPAY`);
  expect(getDeepLinkOfPmService("xingxing", "")).toBe("");
});
