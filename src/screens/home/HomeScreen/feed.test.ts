/*
 * Checks how a greeting is cut into highlighted parts and which banners a region lets through, on
 * plain values without rendering or requests.
 */
import type { HomeBannerRow } from "@/api";

import { getWelcomeMessages } from "./components/getWelcomeMessages";
import { filterBanners } from "./filterBanners";

/** The message with its highlights in brackets. */
const marked = (message: string) =>
  getWelcomeMessages(message)
    .map(({ text, isHighlight, hasSpace = true }) => (isHighlight ? `[${text}]` : text) + (hasSpace ? " " : ""))
    .join("")
    .trimEnd();

// The third case highlights nothing: the comma hides the name's ending, and the others lack the
// exact unit. In the second the name isn't the first word.
test.each([
  ["새봄님 지금까지 12회 체크인!", "[새봄]님 지금까지 [12]회 체크인!"],
  ["5개 남았어요 새봄님", "[5]개 남았어요 새봄님"],
  ["새봄님, 12번 3 4회차", "새봄님, 12번 3 4회차"],
  ["님 안녕하세요", "[]님 안녕하세요"],
])("the name and the counts of %j stand out", (message, expected) => expect(marked(message)).toBe(expected));

test("a banner shows where its tag says; one without a name wherever a neighbourhood is chosen", () => {
  const banners = [{ name: "모두" }, { name: "$[수원]행궁동" }, { name: "$[서울]여의도" }, {}] as HomeBannerRow[];
  const shownIn = (regionDepth1: string, regionDepth2: string) =>
    filterBanners(banners, { regionDepth1, regionDepth2 }).map(({ name }) => name);
  // "수원시 팔달구" contains the tag's "수원"; the nameless banner appears as undefined.
  expect(shownIn("경기", "수원시 팔달구")).toEqual(["모두", "$[수원]행궁동", undefined]);
  expect(shownIn("서울특별시", "영등포구")).toEqual(["모두", "$[서울]여의도", undefined]);
  expect(filterBanners(banners, null).map(({ name }) => name)).toEqual(["모두"]);
});
