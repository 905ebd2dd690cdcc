/*
 * Keeps each customer's count towards each badge, and derives from it the rows of a badge list and
 * of the alerts for new badges. Both lists walk `templates` in its order and fetch the counts
 * through `progressOf`. The methods here change neither a count nor a flag once its record exists.
 */
import type { BadgeRow, BadgeTemplateRow, EarnedBadgeRow } from "@/api/badges";
import type { BadgeTemplate } from "@/constants/enums/account";

import type { Customer } from "../customers";
import { notFound } from "../refusals";

type Progress = { count: number; isShown: boolean; isExchanged: boolean };

/** The badges there are, and how far each customer has come. */
export class Badges {
  readonly templates: BadgeTemplateRow[] = [];
  private readonly progress = new Map<string, Progress>();

  byKey(key: string | undefined): BadgeTemplateRow {
    const template = this.templates.find((candidate) => candidate.key === key);
    if (!template) throw notFound("없는 배지입니다");
    return template;
  }

  /**
   * The first request stores a zeroed record, and later ones return that same object, so changing
   * its fields is enough to keep the change.
   */
  progressOf(customer: Customer, key: BadgeTemplate): Progress {
    // The space keeps pairs apart: customer 1 with key "23" and customer 12 with key "3" would
    // otherwise share "123".
    const place = `${customer.id} ${key}`;
    const progress = this.progress.get(place) ?? { count: 0, isShown: false, isExchanged: false };
    this.progress.set(place, progress);
    return progress;
  }

  /**
   * With a threshold of 10, a count of 9 fails and 10 passes; an exchange doesn't undo it.
   */
  isEarned(customer: Customer, { key, exchangeAvailableCount }: BadgeTemplateRow): boolean {
    return this.progressOf(customer, key).count >= exchangeAvailableCount;
  }

  rowsOf(customer: Customer): BadgeRow[] {
    return this.templates.map((template) => {
      const { count, isExchanged } = this.progressOf(customer, template.key);
      return { ...template, count, isSuccess: this.isEarned(customer, template), exchanged: isExchanged };
    });
  }

  /** What the customer has earned and not yet been told. */
  unshownOf(customer: Customer): EarnedBadgeRow[] {
    // Reading doesn't set `isShown`, so the same badges come back until it is set.
    return this.templates
      .filter((badge) => this.isEarned(customer, badge) && !this.progressOf(customer, badge.key).isShown)
      .map(({ key, title, afterDescription, afterSubDescription }) => ({
        key,
        alertTitle: `${title} 배지 획득!`,
        alertDescription: afterDescription,
        alertSubDescription: afterSubDescription,
      }));
  }
}
