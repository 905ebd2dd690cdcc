/*
 * Puts the rewards into a fresh world in two steps. Both seeds get the offers and the badge for
 * joining; banners and one customer's progress are added only when the seed isn't "quiet". The
 * customers must be in the world already, because badges are given by going through them. The
 * offers must come first, because the later steps take up puzzles, cards and badges by position or
 * key.
 */
import { advanceBadge } from "../../rules/rewards/badges";
import { giveReward } from "../../rules/rewards/held";
import { attendedUntilYesterday } from "../../rules/rewards/puzzles";
import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import { designed } from "../designed";
import { people } from "../people";
import type { Seeder } from "../seeder";
import { badgeTemplates } from "./badges";
import { seedBanners } from "./banners";
import { seedCampaigns } from "./campaigns";
import { seedCouponBox } from "./coupons";
import { pointPictures } from "./pointPictures";
import { puzzles } from "./puzzles";
import { tutorialCards } from "./tutorialCards";

/** What the service offers to everybody. */
const seedOffers = (world: World) => {
  const { badges, puzzles: known, tutorials } = world.rewards;
  badges.templates.push(...badgeTemplates);
  // The drawings are taken off the template before the rest is copied, so the stored puzzle holds
  // what designed returns for each piece and not the drawing itself. Only the cut-out is passed
  // its frame.
  for (const { pictures, ...puzzle } of puzzles) {
    known.all.push({
      ...puzzle,
      pieces: pictures.map(({ onBoard, cutOut, frame }) => ({
        onBoard: designed(world, onBoard),
        cutOut: designed(world, cutOut, frame),
      })),
    });
  }
  // Ids count from 1 in the order of the cards. The rich customer is marked as having watched ids
  // 1 and 2, so another order would change which cards those are.
  tutorialCards.forEach(({ icon, ...card }, index) =>
    tutorials.cards.push({ ...card, id: index + 1, tutorialCardIconMedia: designed(world, icon) }),
  );
  seedCampaigns(world);
  world.rewards.pointPicture = designed(world, pointPictures.coin);
  known.pointPicture = designed(world, pointPictures.puzzle);
};

/** Everybody has the badge for joining, and was told of it then. */
const seedWelcomeBadges = (world: World) => {
  for (const customer of world.customers.all) {
    advanceBadge(world, customer, "sign-up");
    // Set after the badge is advanced, so that no customer is left with a new badge still marked
    // as not shown.
    world.rewards.badges.progressOf(customer, "sign-up").isShown = true;
  }
};

/** A week of attendance that today's piece completes, badges in every state, coupons, and chances to play. */
const seedRich = (world: World, customer: Customer) => {
  const { badges, puzzles: known, tutorials } = world.rewards;
  // Takes the first puzzle that seedOffers pushed, so the order of the puzzle list decides which
  // one is nearly complete.
  attendedUntilYesterday(world, customer, known.all[0], 6);
  tutorials.watched.set(customer.id, new Set([1, 2]));
  seedCouponBox(world, customer);
  giveReward(world, customer, { type: "SINGLE", prize: 500 });
  giveReward(world, customer, { type: "GOLDEN", prize: 3000 });

  advanceBadge(world, customer, "kick-scooter-cleanup-king", 5);
  advanceBadge(world, customer, "row-charge-parking", 3);
  // The cleanup badge, advanced above, is not in this list, so its isShown stays as advanceBadge
  // left it. The `as const` keeps the names as exact badge keys for progressOf.
  for (const key of ["regular-spot", "spot-explorer", "row-charge-parking"] as const) {
    badges.progressOf(customer, key).isShown = true;
  }
  badges.progressOf(customer, "regular-spot").isExchanged = true;
};

export const seedRewards: Seeder = (world, seed) => {
  seedOffers(world);
  seedWelcomeBadges(world);
  if (seed === "quiet") return;
  seedBanners(world);
  // The lookup is asserted to succeed, so the customer with this id has to be seeded before the
  // rewards are.
  seedRich(world, world.customers.byId(people.rich)!);
};
