/*
 * Runs the link helpers against a mocked platform, so that each test decides what the phone can
 * open and which calls are recorded.
 */
import * as links from "@/platform/links";

import { createdShareLink, navigateToMarket, openLink } from "./links";

jest.mock("@/platform/app", () => ({ appPlatform: "android" }));
jest.mock("@/platform/links", () => ({ canOpenUrl: jest.fn(), openUrl: jest.fn(), createShortLink: jest.fn() }));
// The application id is chosen once, while the links module loads, so the environment has to be
// mocked for the whole file.
jest.mock("@/platform/config", () => ({ config: { ENV: "STAGING" } }));

const { canOpenUrl, openUrl, createShortLink } = jest.mocked(links);

// A reset also drops implementations, so an answer set in one test can't reach the next.
beforeEach(() => jest.resetAllMocks());

test("the fallback runs when nothing opens the link, not when opening fails", async () => {
  const fallback = jest.fn();
  canOpenUrl.mockResolvedValueOnce(true);
  openUrl.mockRejectedValueOnce(new Error("closed"));
  await openLink("https://orvesta.example", fallback);
  expect(fallback).not.toHaveBeenCalled();

  canOpenUrl.mockResolvedValueOnce(false);
  await openLink("gcooter://x", fallback);
  // This throws at once instead of rejecting; both must count as a link that can't be opened.
  canOpenUrl.mockImplementationOnce(() => {
    throw new Error("Invalid URL");
  });
  await openLink("", fallback);
  expect(fallback).toHaveBeenCalledTimes(2);
});

test("without a store app the store's web page opens", async () => {
  canOpenUrl.mockImplementation(async (url) => url.startsWith("https:"));
  openUrl.mockResolvedValue();
  navigateToMarket();
  // navigateToMarket returns nothing to wait for; a timer runs after the pending promise steps are
  // done.
  await new Promise((resolve) => setTimeout(resolve));
  // Exactly one call: the store intent was refused before openUrl was reached.
  expect(openUrl.mock.calls).toEqual([
    [expect.stringMatching(/^https:.*\/store\/apps\/details\?id=com\.vrk\.orvesta/)],
  ]);
});

test("a shared post leads to its page, and test builds to the test app", async () => {
  createShortLink.mockResolvedValue("short");
  await expect(createdShareLink("community", 12)).resolves.toBe("short");
  expect(createShortLink.mock.lastCall![0]).toMatchObject({
    link: expect.stringMatching(/\/community\?id=12$/),
    android: { packageName: "com.vrk.orvesta.stg" },
  });
});
