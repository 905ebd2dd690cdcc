/*
 * Holds the badge templates as rows, each built by a helper from its numbers and four texts. The
 * helper derives further texts from these, so a title or mission is written once.
 */
import type { BadgeTemplateRow } from "@/api/badges";

type Texts = [title: string, mission: string, before: string, after: string];

/**
 * The mission also serves as the description before the badge is earned, and the title is put into
 * the one after: "동네 단골" becomes "동네 단골 배지를 모았어요!". Rows are active unless the last argument says
 * otherwise, as it does for badges 8 and 9.
 */
const badge = (
  id: number,
  key: BadgeTemplateRow["key"],
  exchangeAvailableCount: number,
  point: number,
  [title, mission, before, after]: Texts,
  activated = true,
): BadgeTemplateRow => ({
  id,
  key,
  title,
  mission,
  activated,
  exchangeAvailableCount,
  point,
  beforeDescription: mission,
  beforeSubDescription: before,
  afterDescription: `${title} 배지를 모았어요!`,
  afterSubDescription: after,
});

export const badgeTemplates: BadgeTemplateRow[] = [
  badge(1, "sign-up", 1, 1000, [
    "반가워요",
    "오르베스타에 가입하기",
    "가입만 해도 받을 수 있어요",
    "동네 한 바퀴, 이제 함께 걸어요",
  ]),
  badge(2, "regular-spot", 10, 2000, [
    "동네 단골",
    "스팟 체크인 10회",
    "매일 들르는 곳에서 체크인해 보세요",
    "동네가 당신을 알아보기 시작했어요",
  ]),
  badge(3, "spot-explorer", 10, 2000, [
    "스팟 탐험가",
    "서로 다른 동네 스팟 10곳 체크인",
    "안 가본 골목으로 걸어가 보세요",
    "이 동네 골목은 모르는 곳이 없네요",
  ]),
  badge(4, "kick-scooter-cleanup-king", 5, 3000, [
    "킥보드 정리왕",
    "킥보드 5대 제자리에 심기",
    "길에 놓인 킥보드를 스테이션에 세워주세요",
    "덕분에 걷는 길이 넓어졌어요",
  ]),
  badge(5, "row-charge-parking", 3, 2500, [
    "충전 도우미",
    "배터리가 적은 킥보드 3대 심기",
    "빨간 배터리의 킥보드를 찾아보세요",
    "지친 킥보드들이 기운을 차렸어요",
  ]),
  badge(6, "full-charge-removal", 3, 2500, [
    "출발 도우미",
    "충전이 끝난 킥보드 3대 꺼내 타기",
    "초록 배터리의 킥보드를 타보세요",
    "기다리던 자리가 비었어요",
  ]),
  badge(7, "share_mania", 3, 1500, [
    "나눔 매니아",
    "친구 3명 초대하기",
    "함께 걸으면 더 즐거워요",
    "친구들과 함께 걷는 동네가 됐어요",
  ]),
  badge(8, "good-farmer", 30, 3500, ["착한 이웃", "해주세요 30번 들어주기", "곧 만나요", "곧 만나요"], false),
  badge(9, "expert-detective", 20, 3500, ["동네 탐정", "스팟 제보 20번", "곧 만나요", "곧 만나요"], false),
];
