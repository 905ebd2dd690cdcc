import type { CampaignOverview, CampaignRow } from "@/api/campaigns";

import type { Customer } from "../customers";

/** `refusal` is what joining answers when it isn't possible, such as 500 for a campaign that is over. */
type Campaign = CampaignRow & { refusal?: number };

const shuffled = (campaigns: Campaign[]): Campaign[] =>
  campaigns
    .map((campaign) => ({ campaign, place: Math.random() }))
    .sort((a, b) => a.place - b.place)
    .map(({ campaign }) => campaign);

const campaignRow = ({ refusal: _refusal, ...row }: Campaign): CampaignRow => row;

/** What advertisers pay points for, and who has taken part. */
export class Campaigns {
  all: Campaign[] = [];
  readonly joined = new Map<number, Set<number>>();

  hasJoined(customer: Customer | undefined, campid: number): boolean {
    return !!customer && !!this.joined.get(customer.id)?.has(campid);
  }

  /** A list's first page mixes the campaigns anew; its later pages go on in that order. */
  page(kinds: number[], { isRandom, page, pageSize }: { isRandom: boolean; page: number; pageSize: number }) {
    if (isRandom && page === 1) this.all = shuffled(this.all);
    const found = this.all.filter(({ sub_type }) => kinds.includes(sub_type));
    return {
      pagedItems: found.slice((page - 1) * pageSize, page * pageSize).map(campaignRow),
      paginationInfo: { totalPages: Math.ceil(found.length / pageSize) },
    };
  }

  /** With the points that the customer can still get from what is listed. */
  overview(isRandom: boolean, sizeOf: (kind: number) => number, customer: Customer | undefined): CampaignOverview {
    const listed = (kind: number) => this.page([kind], { isRandom, page: 1, pageSize: sizeOf(kind) }).pagedItems;
    const lists = {
      st0: listed(0),
      st1: listed(1),
      st2: listed(2),
      st3: listed(3),
      st4: listed(4),
      st5: listed(5),
      st6: listed(6),
    };
    const totalPrice = Object.values(lists)
      .flat()
      .filter(({ campid }) => !this.hasJoined(customer, campid))
      .reduce((sum, { price }) => sum + (price ?? 0), 0);
    return { ...lists, totalPrice };
  }
}
