/*
 * Checks two pieces of the map's news: whether the notice about the service's area is due, and the
 * order in which announcements roll by. The first runs against the storage module with a mocked
 * position, and a mark under today's key is what ties its cases together. The second passes plain
 * rows to joinAnnouncements and needs no setup.
 */
import dayjs from "dayjs";

import { storageKey } from "@/constants";
import { getCurrentPosition } from "@/platform/location";
import { storage } from "@/platform/storage";

import { isDueOutsideSuwon } from "./isDueOutsideSuwon";
import { joinAnnouncements } from "./MapOverlay/bannerRows";

jest.mock("@/platform/location", () => ({ getCurrentPosition: jest.fn() }));
const readPosition = jest.mocked(getCurrentPosition);

const today = storageKey.common.AREA_POPUP(dayjs().format("YYYY-MM-DD"));
const yesterday = storageKey.common.AREA_POPUP(dayjs().subtract(1, "day").format("YYYY-MM-DD"));
const seoul = { latitude: 37.528042, longitude: 126.929325 };
const suwon = { latitude: 37.2819, longitude: 127.0146 };

describe("the news of the service's area", () => {
  // Each case marks today as spent, so the mark has to go before the next one starts.
  beforeEach(() => storage.removeItem(today));

  it.each([
    ["due elsewhere", seoul, true],
    ["not due in Suwon", suwon, false],
  ])("is %s, and spends the day", async (_, position, isDue) => {
    // Yesterday's mark must not count for today, or the notice would come up on one day only.
    await storage.setItem(yesterday, "saw");
    readPosition.mockResolvedValue(position as never);
    expect(await isDueOutsideSuwon()).toBe(isDue);
    expect(await storage.getItem(today)).toBe("saw");
    // In Seoul the notice would be due, so the false that follows can come from today's mark
    // alone.
    readPosition.mockResolvedValue(seoul as never);
    expect(await isDueOutsideSuwon()).toBe(false);
  });

  it("spends the day without a position, too", async () => {
    readPosition.mockRejectedValue(new Error("거절"));
    await expect(isDueOutsideSuwon()).rejects.toThrow("거절");
    expect(await storage.getItem(today)).toBe("saw");
  });
});

it("rolls announcements by, the newest first and notices before events", () => {
  const row = (id: number, createdAt: string) => ({ id, title: "", createdAt });
  const rows = joinAnnouncements(
    [row(1, "2026-05-01T00:00:00.000Z"), row(2, "2026-05-03T00:00:00.000Z")],
    [row(3, "2026-05-04T00:00:00.000Z"), row(4, "2026-05-03T00:00:00.000Z")],
  );
  // Notice 2 and Event 4 share the same time, so the tie shows that notices go first.
  expect(rows.map(({ type, id }) => `${type} ${id}`)).toEqual(["Event 3", "Notice 2", "Event 4", "Notice 1"]);
});
