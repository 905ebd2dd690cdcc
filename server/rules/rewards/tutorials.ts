/*
 * Keeps a set of watched cards for each customer and pays points when a card is new to it. The
 * last card pays twice, 100 and then 500.
 */
import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import { notFound } from "../../world/refusals";
import { earnPoints } from "../customers";

const CARD_POINT = 100;
const ALL_CARDS_POINT = 500;

/** Pays for a card watched for the first time, and more for the last one. */
export const completeTutorial = (world: World, customer: Customer, cardId: number) => {
  const { cards, watched } = world.rewards.tutorials;
  if (!cards.some(({ id }) => id === cardId)) throw notFound();
  const seen = watched.get(customer.id) ?? new Set<number>();
  watched.set(customer.id, seen);
  // A repeat pays nothing and reports false even after all cards are watched, so true marks just
  // the moment of completion.
  if (seen.has(cardId)) return { isWatchedAllTutorials: false };

  seen.add(cardId);
  const pay = (amount: number, description: string) =>
    earnPoints(customer, { amount, description, subDescription: "튜토리얼" });
  pay(CARD_POINT, "튜토리얼 완료");
  const isWatchedAllTutorials = seen.size === cards.length;
  if (isWatchedAllTutorials) pay(ALL_CARDS_POINT, "튜토리얼 모두 완료");
  return { isWatchedAllTutorials };
};
