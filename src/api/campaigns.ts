import { AppError } from "./AppError";
import type { Deed } from "./client";
import { orWhenMissing } from "./page";
import { requestBody } from "./request";

/** An advertiser's task that pays points. */
export type CampaignRow = {
  campid: number;
  name: string;
  /** The kind of task, 0 to 6. */
  sub_type: number;
  rewarddesc?: string;
  /** How to take part. */
  joindesc: string;
  price?: number;
  /** The creative of type 1 is the banner picture. */
  ctv: { type: number; url: string }[];
};

type CampaignPage = { row: { pagedItems?: CampaignRow[]; paginationInfo?: { totalPages?: number } } };

/** The campaigns of each kind of which there are any, and the most points that they pay together. */
export type CampaignOverview = { [Kind in `st${0 | 1 | 2 | 3 | 4 | 5 | 6}`]?: CampaignRow[] } & { totalPrice?: number };

export const requestFetchRewardCampaigns = ({
  platform,
  subType,
  isRandom = false,
  pageParam = 1,
  pageSize = 10,
}: {
  platform: string;
  subType: number[];
  isRandom?: boolean;
  pageParam?: number;
  pageSize?: number;
}) => {
  const read = async () => {
    const { row } = await requestBody<CampaignPage>({
      method: "get",
      url: "/advertisement/adbc/reward/campaigns/list",
      queryParams: { platform, sub_type: subType.join(","), isRandom, currentPage: pageParam, pageSize },
    });
    const { pagedItems = [], paginationInfo: { totalPages = 0 } = {} } = row;
    return { rows: pagedItems, nextPage: pageParam + 1, isLast: totalPages <= pageParam };
  };
  return orWhenMissing(read(), { rows: [], isLast: true });
};

/** Page sizes of single kinds replace `pageSize`. */
type OverviewSizes = { [Kind in `st${0 | 1 | 2 | 3 | 4 | 5 | 6}PageSize`]?: number };

export const requestFetchRewardCampaignAll = ({
  platform,
  isRandom = false,
  pageSize = 5,
  ...sizes
}: { platform: string; isRandom?: boolean; pageSize?: number } & OverviewSizes): Promise<CampaignOverview> => {
  const read = async () => {
    const { row } = await requestBody<{ row: CampaignOverview }>({
      method: "get",
      url: "/advertisement/adbc/reward/campaigns/mainList",
      queryParams: { platform, isRandom, pageSize, ...sizes },
    });
    return row;
  };
  return orWhenMissing(read(), { st0: [], st1: [], st2: [], st3: [], st4: [], st5: [], st6: [], totalPrice: 0 });
};

export const requestFetchRewardCampaignAttended = async (campid: number) => {
  const { row } = await requestBody<{ row: { isAttended: boolean } }>({
    method: "get",
    url: "/advertisement/adbc/reward/campaigns/attended",
    queryParams: { campid },
  });
  return row;
};

/** Refusals come as successful answers whose `result` is above 200. */
const refusalOf = (result: number): string => {
  if (result === 500) return "종료된 광고예요.\n다른 광고를 이용해 주세요.";
  if (result === 501) return "이미 참여한 광고예요.\n다른 광고를 이용해 주세요.";
  return "앗! 지금은 광고를 확인하기 어려워요. 잠시 뒤에 다시 이용해 주세요.";
};

/** Takes part in a campaign; `lurl` is the address to open then. */
export const requestCreateRewardCampaign = async (
  body: { campid: number; ip: string; adid: string; cbparam: string },
  deed?: Deed,
) => {
  const { row } = await requestBody<{ row: { result?: number; lurl?: string } }>({
    method: "post",
    url: "/advertisement/adbc/reward/campaigns/join",
    requestBody: body,
    deed,
  });
  if (row.result && row.result > 200) throw new AppError(new Error(refusalOf(row.result)));
  return row;
};
