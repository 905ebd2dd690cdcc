/*
 * Lets a customer join a campaign once, and pays its price in points if it has one.
 */
import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import { notFound } from "../../world/refusals";
import { earnPoints } from "../customers";

const ACCEPTED = 200;
const ALREADY_JOINED = 501;

/** Takes part in a campaign. Refusals are results too, above 200. */
export const joinCampaign = (world: World, customer: Customer, campid: number): { result: number } => {
  const { campaigns } = world.rewards;
  const campaign = campaigns.all.find((candidate) => candidate.campid === campid);
  if (!campaign) throw notFound("없는 광고입니다");
  if (campaigns.hasJoined(customer, campid)) return { result: ALREADY_JOINED };
  if (campaign.refusal) return { result: campaign.refusal };
  // Set.add returns the set itself, so that a first campaign and a later one are stored alike.
  // Refused attempts don't get this far and aren't noted as joined.
  campaigns.joined.set(customer.id, (campaigns.joined.get(customer.id) ?? new Set()).add(campid));
  if (campaign.price) {
    earnPoints(customer, { amount: campaign.price, description: campaign.name, subDescription: "추가 적립" });
  }
  return { result: ACCEPTED };
};
