/** Ids of the seeded places around the default position, for everything in the seed that belongs to one. */
export const spotIds = {
  /** Gold level 6, owned by the rich customer, within reach. */
  golden: 30_001,
  /** Gold level 3, owned by a neighbour, within reach. */
  subwayExit: 30_002,
  /** 99.9 m north of the default position: just within reach. */
  stage: 30_003,
  /** 100.1 m south of it: just beyond. */
  schoolWall: 30_004,
  /** Within reach, and on the list of a city whose spots show a card after the check-in. */
  viewpoint: 1822,
  /** Asked for by the rich customer, not yet open. */
  requested: 30_005,
  extinctSoon: 30_006,
  /** Nobody has been there. */
  unvisited: 30_007,
  /** Gone: the rich customer owned the first and wrote at the second. */
  extinctOwned: 30_008,
  extinctVisited: 30_009,
} as const;

export const stationIds = { near: 30_101, suwon: 30_190 } as const;

/** Kickboards that stand free around the default position; a serial is the operator's letters and the id's last four digits. */
export const kickboardIds = {
  /** alpaca, 50 m away, offers 200 points. */
  near: 34_001,
  /** gbike, 199 m away: just within the reach of a dock-on. */
  withinReach: 34_002,
  /** xingxing, 201 m away. */
  beyondReach: 34_003,
  /** xingxing, nearly empty. */
  lowOnCharge: 34_004,
  /** gbike, ridden by somebody. */
  ridden: 34_005,
} as const;

/** A personal spot of the rich customer with the same id as a shared spot close by. */
export const personalSpotIds = { home: spotIds.golden, work: 30_201, gym: 30_202 } as const;

export const storeIds = {
  /** Pays points for a check-in; offers coupons for all, for bookmarkers, and one that is sold out. */
  cafe: 30_301,
  /** Gives a stamp. */
  bakery: 30_302,
  /** Promises 500 points and pays none. */
  florist: 30_303,
  /** Takes no check-ins. */
  snackBar: 30_304,
  bookshop: 30_305,
  inactivated: 30_306,
  closed: 30_307,
} as const;

export const couponIds = {
  everybody: 30_401,
  soldOut: 30_402,
  bookmarkers: 30_403,
  bakery: 30_404,
  bookshop: 30_405,
  closed: 30_406,
} as const;
