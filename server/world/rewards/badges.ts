import type { BadgeRow, BadgeTemplateRow, EarnedBadgeRow } from "@/api/badges";
import type { BadgeTemplate } from "@/constants/enums/account";

import { notFound, Refusal } from "../refusals";
import type { World } from "..";
import { type Customer, earnPoints } from "../customers";

type Progress = { count: number; isShown: boolean; isExchanged: boolean };

export type BadgeOrder = {
  customerId: number;
  badgeKeys: BadgeTemplate[];
  receiverName: string;
  deliveryAddress: string;
  phone: string;
};

/** The badges there are, how far each customer has come, and the goods ordered for them. */
export class Badges {
  readonly templates: BadgeTemplateRow[] = [];
  readonly orders: BadgeOrder[] = [];
  private readonly progress = new Map<string, Progress>();

  byKey(key: string | undefined): BadgeTemplateRow {
    const template = this.templates.find((candidate) => candidate.key === key);
    if (!template) throw notFound("없는 배지입니다");
    return template;
  }

  progressOf(customer: Customer, key: BadgeTemplate): Progress {
    const place = `${customer.id} ${key}`;
    const progress = this.progress.get(place) ?? { count: 0, isShown: false, isExchanged: false };
    this.progress.set(place, progress);
    return progress;
  }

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

/** Brings a customer nearer to a badge. */
export const advanceBadge = ({ rewards: { badges } }: World, customer: Customer, key: BadgeTemplate, steps = 1) => {
  const badge = badges.byKey(key);
  const wasEarned = badges.isEarned(customer, badge);
  badges.progressOf(customer, key).count += steps;
  if (!wasEarned && badges.isEarned(customer, badge)) customer.badgeCnt += 1;
};

/** Exchanges earned badges for goods, which costs points. */
export const orderBadgeGoods = (world: World, customer: Customer, order: Omit<BadgeOrder, "customerId">) => {
  const { badges } = world.rewards;
  const wanted = order.badgeKeys.map((key) => badges.byKey(key));
  if (!wanted.length || wanted.some((badge) => !badge.activated || !badges.isEarned(customer, badge))) {
    throw new Refusal(400, "교환할 수 없는 배지가 있어요.");
  }
  const again = wanted.find(
    (badge, index) => badges.progressOf(customer, badge.key).isExchanged || wanted.indexOf(badge) < index,
  );
  if (again) throw new Refusal(400, `‘${again.title}’ 배지는 굿즈로 한 번만 교환할 수 있어요.`);
  const price = wanted.reduce((sum, { point }) => sum + point, 0);
  if (price > customer.totalPoint) throw new Refusal(400, "포인트가 부족합니다");
  earnPoints(customer, { amount: -price, description: "배지 굿즈 교환", subDescription: "스페셜 배지" });
  for (const { key } of wanted) badges.progressOf(customer, key).isExchanged = true;
  badges.orders.push({ ...order, customerId: customer.id });
};
