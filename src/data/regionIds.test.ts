/*
 * Checks the id lists of both environments for order and overlaps, then uses the production lists
 * to see which banners a place shows.
 */
import development from "./regionIds.development.json";
import production from "./regionIds.production.json";
import { filterSpotBanners } from "./spotBanners";

jest.mock("@/platform/config", () => ({ config: { ENV: "PRODUCTION" } }));

test.each([
  ["production", production],
  ["development", development],
])("the %s lists ascend, and no place belongs to two event cities", (_, cities) => {
  const lists = Object.values(cities).flatMap((city) => Object.values<number[]>(city));
  // The set drops repeated ids and the comparator sorts by number, so a repeated id fails as well
  // as a misplaced one. Without the comparator, 1344 would come before 254.
  for (const ids of lists) expect(ids).toEqual([...new Set(ids)].sort((a, b) => a - b));

  const { suwon, sejong, ...eventCities } = cities;
  for (const { dorvane_stations, dorvane_spots } of [suwon, sejong]) {
    expect(dorvane_stations.filter((id) => dorvane_spots.includes(id))).toEqual([]);
  }
  const eventSpots = Object.values(eventCities).flatMap(({ event_spots }) => event_spots);
  expect(new Set(eventSpots).size).toBe(eventSpots.length);
});

test("a place shows the banners for everyone and those of its city", () => {
  // The third name carries two tags and goes by the first: it shows in Suwon, not in Sejong. The
  // tag with a space inside matches no city.
  const names = [undefined, "모두", "새 $[수원]$[세종]", "$[세종]", "$[용인]", "$[ 수원]", "$[인천]"];
  const shownAt = (id: number) =>
    filterSpotBanners(
      names.map((name) => ({ name })),
      id,
    ).map(({ name }) => name);

  // 7072 is a place of Suwon that takes part in Yongin's events; no banner goes by the latter.
  expect(shownAt(7072)).toEqual([undefined, "모두", "새 $[수원]$[세종]"]);
  expect(shownAt(254)).toEqual([undefined, "모두", "$[세종]"]);
  expect(shownAt(1344)).toEqual([undefined, "모두", "$[인천]"]);
});
