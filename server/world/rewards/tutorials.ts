import type { TutorialCardRow } from "@/api/tutorialCards";

import { notFound } from "../refusals";
import type { World } from "..";
import { type Customer, earnPoints } from "../customers";

const CARD_POINT = 100;
const ALL_CARDS_POINT = 500;

export type TutorialCard = Omit<TutorialCardRow, "isSuccess" | "isPointAvailable">;

export class Tutorials {
  readonly cards: TutorialCard[] = [];
  /** The cards that each customer has watched to the end. */
  readonly watched = new Map<number, Set<number>>();

  rowsOf(customer: Customer): TutorialCardRow[] {
    const watched = this.watched.get(customer.id);
    return this.cards.map((card) => {
      const isSuccess = watched?.has(card.id) ?? false;
      return { ...card, isSuccess, isPointAvailable: !isSuccess };
    });
  }
}

/** Pays for a card watched for the first time, and more for the last one. */
export const completeTutorial = (world: World, customer: Customer, cardId: number) => {
  const { cards, watched } = world.rewards.tutorials;
  if (!cards.some(({ id }) => id === cardId)) throw notFound();
  const seen = watched.get(customer.id) ?? new Set<number>();
  watched.set(customer.id, seen);
  if (seen.has(cardId)) return { isWatchedAllTutorials: false };

  seen.add(cardId);
  const pay = (amount: number, description: string) =>
    earnPoints(customer, { amount, description, subDescription: "튜토리얼" });
  pay(CARD_POINT, "튜토리얼 완료");
  const isWatchedAllTutorials = seen.size === cards.length;
  if (isWatchedAllTutorials) pay(ALL_CARDS_POINT, "튜토리얼 모두 완료");
  return { isWatchedAllTutorials };
};
