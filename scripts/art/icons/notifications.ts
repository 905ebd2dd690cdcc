/*
 * Draws the inbox signs, nearly all through two small wrappers: one shows a tile as it is, the
 * other shrinks it and adds a bell. Tiles needed in both forms are built once as constants, so the
 * pair cannot drift apart. The roulette wheel comes ready made from rewards.ts, which must not
 * import from here in turn, or the wheel could be read before it exists.
 */
import {
  type Art,
  bell,
  checkBadge,
  crown,
  flag,
  grapes,
  heart,
  ink,
  mascot,
  type Pictures,
  place,
  placeTile,
  puzzlePiece,
  scooterSign,
  sparkle,
  symbolBadge,
  tile,
  coupon,
} from "../kit";
import { glyph, square, symbolTile } from "./draw";
import { rouletteWheel } from "./rewards";

// The inbox draws these at 24 points: one bold sign on a round tile. News about a thing carries a
// bell on the tile's shoulder.

const kind = (art: Art) => square(24, art);
/**
 * The art shrinks to 92 and the badge covers 50 to 100 both ways, so it fills the lower right
 * corner. It comes second to lie over the tile.
 */
const news = (art: Art) => square(24, place(art, 0, 0, 92) + place(symbolBadge("bell", ink.black), 50, 50, 50));
/**
 * Things that would crowd the round tile at 0.68 pass a smaller share, down to 0.6 for the heart.
 */
const on = (color: string, thing: Art, share = 0.68) => tile(color, thing, share);

const couponTile = on(ink.redPale, coupon());
/**
 * The sparkle starts at -2, -4, outside the scooter's box; at a share of 0.62 the tile still has
 * room around it.
 */
const goldenTile = on(ink.yellow, scooterSign(ink.black) + place(sparkle(ink.white), -2, -4, 46), 0.62);
const grapeTile = on(ink.purplePale, grapes());
/**
 * Shared by three entries: plain, with a check and with a bell.
 */
const talkTile = symbolTile("bubbleDots", ink.purple);

/**
 * Entries that carry another badge than the bell repeat the same layout by hand: art at 92, badge
 * at 50, 50 with size 50. Change these numbers together with those in news.
 */
export const notifications: Pictures = {
  NOTIFICATION: square(28, place(bell(), 8, 8, 84)),
  NOTIFICATION_BELL_GRAY: glyph("bell", ink.grey8, 28),
  NOTIFICATION_COMMUNITY_REPORT: kind(symbolTile("warning", ink.redDeep)),
  NOTIFICATION_GRAPE: kind(grapeTile),
  NOTIFICATION_GRAPE_NOTI: news(grapeTile),
  NOTIFICATION_LIKE: kind(on(ink.redPale, heart(), 0.6)),
  NOTIFICATION_SPOT: kind(placeTile("shared")),
  NOTIFICATION_SPOT_REGISTRATION: kind(
    place(placeTile("shared"), 0, 0, 92) + place(symbolBadge("plus", ink.black), 50, 50, 50),
  ),
  NOTI_CHANGE_OWNER: kind(
    place(on(ink.yellowPale, crown()), 0, 0, 92) + place(symbolBadge("refresh", ink.purple), 50, 50, 50),
  ),
  NOTI_COMMENT: kind(talkTile),
  NOTI_COMMUNITY_CHECK: kind(place(talkTile, 0, 0, 92) + place(checkBadge(), 50, 50, 50)),
  NOTI_COMMUNITY_NOTI: news(talkTile),
  NOTI_COUPON: kind(couponTile),
  NOTI_COUPON_NOTI: news(couponTile),
  NOTI_DEAD_SPOT: kind(
    place(placeTile("shared", true), 0, 0, 92) + place(symbolBadge("close", ink.redDeep), 50, 50, 50),
  ),
  NOTI_DELIVERY: kind(symbolTile("parcel", ink.blueDeep)),
  NOTI_DEVICE: kind(on(ink.limePale, scooterSign(ink.purple), 0.62)),
  NOTI_FLAG: kind(on(ink.limePale, flag(), 0.66)),
  NOTI_GOLDEN_CHANCE: kind(goldenTile),
  NOTI_GOLDEN_CHANCE_NOTI: news(goldenTile),
  NOTI_ORVESTA: kind(tile(ink.purplePale, mascot({ arms: "none", legs: "none" }), 0.82)),
  NOTI_OWNER: kind(on(ink.yellowPale, crown())),
  NOTI_PUZZLE: kind(on(ink.bluePale, puzzlePiece(ink.blueDeep), 0.62)),
  NOTI_ROULETTE: kind(rouletteWheel),
  NOTI_SETTING: kind(symbolTile("settings", ink.grey7)),
  NOTI_SPOT_NOTI: news(placeTile("shared")),
  NOTI_STAMP: kind(symbolTile("stamp", "#00B84A")),
  NOTI_STORE: kind(placeTile("store")),
};
