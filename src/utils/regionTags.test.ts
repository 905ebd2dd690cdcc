/*
 * Checks that filtering by region keeps untagged items, drops those tagged for elsewhere and
 * strips the tag from the rest, leaving the input rows unchanged.
 */
import { filterDatasByRegion } from "./regionTags";

test("tagged titles are for their region alone and lose the tag", () => {
  const items = [
    { title: "모두에게" },
    { title: undefined },
    { title: "$[수원]수원 소식" },
    { title: "새 소식 $[경기]경기 $[서울]" },
    { title: "$[]아무 지역" },
  ];
  const titles = (region?: { regionDepth1?: string; regionDepth2?: string }) =>
    filterDatasByRegion(items, region)?.map(({ title }) => title);

  const suwon = { regionDepth1: "경기도", regionDepth2: "수원시장안구" };
  // Only the first tag is read, and text before it goes too: "새 소식 $[경기]경기 $[서울]" becomes "경기
  // $[서울]".
  expect(titles(suwon)).toEqual(["모두에게", undefined, "수원 소식", "경기 $[서울]", "아무 지역"]);
  // The rows keep their tags, so another region is judged by them again.
  expect(titles({ regionDepth1: "서울특별시", regionDepth2: "중구" })).toEqual(["모두에게", undefined, "아무 지역"]);
  // Without a region even the empty tag matches nothing.
  expect(titles()).toEqual(["모두에게", undefined]);
  expect(filterDatasByRegion(undefined, suwon)).toBeUndefined();
});
