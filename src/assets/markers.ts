// Written by "npm run art": change the drawings in scripts/art, not this file.

import type { ImageRequireSource } from "react-native";

/**
 * Maps marker keys to bundled PNG pictures for React Native. Reading a key runs its getter, whose
 * require call returns the asset reference that an Image takes as its source. The object stays
 * private to the module: its keys are turned into the MarkerName type, and the same object is
 * exported as markers under a stricter value type. Nothing here decides which picture suits a
 * spot; callers pick the key.
 */
const pictures = {
  // The require sits inside the getter, so building the object loads no picture and the asset
  // module is evaluated on the first read. Later reads come from the module cache and give the
  // same value. The path has to remain a literal string, because Metro finds assets by scanning
  // the source; a path joined together at run time would not be bundled.
  get ADD_SPOT_PERSONAL_SPOT() {
    return require("./markers/add-spot-personal-spot.png");
  },
  get ADD_SPOT_SHARED_SPOT() {
    return require("./markers/add-spot-shared-spot.png");
  },
  get ALPACA_ACTIVE() {
    return require("./markers/alpaca-active.png");
  },
  // ALPACA, DEER, RAZU and XINGXING share the same eight endings: ACTIVE and INACTIVE, alone or
  // after GOLDEN_CHANCE, RX or RX_DOCK_ON. Code that swaps one of these prefixes for another can
  // rely on the key existing, so a new ending should be given to all four.
  get ALPACA_GOLDEN_CHANCE_ACTIVE() {
    return require("./markers/alpaca-golden-chance-active.png");
  },
  get ALPACA_GOLDEN_CHANCE_INACTIVE() {
    return require("./markers/alpaca-golden-chance-inactive.png");
  },
  get ALPACA_INACTIVE() {
    return require("./markers/alpaca-inactive.png");
  },
  get ALPACA_RX_ACTIVE() {
    return require("./markers/alpaca-rx-active.png");
  },
  get ALPACA_RX_DOCK_ON_ACTIVE() {
    return require("./markers/alpaca-rx-dock-on-active.png");
  },
  get ALPACA_RX_DOCK_ON_INACTIVE() {
    return require("./markers/alpaca-rx-dock-on-inactive.png");
  },
  get ALPACA_RX_INACTIVE() {
    return require("./markers/alpaca-rx-inactive.png");
  },
  // The key and the file name differ here: the file carries a no-space ending that the key lacks.
  // Paths therefore can't be worked out from keys; COMMUNITY_REVIEW would give
  // community-review.png, which is not the file used.
  get COMMUNITY_REVIEW() {
    return require("./markers/community-review-no-space.png");
  },
  get COMMUNITY_REVIEW_ACTIVE() {
    return require("./markers/community-review-active.png");
  },
  get COMMUNITY_REVIEW_INACTIVE() {
    return require("./markers/community-review-inactive.png");
  },
  // Same difference as COMMUNITY_REVIEW: the plain key points to the no-space file, while the
  // ACTIVE and INACTIVE keys match their file names.
  get COMMUNITY_STORY() {
    return require("./markers/community-story-no-space.png");
  },
  get COMMUNITY_STORY_ACTIVE() {
    return require("./markers/community-story-active.png");
  },
  get COMMUNITY_STORY_INACTIVE() {
    return require("./markers/community-story-inactive.png");
  },
  get DEER_ACTIVE() {
    return require("./markers/deer-active.png");
  },
  get DEER_GOLDEN_CHANCE_ACTIVE() {
    return require("./markers/deer-golden-chance-active.png");
  },
  get DEER_GOLDEN_CHANCE_INACTIVE() {
    return require("./markers/deer-golden-chance-inactive.png");
  },
  get DEER_INACTIVE() {
    return require("./markers/deer-inactive.png");
  },
  get DEER_RX_ACTIVE() {
    return require("./markers/deer-rx-active.png");
  },
  get DEER_RX_DOCK_ON_ACTIVE() {
    return require("./markers/deer-rx-dock-on-active.png");
  },
  get DEER_RX_DOCK_ON_INACTIVE() {
    return require("./markers/deer-rx-dock-on-inactive.png");
  },
  get DEER_RX_INACTIVE() {
    return require("./markers/deer-rx-inactive.png");
  },
  get DEVICE_CLUSTER() {
    return require("./markers/device-cluster.png");
  },
  // MAX comes first in this key, unlike SHARED_SPOT_MAX_CLUSTER and STORE_SPOT_MAX_CLUSTER, so
  // adding MAX_CLUSTER to the STATION_SPOT prefix does not lead to it.
  get MAX_STATION_SPOT_CLUSTER() {
    return require("./markers/max-station-spot-cluster.png");
  },
  // GOLD_POINT exists for check-in pictures alone. There is no PERSONAL_SPOT_GOLD_POINT_ACTIVE or
  // INACTIVE to fall back on when CHECKIN is left out.
  get PERSONAL_SPOT_GOLD_POINT_CHECKIN_ACTIVE() {
    return require("./markers/personal-spot-gold-point-checkin-active.png");
  },
  get PERSONAL_SPOT_GOLD_POINT_CHECKIN_INACTIVE() {
    return require("./markers/personal-spot-gold-point-checkin-inactive.png");
  },
  // The personal keys without GOLD cover three two-way choices: POINT or WITHOUT_POINT, CHECKIN or
  // not, ACTIVE or INACTIVE. That makes 2 x 2 x 2 = 8 keys, so a key put together from these parts
  // is present for each combination.
  get PERSONAL_SPOT_POINT_ACTIVE() {
    return require("./markers/personal-spot-point-active.png");
  },
  get PERSONAL_SPOT_POINT_CHECKIN_ACTIVE() {
    return require("./markers/personal-spot-point-checkin-active.png");
  },
  get PERSONAL_SPOT_POINT_CHECKIN_INACTIVE() {
    return require("./markers/personal-spot-point-checkin-inactive.png");
  },
  get PERSONAL_SPOT_POINT_INACTIVE() {
    return require("./markers/personal-spot-point-inactive.png");
  },
  get PERSONAL_SPOT_WITHOUT_POINT_ACTIVE() {
    return require("./markers/personal-spot-without-point-active.png");
  },
  get PERSONAL_SPOT_WITHOUT_POINT_CHECKIN_ACTIVE() {
    return require("./markers/personal-spot-without-point-checkin-active.png");
  },
  get PERSONAL_SPOT_WITHOUT_POINT_CHECKIN_INACTIVE() {
    return require("./markers/personal-spot-without-point-checkin-inactive.png");
  },
  get PERSONAL_SPOT_WITHOUT_POINT_INACTIVE() {
    return require("./markers/personal-spot-without-point-inactive.png");
  },
  get RAZU_ACTIVE() {
    return require("./markers/razu-active.png");
  },
  get RAZU_GOLDEN_CHANCE_ACTIVE() {
    return require("./markers/razu-golden-chance-active.png");
  },
  get RAZU_GOLDEN_CHANCE_INACTIVE() {
    return require("./markers/razu-golden-chance-inactive.png");
  },
  get RAZU_INACTIVE() {
    return require("./markers/razu-inactive.png");
  },
  // ACTIVATED and the last word are separate parts: the ending picks between the ACTIVE and
  // INACTIVE pictures of the ACTIVATED variant. RAZU_PLUS_ACTIVATED_INACTIVE is thus a valid
  // pairing, not a contradiction.
  get RAZU_PLUS_ACTIVATED_ACTIVE() {
    return require("./markers/razu-plus-activated-active.png");
  },
  get RAZU_PLUS_ACTIVATED_INACTIVE() {
    return require("./markers/razu-plus-activated-inactive.png");
  },
  get RAZU_PLUS_ACTIVE() {
    return require("./markers/razu-plus-active.png");
  },
  // The PLUS keys do not form a full grid: COUNTER comes with INACTIVE alone, and the plain
  // RAZU_PLUS key with ACTIVE alone. Swapping the ending is possible for ACTIVATED and RESERVED,
  // but not for these two.
  get RAZU_PLUS_COUNTER_INACTIVE() {
    return require("./markers/razu-plus-counter-inactive.png");
  },
  get RAZU_PLUS_RESERVED_ACTIVE() {
    return require("./markers/razu-plus-reserved-active.png");
  },
  get RAZU_PLUS_RESERVED_INACTIVE() {
    return require("./markers/razu-plus-reserved-inactive.png");
  },
  get RAZU_RX_ACTIVE() {
    return require("./markers/razu-rx-active.png");
  },
  get RAZU_RX_DOCK_ON_ACTIVE() {
    return require("./markers/razu-rx-dock-on-active.png");
  },
  get RAZU_RX_DOCK_ON_INACTIVE() {
    return require("./markers/razu-rx-dock-on-inactive.png");
  },
  get RAZU_RX_INACTIVE() {
    return require("./markers/razu-rx-inactive.png");
  },
  // Forms the pair with SHARED_SPOT_POINT_OWNER_ACTIVE. Callers must write the key exactly as
  // spelled here, since MarkerName is taken from it; it also sorts ahead of the other shared spot
  // keys.
  get SAHRED_SPOT_POINT_OWNER_INACTIVE() {
    return require("./markers/shared-spot-point-owner-inactive.png");
  },
  get SHARED_SPOT_CLUSTER() {
    return require("./markers/shared-spot-cluster.png");
  },
  // The number is just part of the key. No count is checked here, so the caller has to compare the
  // cluster size and choose among UNDER_10, UNDER_100, the plain CLUSTER and MAX_CLUSTER.
  get SHARED_SPOT_CLUSTER_UNDER_10() {
    return require("./markers/shared-spot-cluster-under-10.png");
  },
  get SHARED_SPOT_CLUSTER_UNDER_100() {
    return require("./markers/shared-spot-cluster-under-100.png");
  },
  get SHARED_SPOT_COMMING_SOON() {
    return require("./markers/shared-spot-comming-soon.png");
  },
  get SHARED_SPOT_MAX_CLUSTER() {
    return require("./markers/shared-spot-max-cluster.png");
  },
  get SHARED_SPOT_POINT_ACTIVE() {
    return require("./markers/shared-spot-point-active.png");
  },
  get SHARED_SPOT_POINT_CHECKIN_ACTIVE() {
    return require("./markers/shared-spot-point-checkin-active.png");
  },
  get SHARED_SPOT_POINT_CHECKIN_INACTIVE() {
    return require("./markers/shared-spot-point-checkin-inactive.png");
  },
  get SHARED_SPOT_POINT_INACTIVE() {
    return require("./markers/shared-spot-point-inactive.png");
  },
  get SHARED_SPOT_POINT_OWNER_ACTIVE() {
    return require("./markers/shared-spot-point-owner-active.png");
  },
  get SHARED_SPOT_POINT_OWNER_CHECKIN_ACTIVE() {
    return require("./markers/shared-spot-point-owner-checkin-active.png");
  },
  get SHARED_SPOT_POINT_OWNER_CHECKIN_INACTIVE() {
    return require("./markers/shared-spot-point-owner-checkin-inactive.png");
  },
  get SHARED_SPOT_WITHOUT_POINT_ACTIVE() {
    return require("./markers/shared-spot-without-point-active.png");
  },
  get SHARED_SPOT_WITHOUT_POINT_CHECKIN_ACTIVE() {
    return require("./markers/shared-spot-without-point-checkin-active.png");
  },
  get SHARED_SPOT_WITHOUT_POINT_CHECKIN_INACTIVE() {
    return require("./markers/shared-spot-without-point-checkin-inactive.png");
  },
  get SHARED_SPOT_WITHOUT_POINT_INACTIVE() {
    return require("./markers/shared-spot-without-point-inactive.png");
  },
  get SHARED_SPOT_WITHOUT_POINT_OWNER_ACTIVE() {
    return require("./markers/shared-spot-without-point-owner-active.png");
  },
  get SHARED_SPOT_WITHOUT_POINT_OWNER_CHECKIN_ACTIVE() {
    return require("./markers/shared-spot-without-point-owner-checkin-active.png");
  },
  get SHARED_SPOT_WITHOUT_POINT_OWNER_CHECKIN_INACTIVE() {
    return require("./markers/shared-spot-without-point-owner-checkin-inactive.png");
  },
  get SHARED_SPOT_WITHOUT_POINT_OWNER_INACTIVE() {
    return require("./markers/shared-spot-without-point-owner-inactive.png");
  },
  get STATION_SPOT_ACTIVE() {
    return require("./markers/station-spot-active.png");
  },
  get STATION_SPOT_BASIC() {
    return require("./markers/station-spot-basic.png");
  },
  get STATION_SPOT_CLUSTER() {
    return require("./markers/station-spot-cluster.png");
  },
  // Station clusters have no UNDER_100 key, unlike shared and store clusters, so size selection
  // written for those cannot be reused here unchanged.
  get STATION_SPOT_CLUSTER_UNDER_10() {
    return require("./markers/station-spot-cluster-under-10.png");
  },
  get STATION_SPOT_COUNTER_ACTIVE() {
    return require("./markers/station-spot-counter-active.png");
  },
  get STATION_SPOT_COUNTER_INACTIVE() {
    return require("./markers/station-spot-counter-inactive.png");
  },
  get STATION_SPOT_DISABLED_ACTIVE() {
    return require("./markers/station-spot-disabled-active.png");
  },
  get STATION_SPOT_DISABLED_INACTIVE() {
    return require("./markers/station-spot-disabled-inactive.png");
  },
  get STATION_SPOT_EMPTY_COUNT_ACTIVE() {
    return require("./markers/station-spot-empty-count-active.png");
  },
  get STATION_SPOT_EMPTY_COUNT_INACTIVE() {
    return require("./markers/station-spot-empty-count-inactive.png");
  },
  get STATION_SPOT_INACTIVE() {
    return require("./markers/station-spot-inactive.png");
  },
  get STORE_SPOT_ACTIVE() {
    return require("./markers/store-spot-active.png");
  },
  // BASIC store keys have an ACTIVE and INACTIVE pair with and without COUPON, plus four cluster
  // pictures. The RECEIVABLE, RECEIVED and STAMP_RECEIVED variants exist without BASIC alone.
  get STORE_SPOT_BASIC_ACTIVE() {
    return require("./markers/store-spot-basic-active.png");
  },
  get STORE_SPOT_BASIC_CLUSTER() {
    return require("./markers/store-spot-basic-cluster.png");
  },
  get STORE_SPOT_BASIC_CLUSTER_UNDER_10() {
    return require("./markers/store-spot-basic-cluster-under-10.png");
  },
  get STORE_SPOT_BASIC_CLUSTER_UNDER_100() {
    return require("./markers/store-spot-basic-cluster-under-100.png");
  },
  get STORE_SPOT_BASIC_COUPON_ACTIVE() {
    return require("./markers/store-spot-basic-coupon-active.png");
  },
  get STORE_SPOT_BASIC_COUPON_INACTIVE() {
    return require("./markers/store-spot-basic-coupon-inactive.png");
  },
  get STORE_SPOT_BASIC_INACTIVE() {
    return require("./markers/store-spot-basic-inactive.png");
  },
  get STORE_SPOT_BASIC_MAX_CLUSTER() {
    return require("./markers/store-spot-basic-max-cluster.png");
  },
  get STORE_SPOT_CLUSTER() {
    return require("./markers/store-spot-cluster.png");
  },
  get STORE_SPOT_CLUSTER_UNDER_10() {
    return require("./markers/store-spot-cluster-under-10.png");
  },
  get STORE_SPOT_CLUSTER_UNDER_100() {
    return require("./markers/store-spot-cluster-under-100.png");
  },
  get STORE_SPOT_COUPON_ACTIVE() {
    return require("./markers/store-spot-coupon-active.png");
  },
  get STORE_SPOT_COUPON_INACTIVE() {
    return require("./markers/store-spot-coupon-inactive.png");
  },
  // COUPON combines with each of RECEIVABLE, RECEIVED and STAMP_RECEIVED, and the same three exist
  // without it. Counting the plain state, that is 4 states x 2 for COUPON x 2 for the ending = 16
  // keys. COUPON comes before the state: STORE_SPOT_COUPON_RECEIVED_ACTIVE, not
  // STORE_SPOT_RECEIVED_COUPON_ACTIVE.
  get STORE_SPOT_COUPON_RECEIVABLE_ACTIVE() {
    return require("./markers/store-spot-coupon-receivable-active.png");
  },
  get STORE_SPOT_COUPON_RECEIVABLE_INACTIVE() {
    return require("./markers/store-spot-coupon-receivable-inactive.png");
  },
  get STORE_SPOT_COUPON_RECEIVED_ACTIVE() {
    return require("./markers/store-spot-coupon-received-active.png");
  },
  get STORE_SPOT_COUPON_RECEIVED_INACTIVE() {
    return require("./markers/store-spot-coupon-received-inactive.png");
  },
  get STORE_SPOT_COUPON_STAMP_RECEIVED_ACTIVE() {
    return require("./markers/store-spot-coupon-stamp-received-active.png");
  },
  get STORE_SPOT_COUPON_STAMP_RECEIVED_INACTIVE() {
    return require("./markers/store-spot-coupon-stamp-received-inactive.png");
  },
  get STORE_SPOT_INACTIVE() {
    return require("./markers/store-spot-inactive.png");
  },
  get STORE_SPOT_MAX_CLUSTER() {
    return require("./markers/store-spot-max-cluster.png");
  },
  get STORE_SPOT_RECEIVABLE_ACTIVE() {
    return require("./markers/store-spot-receivable-active.png");
  },
  get STORE_SPOT_RECEIVABLE_INACTIVE() {
    return require("./markers/store-spot-receivable-inactive.png");
  },
  get STORE_SPOT_RECEIVED_ACTIVE() {
    return require("./markers/store-spot-received-active.png");
  },
  get STORE_SPOT_RECEIVED_INACTIVE() {
    return require("./markers/store-spot-received-inactive.png");
  },
  get STORE_SPOT_STAMP_RECEIVED_ACTIVE() {
    return require("./markers/store-spot-stamp-received-active.png");
  },
  get STORE_SPOT_STAMP_RECEIVED_INACTIVE() {
    return require("./markers/store-spot-stamp-received-inactive.png");
  },
  get XINGXING_ACTIVE() {
    return require("./markers/xingxing-active.png");
  },
  get XINGXING_GOLDEN_CHANCE_ACTIVE() {
    return require("./markers/xingxing-golden-chance-active.png");
  },
  get XINGXING_GOLDEN_CHANCE_INACTIVE() {
    return require("./markers/xingxing-golden-chance-inactive.png");
  },
  get XINGXING_INACTIVE() {
    return require("./markers/xingxing-inactive.png");
  },
  get XINGXING_RX_ACTIVE() {
    return require("./markers/xingxing-rx-active.png");
  },
  get XINGXING_RX_DOCK_ON_ACTIVE() {
    return require("./markers/xingxing-rx-dock-on-active.png");
  },
  get XINGXING_RX_DOCK_ON_INACTIVE() {
    return require("./markers/xingxing-rx-dock-on-inactive.png");
  },
  get XINGXING_RX_INACTIVE() {
    return require("./markers/xingxing-rx-inactive.png");
  },
};

/**
 * Derived from the getters, so adding or removing one changes the union by itself, and uses of a
 * removed key stop compiling. The check exists at compile time; a string arriving at run time must
 * be tested before it is treated as a MarkerName.
 */
export type MarkerName = keyof typeof pictures;

/**
 * The annotation fixes the value type as ImageRequireSource, whatever type require is declared to
 * return. This is the same object as pictures, so the getters stay lazy. Spreading it or calling
 * Object.values would run them all and load every marker at once, whereas Object.keys runs none.
 */
export const markers: Record<MarkerName, ImageRequireSource> = pictures;
