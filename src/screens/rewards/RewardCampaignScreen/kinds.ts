/** The kinds of campaigns by the service's numbers; one that isn't here has no name. */
const labels: Record<number, string | undefined> = {
  0: "기타",
  1: "플레이스",
  2: "퀴즈맞추기",
  3: "스토어",
  4: "스토어",
  6: "SNS",
};

/** What a kind is called where a campaign is told about. */
export const getTabLabel = (subType: number): string => labels[subType] ?? "";

type CampaignTab = { key: string; title: string; kinds?: number[]; cardType?: "lg" | "md" };

/** The first shows some of everything, each of the others all of its kinds. */
export const tabs: CampaignTab[] = [
  { key: "ALL", title: "전체" },
  { key: "QUIZ", title: "퀴즈맞추기", kinds: [2], cardType: "lg" },
  { key: "SNS", title: "SNS", kinds: [6], cardType: "md" },
  { key: "PLACE", title: "플레이스", kinds: [1], cardType: "lg" },
  { key: "STORE", title: "스토어", kinds: [3, 4], cardType: "md" },
  { key: "ETC", title: "기타", kinds: [0, 5], cardType: "lg" },
];
