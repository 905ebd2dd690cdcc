/*
 * Counts customers' progress towards badges and lets them exchange earned ones for goods, once for
 * each badge. Both methods work on the progress that is kept for a customer and a badge key.
 */
import type { BadgeTemplate } from "@/constants/enums/account";

import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import { Refusal } from "../../world/refusals";
import { earnPoints } from "../customers";

/** Brings a customer nearer to a badge. */
export const advanceBadge = ({ rewards: { badges } }: World, customer: Customer, key: BadgeTemplate, steps = 1) => {
  const badge = badges.byKey(key);
  // Asked before the count goes up, so that badgeCnt rises only with the step that earns the
  // badge, and not with later ones.
  const wasEarned = badges.isEarned(customer, badge);
  badges.progressOf(customer, key).count += steps;
  if (!wasEarned && badges.isEarned(customer, badge)) customer.badgeCnt += 1;
};

/** Exchanges earned badges for goods, which costs points. */
export const orderBadgeGoods = (world: World, customer: Customer, badgeKeys: BadgeTemplate[]) => {
  const { badges } = world.rewards;
  const wanted = badgeKeys.map((key) => badges.byKey(key));
  if (!wanted.length || wanted.some((badge) => !badge.activated || !badges.isEarned(customer, badge))) {
    throw new Refusal(400, "교환할 수 없는 배지가 있어요.");
  }
  // Also catches a badge named twice in one order: in a, b, a the last one is first found at 0,
  // before its own index 2.
  const again = wanted.find(
    (badge, index) => badges.progressOf(customer, badge.key).isExchanged || wanted.indexOf(badge) < index,
  );
  if (again) throw new Refusal(400, `‘${again.title}’ 배지는 굿즈로 한 번만 교환할 수 있어요.`);
  const price = wanted.reduce((sum, { point }) => sum + point, 0);
  if (price > customer.totalPoint) throw new Refusal(400, "포인트가 부족합니다");
  earnPoints(customer, { amount: -price, description: "배지 굿즈 교환", subDescription: "스페셜 배지" });
  for (const { key } of wanted) badges.progressOf(customer, key).isExchanged = true;
};
