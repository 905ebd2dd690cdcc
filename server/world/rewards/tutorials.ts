/*
 * Joins the shared tutorial cards with one customer's set of watched card ids. A watched card is a
 * success and offers no point any more; a customer without a set has watched nothing, so every
 * card still offers its point.
 */
import type { TutorialCardRow } from "@/api/tutorialCards";

import type { Customer } from "../customers";

type TutorialCard = Omit<TutorialCardRow, "isSuccess" | "isPointAvailable">;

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
