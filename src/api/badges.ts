import type { BadgeTemplate } from "@/constants";

import type { Deed } from "./client";
import { requestBody, requestList } from "./request";

/** A kind of badge, as the service offers it to everybody. */
export type BadgeTemplateRow = {
  id: number;
  key: BadgeTemplate;
  title: string;
  mission: string;
  /** Off for a badge that is still to come. */
  activated: boolean;
  /** The progress at which the badge is earned. */
  exchangeAvailableCount: number;
  beforeDescription: string;
  beforeSubDescription: string;
  afterDescription: string;
  afterSubDescription: string;
  /** Its price when it is exchanged for goods. */
  point: number;
};

/** A badge with the user's own progress. */
export type BadgeRow = BadgeTemplateRow & { count: number; isSuccess: boolean; exchanged: boolean };

/** A badge that was earned and not yet shown, with the texts that announce it. */
export type EarnedBadgeRow = {
  key: BadgeTemplate;
  alertTitle: string;
  alertDescription: string;
  alertSubDescription: string;
};

export const requestFetchUserBadgeList = () => requestList<BadgeRow>("/customers/me/badges");

export const requestFetchShouldCheckBadges = () =>
  requestList<EarnedBadgeRow>("/customers/me/badges/should-check-badges");

export const requestUpdateShouldCheckBadge = ({ key }: { key: BadgeTemplate }) =>
  requestBody({ method: "put", url: `/customers/me/badges/${encodeURIComponent(key)}/check`, isInPlace: true });

export const requestFetchBadgeTemplateList = () => requestList<BadgeTemplateRow>("/customers/me/badges/all");

/** Exchanges badges for goods, which costs points. */
export const requestCreateBadgeOrders = (
  order: { badgeKeys: BadgeTemplate[]; receiverName: string; deliveryAddress: string; phone: string },
  deed?: Deed,
): Promise<object> => requestBody({ method: "post", url: "/badge-orders", requestBody: order, deed });
