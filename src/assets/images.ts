// Written by "npm run art": change the drawings in scripts/art, not this file.

import type { ImageRequireSource } from "react-native";

/**
 * Each entry is a getter, so its require runs when that key is read and not when this module
 * loads; importing the table registers no picture by itself. Metro caches modules, so later reads
 * of a key return the same asset number. The object has no annotation, which lets TypeScript infer
 * the exact set of keys for ImageName below. Keep it that way: typing it here as a plain
 * string-keyed record would widen ImageName and misspelled names would compile.
 */
const pictures = {
  // The path has to be a plain string literal in every getter, because Metro finds assets by
  // reading require calls at bundle time, without running them. That is why the table is written
  // out in full and not built in a loop from the key names. It also means that a PNG missing from
  // disk breaks the bundle even if no screen ever reads its key, while the TypeScript compiler,
  // which does not look at the path, reports nothing.
  get ADDITIONAL_POINT_GUIDE_BOTTOM_BACKGROUND() {
    return require("./images/additional-point-guide-bottom-background.png");
  },
  // Numbered sets such as this one are separate keys with no array or length behind them, so the
  // caller has to know where a set ends. Here the numbers run from 1 to 5: a key computed at run
  // time with 6 matches no getter and gives undefined instead of throwing. Adding a sixth picture
  // therefore does not reach a caller that stops at 5.
  get APP_GUIDE_CHECKIN1() {
    return require("./images/app-guide-checkin1.png");
  },
  get APP_GUIDE_CHECKIN2() {
    return require("./images/app-guide-checkin2.png");
  },
  get APP_GUIDE_CHECKIN3() {
    return require("./images/app-guide-checkin3.png");
  },
  get APP_GUIDE_CHECKIN4() {
    return require("./images/app-guide-checkin4.png");
  },
  get APP_GUIDE_CHECKIN5() {
    return require("./images/app-guide-checkin5.png");
  },
  get APP_GUIDE_DOCK_OFF1() {
    return require("./images/app-guide-dock-off1.png");
  },
  get APP_GUIDE_DOCK_OFF2() {
    return require("./images/app-guide-dock-off2.png");
  },
  get APP_GUIDE_DOCK_OFF3() {
    return require("./images/app-guide-dock-off3.png");
  },
  get APP_GUIDE_FARM_SUGGESTION1() {
    return require("./images/app-guide-farm-suggestion1.png");
  },
  get APP_GUIDE_FARM_SUGGESTION2() {
    return require("./images/app-guide-farm-suggestion2.png");
  },
  get APP_GUIDE_FARM_SUGGESTION3() {
    return require("./images/app-guide-farm-suggestion3.png");
  },
  get APP_GUIDE_FARM_SUGGESTION4() {
    return require("./images/app-guide-farm-suggestion4.png");
  },
  // The APP_GUIDE sets have different lengths, so one shared upper bound does not fit them: this
  // one has 7 pictures, KICK_HARVEST has 9, KICK_PLANT and DOCK_OFF have 3, and FARM_SUGGESTION
  // and RENTAL have 4.
  get APP_GUIDE_GRAPE_LIFETIME1() {
    return require("./images/app-guide-grape-lifetime1.png");
  },
  get APP_GUIDE_GRAPE_LIFETIME2() {
    return require("./images/app-guide-grape-lifetime2.png");
  },
  get APP_GUIDE_GRAPE_LIFETIME3() {
    return require("./images/app-guide-grape-lifetime3.png");
  },
  get APP_GUIDE_GRAPE_LIFETIME4() {
    return require("./images/app-guide-grape-lifetime4.png");
  },
  get APP_GUIDE_GRAPE_LIFETIME5() {
    return require("./images/app-guide-grape-lifetime5.png");
  },
  get APP_GUIDE_GRAPE_LIFETIME6() {
    return require("./images/app-guide-grape-lifetime6.png");
  },
  get APP_GUIDE_GRAPE_LIFETIME7() {
    return require("./images/app-guide-grape-lifetime7.png");
  },
  get APP_GUIDE_KICK_HARVEST1() {
    return require("./images/app-guide-kick-harvest1.png");
  },
  get APP_GUIDE_KICK_HARVEST2() {
    return require("./images/app-guide-kick-harvest2.png");
  },
  get APP_GUIDE_KICK_HARVEST3() {
    return require("./images/app-guide-kick-harvest3.png");
  },
  get APP_GUIDE_KICK_HARVEST4() {
    return require("./images/app-guide-kick-harvest4.png");
  },
  get APP_GUIDE_KICK_HARVEST5() {
    return require("./images/app-guide-kick-harvest5.png");
  },
  get APP_GUIDE_KICK_HARVEST6() {
    return require("./images/app-guide-kick-harvest6.png");
  },
  get APP_GUIDE_KICK_HARVEST7() {
    return require("./images/app-guide-kick-harvest7.png");
  },
  get APP_GUIDE_KICK_HARVEST8() {
    return require("./images/app-guide-kick-harvest8.png");
  },
  get APP_GUIDE_KICK_HARVEST9() {
    return require("./images/app-guide-kick-harvest9.png");
  },
  get APP_GUIDE_KICK_PLANT1() {
    return require("./images/app-guide-kick-plant1.png");
  },
  get APP_GUIDE_KICK_PLANT2() {
    return require("./images/app-guide-kick-plant2.png");
  },
  get APP_GUIDE_KICK_PLANT3() {
    return require("./images/app-guide-kick-plant3.png");
  },
  get APP_GUIDE_RENTAL1() {
    return require("./images/app-guide-rental1.png");
  },
  get APP_GUIDE_RENTAL2() {
    return require("./images/app-guide-rental2.png");
  },
  get APP_GUIDE_RENTAL3() {
    return require("./images/app-guide-rental3.png");
  },
  get APP_GUIDE_RENTAL4() {
    return require("./images/app-guide-rental4.png");
  },
  // This plain APP_GUIDE run covers 15 to 21 only, so code that counts through it must start at
  // 15; APP_GUIDE1 is not a key. It stands after APP_GUIDE_RENTAL4 because entries are sorted by
  // file name with a hyphen ahead of a digit: "app-guide-rental4" comes before "app-guide15". The
  // order affects only enumeration, since lookups go by key.
  get APP_GUIDE15() {
    return require("./images/app-guide15.png");
  },
  get APP_GUIDE16() {
    return require("./images/app-guide16.png");
  },
  get APP_GUIDE17() {
    return require("./images/app-guide17.png");
  },
  get APP_GUIDE18() {
    return require("./images/app-guide18.png");
  },
  get APP_GUIDE19() {
    return require("./images/app-guide19.png");
  },
  get APP_GUIDE20() {
    return require("./images/app-guide20.png");
  },
  get APP_GUIDE21() {
    return require("./images/app-guide21.png");
  },
  get APP_TECH() {
    return require("./images/app-tech.png");
  },
  get APPLE_BANANA_STRAWBERRY_SQUARE() {
    return require("./images/apple-banana-strawberry-square.png");
  },
  // Badges come in ACTIVE and INACTIVE pairs held as two unrelated entries. Nothing in the table
  // links them or picks one, so the caller chooses the suffix from its own state. A new badge
  // needs both files, or code that builds the key from the badge name and a state gets undefined
  // for the absent half.
  get BADGE_BAD_FARMER_ACTIVE() {
    return require("./images/badge-bad-farmer-active.png");
  },
  get BADGE_BAD_FARMER_INACTIVE() {
    return require("./images/badge-bad-farmer-inactive.png");
  },
  // This is the one BADGE key without an ACTIVE or INACTIVE suffix, so code that lists badges by
  // the BADGE_ prefix has to leave it out before pairing up the rest.
  get BADGE_EXCHANGE_BACKGROUND() {
    return require("./images/badge-exchange-background.png");
  },
  get BADGE_EXPERT_DETECTIVE_ACTIVE() {
    return require("./images/badge-expert-detective-active.png");
  },
  get BADGE_EXPERT_DETECTIVE_INACTIVE() {
    return require("./images/badge-expert-detective-inactive.png");
  },
  get BADGE_EXPLORER_ACTIVE() {
    return require("./images/badge-explorer-active.png");
  },
  get BADGE_EXPLORER_INACTIVE() {
    return require("./images/badge-explorer-inactive.png");
  },
  get BADGE_GOOD_FARMER_ACTIVE() {
    return require("./images/badge-good-farmer-active.png");
  },
  get BADGE_GOOD_FARMER_INACTIVE() {
    return require("./images/badge-good-farmer-inactive.png");
  },
  get BADGE_KICK_SCOOTER_CLEANUP_KING_ACTIVE() {
    return require("./images/badge-kick-scooter-cleanup-king-active.png");
  },
  get BADGE_KICK_SCOOTER_CLEANUP_KING_INACTIVE() {
    return require("./images/badge-kick-scooter-cleanup-king-inactive.png");
  },
  get BADGE_MOUNT_ACTIVE() {
    return require("./images/badge-mount-active.png");
  },
  get BADGE_MOUNT_INACTIVE() {
    return require("./images/badge-mount-inactive.png");
  },
  // The spelling REGULER is the same in the key and in the file name, and callers have to use it
  // exactly. Changing it means changing the key, the PNG name and each use together.
  get BADGE_REGULER_ACTIVE() {
    return require("./images/badge-reguler-active.png");
  },
  get BADGE_REGULER_INACTIVE() {
    return require("./images/badge-reguler-inactive.png");
  },
  get BADGE_SHARE_ACTIVE() {
    return require("./images/badge-share-active.png");
  },
  get BADGE_SHARE_INACTIVE() {
    return require("./images/badge-share-inactive.png");
  },
  get BADGE_SWEET_MANIA_ACTIVE() {
    return require("./images/badge-sweet-mania-active.png");
  },
  get BADGE_SWEET_MANIA_INACTIVE() {
    return require("./images/badge-sweet-mania-inactive.png");
  },
  get BADGE_UNMOUNT_ACTIVE() {
    return require("./images/badge-unmount-active.png");
  },
  get BADGE_UNMOUNT_INACTIVE() {
    return require("./images/badge-unmount-inactive.png");
  },
  get BADGE_WELCOME_ACTIVE() {
    return require("./images/badge-welcome-active.png");
  },
  get BADGE_WELCOME_INACTIVE() {
    return require("./images/badge-welcome-inactive.png");
  },
  get CAMPAIGN_BANNER_ETC() {
    return require("./images/campaign-banner-etc.png");
  },
  get CAMPAIGN_BANNER_PLACE() {
    return require("./images/campaign-banner-place.png");
  },
  get CAMPAIGN_BANNER_QUIZ() {
    return require("./images/campaign-banner-quiz.png");
  },
  get CHARACTER_APPLE() {
    return require("./images/character-apple.png");
  },
  get CHARACTER_BULB() {
    return require("./images/character-bulb.png");
  },
  get CHARACTER_BUMP_RISK() {
    return require("./images/character-bump-risk.png");
  },
  get CHARACTER_CARROT() {
    return require("./images/character-carrot.png");
  },
  get CHARACTER_COIN_WALKING() {
    return require("./images/character-coin-walking.png");
  },
  get CHARACTER_COUPON() {
    return require("./images/character-coupon.png");
  },
  // The "x" of the file name becomes an underscore in this key: "52x52" is read as 52_52.
  // CHARACTER_HEART_52_52 and the TUTORIAL keys ending in 586_460 follow the same form, but
  // EMPTY_64X64 keeps its X, so a key for a sized picture should be looked up here and not worked
  // out from the file name.
  get CHARACTER_COUPON_52_52() {
    return require("./images/character-coupon-52x52.png");
  },
  get CHARACTER_DEVICE_CHECK() {
    return require("./images/character-device-check.png");
  },
  get CHARACTER_DOCK_ON() {
    return require("./images/character-dock-on.png");
  },
  get CHARACTER_DOCK_ON_CRY() {
    return require("./images/character-dock-on-cry.png");
  },
  get CHARACTER_DOCK_ON_DEVICE() {
    return require("./images/character-dock-on-device.png");
  },
  get CHARACTER_DOCK_ON_HELMET_CRY() {
    return require("./images/character-dock-on-helmet-cry.png");
  },
  get CHARACTER_DOCK_ON_HELMET_HAPPY() {
    return require("./images/character-dock-on-helmet-happy.png");
  },
  get CHARACTER_DOCK_ON_PLUS() {
    return require("./images/character-dock-on-plus.png");
  },
  get CHARACTER_DOCK_ON_UNLOCK() {
    return require("./images/character-dock-on-unlock.png");
  },
  get CHARACTER_DOCK_OUT() {
    return require("./images/character-dock-out.png");
  },
  // The file name has a hyphen just before ".png" that leaves no trace in the key. Turning
  // CHARACTER_DRUNK into a path by lowercasing it and swapping underscores for hyphens would give
  // "character-drunk.png", which is not the path required here.
  get CHARACTER_DRUNK() {
    return require("./images/character-drunk-.png");
  },
  // The NEW pictures sit beside the ones without the suffix and do not replace them: DRUNK, HELMET
  // and TWINS each have both keys, pointing to different files. Redrawing one leaves screens that
  // use the other unchanged.
  get CHARACTER_DRUNK_NEW() {
    return require("./images/character-drunk-new.png");
  },
  get CHARACTER_GLASSES() {
    return require("./images/character-glasses.png");
  },
  get CHARACTER_GO_AROUND_TOWN() {
    return require("./images/character-go-around-town.png");
  },
  get CHARACTER_GRAPE() {
    return require("./images/character-grape.png");
  },
  get CHARACTER_GUARD() {
    return require("./images/character-guard.png");
  },
  // Unlike CHARACTER_COUPON, which exists with and without a size, the heart has only this sized
  // key; there is no plain CHARACTER_HEART to fall back on.
  get CHARACTER_HEART_52_52() {
    return require("./images/character-heart-52x52.png");
  },
  get CHARACTER_HEART_FLOWER() {
    return require("./images/character-heart-flower.png");
  },
  get CHARACTER_HELMET() {
    return require("./images/character-helmet.png");
  },
  get CHARACTER_HELMET_HAPPY() {
    return require("./images/character-helmet-happy.png");
  },
  get CHARACTER_HELMET_NEW() {
    return require("./images/character-helmet-new.png");
  },
  get CHARACTER_HELMET_SAD() {
    return require("./images/character-helmet-sad.png");
  },
  get CHARACTER_HELMET_SMILE() {
    return require("./images/character-helmet-smile.png");
  },
  get CHARACTER_HOME_CHECK_IN() {
    return require("./images/character-home-check-in.png");
  },
  get CHARACTER_HOUSE() {
    return require("./images/character-house.png");
  },
  get CHARACTER_LOCK_ON() {
    return require("./images/character-lock-on.png");
  },
  get CHARACTER_MOUNT() {
    return require("./images/character-mount.png");
  },
  get CHARACTER_PUZZLE() {
    return require("./images/character-puzzle.png");
  },
  get CHARACTER_RIDING() {
    return require("./images/character-riding.png");
  },
  get CHARACTER_SPOT_HARVEST() {
    return require("./images/character-spot-harvest.png");
  },
  get CHARACTER_SUNFLOWER() {
    return require("./images/character-sunflower.png");
  },
  get CHARACTER_TIMER() {
    return require("./images/character-timer.png");
  },
  // The 10 here is part of a separate picture's name and not a step in a series: CHARACTER_TIMER
  // is the only other timer key, so there is no 1 to 9 to count through.
  get CHARACTER_TIMER_10() {
    return require("./images/character-timer-10.png");
  },
  get CHARACTER_TWINS() {
    return require("./images/character-twins.png");
  },
  get CHARACTER_TWINS_NEW() {
    return require("./images/character-twins-new.png");
  },
  get CHARACTER_WORKING() {
    return require("./images/character-working.png");
  },
  get CHECKIN_ANSAN_CARD() {
    return require("./images/checkin-ansan-card.png");
  },
  // The default card is an ordinary entry. The table never substitutes it for another picture, so
  // any fallback from one card to another is up to the code that reads the keys.
  get CHECKIN_ANSAN_DEFAULT_CARD() {
    return require("./images/checkin-ansan-default-card.png");
  },
  get CHECKIN_COMPLETE_ZUDEDO_STORE_CARD() {
    return require("./images/checkin-complete-zudedo-store-card.png");
  },
  get CHECKIN_INCHEON_CARD() {
    return require("./images/checkin-incheon-card.png");
  },
  get COMMUNITY_POINT_GUIDE1() {
    return require("./images/community-point-guide1.png");
  },
  get COMMUNITY_POINT_GUIDE2() {
    return require("./images/community-point-guide2.png");
  },
  get COMMUNITY_POINT_GUIDE3() {
    return require("./images/community-point-guide3.png");
  },
  get COMMUNITY_POINT_GUIDE4() {
    return require("./images/community-point-guide4.png");
  },
  get COMMUNITY_POINT_GUIDE5() {
    return require("./images/community-point-guide5.png");
  },
  get COMMUNITY_POINT_GUIDE6() {
    return require("./images/community-point-guide6.png");
  },
  get COMMUNITY_POINT_GUIDE7() {
    return require("./images/community-point-guide7.png");
  },
  get COMMUNITY_POINT_GUIDE8() {
    return require("./images/community-point-guide8.png");
  },
  get COUPON_BOX_BANNER() {
    return require("./images/coupon-box-banner.png");
  },
  get CREATE_SHARED_SPOT() {
    return require("./images/create-shared-spot.png");
  },
  get CRYING() {
    return require("./images/crying.png");
  },
  // Four features share this layout of one DETAIL_BACKGROUND and a numbered DETAIL run, but the
  // runs differ in length: DOCK_ON has 8, DOCK_OUT 5, GO_AROUND_TOWN 5 and SPOT_HARVEST 7. A
  // screen shared between them needs the count for each feature; using 8 for DOCK_OUT would ask
  // for DETAIL6 to DETAIL8, which do not exist.
  get DOCK_ON_DETAIL_BACKGROUND() {
    return require("./images/dock-on-detail-background.png");
  },
  get DOCK_ON_DETAIL1() {
    return require("./images/dock-on-detail1.png");
  },
  get DOCK_ON_DETAIL2() {
    return require("./images/dock-on-detail2.png");
  },
  get DOCK_ON_DETAIL3() {
    return require("./images/dock-on-detail3.png");
  },
  get DOCK_ON_DETAIL4() {
    return require("./images/dock-on-detail4.png");
  },
  get DOCK_ON_DETAIL5() {
    return require("./images/dock-on-detail5.png");
  },
  get DOCK_ON_DETAIL6() {
    return require("./images/dock-on-detail6.png");
  },
  get DOCK_ON_DETAIL7() {
    return require("./images/dock-on-detail7.png");
  },
  get DOCK_ON_DETAIL8() {
    return require("./images/dock-on-detail8.png");
  },
  // In this set an underscore separates the name from the number, unlike DOCK_ON_DETAIL1 above. A
  // key built as DOCK_ON_PLUS_INFORMATION followed directly by 1 matches nothing; it has to be
  // DOCK_ON_PLUS_INFORMATION_1. STAMP_ROAD is written the same way.
  get DOCK_ON_PLUS_INFORMATION_1() {
    return require("./images/dock-on-plus-information-1.png");
  },
  get DOCK_ON_PLUS_INFORMATION_2() {
    return require("./images/dock-on-plus-information-2.png");
  },
  get DOCK_ON_PLUS_INFORMATION_3() {
    return require("./images/dock-on-plus-information-3.png");
  },
  get DOCK_ON_PLUS_INFORMATION_4() {
    return require("./images/dock-on-plus-information-4.png");
  },
  get DOCK_ON_PLUS_INFORMATION_5() {
    return require("./images/dock-on-plus-information-5.png");
  },
  get DOCK_ON_PLUS_INFORMATION_6() {
    return require("./images/dock-on-plus-information-6.png");
  },
  get DOCK_ON_PLUS_INFORMATION_7() {
    return require("./images/dock-on-plus-information-7.png");
  },
  get DOCK_ON_PLUS_INFORMATION_8() {
    return require("./images/dock-on-plus-information-8.png");
  },
  get DOCK_ON_PLUS_INFORMATION_9() {
    return require("./images/dock-on-plus-information-9.png");
  },
  // Numbers inside names are sorted by value, so 10 and 11 follow 9. A plain text sort would put
  // them straight after 1, which matters to anyone who sorts Object.keys of this table and expects
  // the steps in order.
  get DOCK_ON_PLUS_INFORMATION_10() {
    return require("./images/dock-on-plus-information-10.png");
  },
  get DOCK_ON_PLUS_INFORMATION_11() {
    return require("./images/dock-on-plus-information-11.png");
  },
  get DOCK_ON_PLUS_MAP() {
    return require("./images/dock-on-plus-map.png");
  },
  get DOCK_ON_PLUS_STATUS_NORMAL() {
    return require("./images/dock-on-plus-status-normal.png");
  },
  // DOCK_ON, DOCK_OUT and GO_AROUND_TOWN each have a SQUARE picture beside their DETAIL set, but
  // SPOT_HARVEST has none. Code that derives the SQUARE key from the feature name needs a separate
  // case for it.
  get DOCK_ON_SQUARE() {
    return require("./images/dock-on-square.png");
  },
  get DOCK_OUT_DETAIL_BACKGROUND() {
    return require("./images/dock-out-detail-background.png");
  },
  get DOCK_OUT_DETAIL1() {
    return require("./images/dock-out-detail1.png");
  },
  get DOCK_OUT_DETAIL2() {
    return require("./images/dock-out-detail2.png");
  },
  get DOCK_OUT_DETAIL3() {
    return require("./images/dock-out-detail3.png");
  },
  get DOCK_OUT_DETAIL4() {
    return require("./images/dock-out-detail4.png");
  },
  get DOCK_OUT_DETAIL5() {
    return require("./images/dock-out-detail5.png");
  },
  get DOCK_OUT_SQUARE() {
    return require("./images/dock-out-square.png");
  },
  get DORVANE_EVENT_IMAGE() {
    return require("./images/dorvane-event-image.png");
  },
  get DORVANE_STATION_IMAGE() {
    return require("./images/dorvane-station-image.png");
  },
  get DRIVERS_LICENSE_EXAMPLE() {
    return require("./images/drivers-license-example.png");
  },
  // EMPTY is a real picture with its own file and not a marker for "no image". Reading it returns
  // an asset number like any other key, so it cannot be used to test whether a picture is present.
  get EMPTY() {
    return require("./images/empty.png");
  },
  get EMPTY_64X64() {
    return require("./images/empty-64x64.png");
  },
  get EMPTY_FARM() {
    return require("./images/empty-farm.png");
  },
  get EMPTY_HELMET() {
    return require("./images/empty-helmet.png");
  },
  get EMPTY_LIST() {
    return require("./images/empty-list.png");
  },
  get EMPTY_PUZZLE_BOARD() {
    return require("./images/empty-puzzle-board.png");
  },
  get EMPTY_RANKER() {
    return require("./images/empty-ranker.png");
  },
  get EMPTY_SHARED_SPOT() {
    return require("./images/empty-shared-spot.png");
  },
  get EMPTY_STATION_SPOT() {
    return require("./images/empty-station-spot.png");
  },
  get EMPTY_STORE_SPOT() {
    return require("./images/empty-store-spot.png");
  },
  get ERROR_REPORT_KAKAO() {
    return require("./images/error-report-kakao.png");
  },
  get FIX() {
    return require("./images/fix.png");
  },
  get GBIKE_COUPON_GUIDE1() {
    return require("./images/gbike-coupon-guide1.png");
  },
  get GBIKE_COUPON_GUIDE2() {
    return require("./images/gbike-coupon-guide2.png");
  },
  get GBIKE_COUPON_GUIDE3() {
    return require("./images/gbike-coupon-guide3.png");
  },
  get GBIKE_COUPON_GUIDE4() {
    return require("./images/gbike-coupon-guide4.png");
  },
  get GBIKE_COUPON_GUIDE5() {
    return require("./images/gbike-coupon-guide5.png");
  },
  get GBIKE_COUPON_GUIDE6() {
    return require("./images/gbike-coupon-guide6.png");
  },
  get GO_AROUND_TOWN_DETAIL_BACKGROUND() {
    return require("./images/go-around-town-detail-background.png");
  },
  get GO_AROUND_TOWN_DETAIL1() {
    return require("./images/go-around-town-detail1.png");
  },
  get GO_AROUND_TOWN_DETAIL2() {
    return require("./images/go-around-town-detail2.png");
  },
  get GO_AROUND_TOWN_DETAIL3() {
    return require("./images/go-around-town-detail3.png");
  },
  get GO_AROUND_TOWN_DETAIL4() {
    return require("./images/go-around-town-detail4.png");
  },
  get GO_AROUND_TOWN_DETAIL5() {
    return require("./images/go-around-town-detail5.png");
  },
  get GO_AROUND_TOWN_SQUARE() {
    return require("./images/go-around-town-square.png");
  },
  // The bare GOLDEN_CHANCE, its BACK and its FRONT are three separate files, so updating one side
  // does not update the others. GOLDEN_CHANCE_STACKED_COIN is likewise distinct from the
  // STACKED_COIN entry further down.
  get GOLDEN_CHANCE() {
    return require("./images/golden-chance.png");
  },
  get GOLDEN_CHANCE_BACK() {
    return require("./images/golden-chance-back.png");
  },
  get GOLDEN_CHANCE_FRONT() {
    return require("./images/golden-chance-front.png");
  },
  get GOLDEN_CHANCE_STACKED_COIN() {
    return require("./images/golden-chance-stacked-coin.png");
  },
  get GOLDSPOT_CHECKIN1() {
    return require("./images/goldspot-checkin1.png");
  },
  get GOLDSPOT_CHECKIN2() {
    return require("./images/goldspot-checkin2.png");
  },
  get GOLDSPOT_CHECKIN3() {
    return require("./images/goldspot-checkin3.png");
  },
  get GOLDSPOT_CHECKIN4() {
    return require("./images/goldspot-checkin4.png");
  },
  get GOLDSPOT_CHECKIN5() {
    return require("./images/goldspot-checkin5.png");
  },
  get GOLDSPOT_CHECKIN6() {
    return require("./images/goldspot-checkin6.png");
  },
  get GRAPE_HARVEST_SQUARE() {
    return require("./images/grape-harvest-square.png");
  },
  get HELLO() {
    return require("./images/hello.png");
  },
  get HOME_INVITE_FRIEND() {
    return require("./images/home-invite-friend.png");
  },
  get INVITE_FRIENDS() {
    return require("./images/invite-friends.png");
  },
  get KICK_SCOOTER() {
    return require("./images/kick-scooter.png");
  },
  get KICKBOARD() {
    return require("./images/kickboard.png");
  },
  get MAIN_CHARACTER() {
    return require("./images/main-character.png");
  },
  // The placeholder is a second bundled asset and is not shown automatically while MAIN_CHARACTER
  // loads; a component that wants it has to read this key itself.
  get MAIN_CHARACTER_PLACEHOLDER() {
    return require("./images/main-character-placeholder.png");
  },
  get MISSION_GO_AROUND_TOWN() {
    return require("./images/mission-go-around-town.png");
  },
  get MISSION_GRAPE_HARVEST() {
    return require("./images/mission-grape-harvest.png");
  },
  get MISSION_KICK_HARVEST() {
    return require("./images/mission-kick-harvest.png");
  },
  get MISSION_KICK_PLANT() {
    return require("./images/mission-kick-plant.png");
  },
  get NO_PARKING_ZONE_MAP() {
    return require("./images/no-parking-zone-map.png");
  },
  get ONBOARDING_INVITE_FRIEND() {
    return require("./images/onboarding-invite-friend.png");
  },
  get ONBOARDING_KICKBOARD() {
    return require("./images/onboarding-kickboard.png");
  },
  get ONBOARDING_PERSONAL_SPOT() {
    return require("./images/onboarding-personal-spot.png");
  },
  get ONBOARDING_SHARED_SPOT() {
    return require("./images/onboarding-shared-spot.png");
  },
  get ONBOARDING_SPOTLIGHT() {
    return require("./images/onboarding-spotlight.png");
  },
  get ONBOARDING_STEP1() {
    return require("./images/onboarding-step1.png");
  },
  get ONBOARDING_STEP2() {
    return require("./images/onboarding-step2.png");
  },
  // This key belongs to step 2 as an extra picture and is not a step of its own. The numbered
  // onboarding keys are 1, 2 and 5, so a loop from 1 to 5 would get undefined for 3 and 4.
  get ONBOARDING_STEP2_PIN() {
    return require("./images/onboarding-step2-pin.png");
  },
  get ONBOARDING_STEP5() {
    return require("./images/onboarding-step5.png");
  },
  // ORVESTA_STORY has two groups of keys: four that end in a topic and STORY, and nine that end in
  // a number from 1 to 9. Filtering by the ORVESTA_STORY prefix returns both, so match on the
  // trailing digit to get only the numbered ones.
  get ORVESTA_STORY_CHECK_IN_STORY() {
    return require("./images/orvesta-story-check-in-story.png");
  },
  get ORVESTA_STORY_DOCK_ON_STORY() {
    return require("./images/orvesta-story-dock-on-story.png");
  },
  get ORVESTA_STORY_ORVESTA_STORY() {
    return require("./images/orvesta-story-orvesta-story.png");
  },
  get ORVESTA_STORY_RIDING_STORY() {
    return require("./images/orvesta-story-riding-story.png");
  },
  get ORVESTA_STORY1() {
    return require("./images/orvesta-story1.png");
  },
  get ORVESTA_STORY2() {
    return require("./images/orvesta-story2.png");
  },
  get ORVESTA_STORY3() {
    return require("./images/orvesta-story3.png");
  },
  get ORVESTA_STORY4() {
    return require("./images/orvesta-story4.png");
  },
  get ORVESTA_STORY5() {
    return require("./images/orvesta-story5.png");
  },
  get ORVESTA_STORY6() {
    return require("./images/orvesta-story6.png");
  },
  get ORVESTA_STORY7() {
    return require("./images/orvesta-story7.png");
  },
  get ORVESTA_STORY8() {
    return require("./images/orvesta-story8.png");
  },
  get ORVESTA_STORY9() {
    return require("./images/orvesta-story9.png");
  },
  get ORVESTA_TIP1() {
    return require("./images/orvesta-tip1.png");
  },
  get ORVESTA_TIP2() {
    return require("./images/orvesta-tip2.png");
  },
  get ORVESTA_TIP3() {
    return require("./images/orvesta-tip3.png");
  },
  get ORVESTA_TIP4() {
    return require("./images/orvesta-tip4.png");
  },
  get ORVESTA_TIP5() {
    return require("./images/orvesta-tip5.png");
  },
  get ORVESTA_TIP6() {
    return require("./images/orvesta-tip6.png");
  },
  get ORVESTA_TIP7() {
    return require("./images/orvesta-tip7.png");
  },
  get ORVESTA_TIP8() {
    return require("./images/orvesta-tip8.png");
  },
  get ORVESTA_TIP9() {
    return require("./images/orvesta-tip9.png");
  },
  get ORVESTA_TIP10() {
    return require("./images/orvesta-tip10.png");
  },
  get PARKING_PHOTO_MAP() {
    return require("./images/parking-photo-map.png");
  },
  // CHECK_IN is written as two words here, in CHARACTER_HOME_CHECK_IN and in the TUTORIAL_CHECK_IN
  // set, while APP_GUIDE_CHECKIN, GOLDSPOT_CHECKIN and the CHECKIN cards write it as one.
  // Searching for a single spelling finds only part of these pictures.
  get PERSONAL_SPOT_CHECK_IN_COMPLETE() {
    return require("./images/personal-spot-check-in-complete.png");
  },
  get PERSONAL_SPOT_GUIDE_IMAGE() {
    return require("./images/personal-spot-guide-image.png");
  },
  // POINT is a picture in its own right and not the start of the POINT_GUIDE run, which goes from
  // 1 to 5. COMMUNITY_POINT_GUIDE is another set again, with 8 pictures.
  get POINT() {
    return require("./images/point.png");
  },
  get POINT_GUIDE1() {
    return require("./images/point-guide1.png");
  },
  get POINT_GUIDE2() {
    return require("./images/point-guide2.png");
  },
  get POINT_GUIDE3() {
    return require("./images/point-guide3.png");
  },
  get POINT_GUIDE4() {
    return require("./images/point-guide4.png");
  },
  get POINT_GUIDE5() {
    return require("./images/point-guide5.png");
  },
  get RESERVATION_MAP() {
    return require("./images/reservation-map.png");
  },
  get ROULETTE_PIN() {
    return require("./images/roulette-pin.png");
  },
  get ROULETTE_WHEEL() {
    return require("./images/roulette-wheel.png");
  },
  get RUNNING_FRUITS() {
    return require("./images/running-fruits.png");
  },
  get RX_MODULE() {
    return require("./images/rx-module.png");
  },
  // The first picture of this pair has no number, so the keys are RX_MODULE and RX_MODULE2. A key
  // built with 1 does not exist.
  get RX_MODULE2() {
    return require("./images/rx-module2.png");
  },
  get SHARED_SPOT_GUIDE_IMAGE() {
    return require("./images/shared-spot-guide-image.png");
  },
  get SHARED_SPOT_PERMISSION_MODAL() {
    return require("./images/shared-spot-permission-modal.png");
  },
  get SIGN_IN_MODAL() {
    return require("./images/sign-in-modal.png");
  },
  get SIGN_UP_INTRO() {
    return require("./images/sign-up-intro.png");
  },
  // The four slot colours are BLUE, GRAY, GREEN and RED. A colour value from elsewhere has to be
  // mapped to one of these words in capitals before it can form a key; anything else yields
  // undefined.
  get SLOT_BLUE() {
    return require("./images/slot-blue.png");
  },
  get SLOT_GRAY() {
    return require("./images/slot-gray.png");
  },
  get SLOT_GREEN() {
    return require("./images/slot-green.png");
  },
  get SLOT_RED() {
    return require("./images/slot-red.png");
  },
  get SPOT_HARVEST_DETAIL_BACKGROUND() {
    return require("./images/spot-harvest-detail-background.png");
  },
  get SPOT_HARVEST_DETAIL1() {
    return require("./images/spot-harvest-detail1.png");
  },
  get SPOT_HARVEST_DETAIL2() {
    return require("./images/spot-harvest-detail2.png");
  },
  get SPOT_HARVEST_DETAIL3() {
    return require("./images/spot-harvest-detail3.png");
  },
  get SPOT_HARVEST_DETAIL4() {
    return require("./images/spot-harvest-detail4.png");
  },
  get SPOT_HARVEST_DETAIL5() {
    return require("./images/spot-harvest-detail5.png");
  },
  get SPOT_HARVEST_DETAIL6() {
    return require("./images/spot-harvest-detail6.png");
  },
  get SPOT_HARVEST_DETAIL7() {
    return require("./images/spot-harvest-detail7.png");
  },
  get STACKED_COIN() {
    return require("./images/stacked-coin.png");
  },
  get STAMP_ROAD_1() {
    return require("./images/stamp-road-1.png");
  },
  get STAMP_ROAD_2() {
    return require("./images/stamp-road-2.png");
  },
  get STAMP_ROAD_3() {
    return require("./images/stamp-road-3.png");
  },
  get STATION_AND_KICKBOARD() {
    return require("./images/station-and-kickboard.png");
  },
  // The key and the file name are spelled differently by one letter, so neither can be derived
  // from the other. Callers use the key as written here, and the bundler looks only at the path.
  get STATION_AND_MOUNDED_KICKBOARDS() {
    return require("./images/station-and-mounted-kickboards.png");
  },
  get STATION_AREA_POPUP() {
    return require("./images/station-area-popup.png");
  },
  get STATION_FARM() {
    return require("./images/station-farm.png");
  },
  get STATION_PICKUP_PLUS_POPUP() {
    return require("./images/station-pickup-plus-popup.png");
  },
  get STORE_ONBOARDING_POPUP() {
    return require("./images/store-onboarding-popup.png");
  },
  get STORE_SPOT_GUIDE_IMAGE() {
    return require("./images/store-spot-guide-image.png");
  },
  get SUWON_AREA() {
    return require("./images/suwon-area.png");
  },
  get TREASURE_CHEST() {
    return require("./images/treasure-chest.png");
  },
  get TUTORIAL_CHECK_IN1() {
    return require("./images/tutorial-check-in1.png");
  },
  get TUTORIAL_CHECK_IN2() {
    return require("./images/tutorial-check-in2.png");
  },
  get TUTORIAL_CHECK_IN3() {
    return require("./images/tutorial-check-in3.png");
  },
  get TUTORIAL_CHECK_IN4() {
    return require("./images/tutorial-check-in4.png");
  },
  get TUTORIAL_CHECK_IN5() {
    return require("./images/tutorial-check-in5.png");
  },
  // TUTORIAL_DOCK_ON_PLUS has 10 pictures and is separate from the TUTORIAL_DOCK_ON run after it.
  // A filter on the shorter prefix also picks up the PLUS keys, so it needs a digit right after
  // DOCK_ON to tell them apart.
  get TUTORIAL_DOCK_ON_PLUS1() {
    return require("./images/tutorial-dock-on-plus1.png");
  },
  get TUTORIAL_DOCK_ON_PLUS2() {
    return require("./images/tutorial-dock-on-plus2.png");
  },
  get TUTORIAL_DOCK_ON_PLUS3() {
    return require("./images/tutorial-dock-on-plus3.png");
  },
  get TUTORIAL_DOCK_ON_PLUS4() {
    return require("./images/tutorial-dock-on-plus4.png");
  },
  get TUTORIAL_DOCK_ON_PLUS5() {
    return require("./images/tutorial-dock-on-plus5.png");
  },
  get TUTORIAL_DOCK_ON_PLUS6() {
    return require("./images/tutorial-dock-on-plus6.png");
  },
  get TUTORIAL_DOCK_ON_PLUS7() {
    return require("./images/tutorial-dock-on-plus7.png");
  },
  get TUTORIAL_DOCK_ON_PLUS8() {
    return require("./images/tutorial-dock-on-plus8.png");
  },
  get TUTORIAL_DOCK_ON_PLUS9() {
    return require("./images/tutorial-dock-on-plus9.png");
  },
  get TUTORIAL_DOCK_ON_PLUS10() {
    return require("./images/tutorial-dock-on-plus10.png");
  },
  get TUTORIAL_DOCK_ON1() {
    return require("./images/tutorial-dock-on1.png");
  },
  // The ending 1_1 marks a second picture filed under number 1, not number 11. Only 1, 2, 4, 5 and
  // 6 have such a companion; 3, 7 and 8 do not, so code that shows both pictures for a number must
  // allow for the second being absent.
  get TUTORIAL_DOCK_ON1_1() {
    return require("./images/tutorial-dock-on1-1.png");
  },
  get TUTORIAL_DOCK_ON2() {
    return require("./images/tutorial-dock-on2.png");
  },
  get TUTORIAL_DOCK_ON2_1() {
    return require("./images/tutorial-dock-on2-1.png");
  },
  get TUTORIAL_DOCK_ON3() {
    return require("./images/tutorial-dock-on3.png");
  },
  get TUTORIAL_DOCK_ON4() {
    return require("./images/tutorial-dock-on4.png");
  },
  get TUTORIAL_DOCK_ON4_1() {
    return require("./images/tutorial-dock-on4-1.png");
  },
  get TUTORIAL_DOCK_ON5() {
    return require("./images/tutorial-dock-on5.png");
  },
  get TUTORIAL_DOCK_ON5_1() {
    return require("./images/tutorial-dock-on5-1.png");
  },
  get TUTORIAL_DOCK_ON6() {
    return require("./images/tutorial-dock-on6.png");
  },
  get TUTORIAL_DOCK_ON6_1() {
    return require("./images/tutorial-dock-on6-1.png");
  },
  get TUTORIAL_DOCK_ON7() {
    return require("./images/tutorial-dock-on7.png");
  },
  get TUTORIAL_DOCK_ON8() {
    return require("./images/tutorial-dock-on8.png");
  },
  // The two TUTORIAL_GUIDE sets are not matched one to one: COVER has 5 pictures and GRAPE has 7,
  // so an index into one is not necessarily valid in the other.
  get TUTORIAL_GUIDE_COVER1() {
    return require("./images/tutorial-guide-cover1.png");
  },
  get TUTORIAL_GUIDE_COVER2() {
    return require("./images/tutorial-guide-cover2.png");
  },
  get TUTORIAL_GUIDE_COVER3() {
    return require("./images/tutorial-guide-cover3.png");
  },
  get TUTORIAL_GUIDE_COVER4() {
    return require("./images/tutorial-guide-cover4.png");
  },
  get TUTORIAL_GUIDE_COVER5() {
    return require("./images/tutorial-guide-cover5.png");
  },
  get TUTORIAL_GUIDE_GRAPE1() {
    return require("./images/tutorial-guide-grape1.png");
  },
  get TUTORIAL_GUIDE_GRAPE2() {
    return require("./images/tutorial-guide-grape2.png");
  },
  get TUTORIAL_GUIDE_GRAPE3() {
    return require("./images/tutorial-guide-grape3.png");
  },
  get TUTORIAL_GUIDE_GRAPE4() {
    return require("./images/tutorial-guide-grape4.png");
  },
  get TUTORIAL_GUIDE_GRAPE5() {
    return require("./images/tutorial-guide-grape5.png");
  },
  get TUTORIAL_GUIDE_GRAPE6() {
    return require("./images/tutorial-guide-grape6.png");
  },
  get TUTORIAL_GUIDE_GRAPE7() {
    return require("./images/tutorial-guide-grape7.png");
  },
  // PERSONAL_SPOT has 7 tutorial pictures while SHARED_SPOT has 5. A screen that switches between
  // the two has to switch the page count as well, or pages 6 and 7 of the shared version come out
  // undefined.
  get TUTORIAL_PERSONAL_SPOT1() {
    return require("./images/tutorial-personal-spot1.png");
  },
  get TUTORIAL_PERSONAL_SPOT2() {
    return require("./images/tutorial-personal-spot2.png");
  },
  get TUTORIAL_PERSONAL_SPOT3() {
    return require("./images/tutorial-personal-spot3.png");
  },
  get TUTORIAL_PERSONAL_SPOT4() {
    return require("./images/tutorial-personal-spot4.png");
  },
  get TUTORIAL_PERSONAL_SPOT5() {
    return require("./images/tutorial-personal-spot5.png");
  },
  get TUTORIAL_PERSONAL_SPOT6() {
    return require("./images/tutorial-personal-spot6.png");
  },
  get TUTORIAL_PERSONAL_SPOT7() {
    return require("./images/tutorial-personal-spot7.png");
  },
  get TUTORIAL_SHARED_SPOT1() {
    return require("./images/tutorial-shared-spot1.png");
  },
  get TUTORIAL_SHARED_SPOT2() {
    return require("./images/tutorial-shared-spot2.png");
  },
  get TUTORIAL_SHARED_SPOT3() {
    return require("./images/tutorial-shared-spot3.png");
  },
  get TUTORIAL_SHARED_SPOT4() {
    return require("./images/tutorial-shared-spot4.png");
  },
  get TUTORIAL_SHARED_SPOT5() {
    return require("./images/tutorial-shared-spot5.png");
  },
  get TUTORIAL1() {
    return require("./images/tutorial1.png");
  },
  // Each of TUTORIAL1 to TUTORIAL4 has a variant with this size ending, held in its own file. The
  // size is only text in the name: the table does not resize anything or choose between the two,
  // so the caller picks the key.
  get TUTORIAL1_586_460() {
    return require("./images/tutorial1-586x460.png");
  },
  get TUTORIAL2() {
    return require("./images/tutorial2.png");
  },
  get TUTORIAL2_586_460() {
    return require("./images/tutorial2-586x460.png");
  },
  get TUTORIAL3() {
    return require("./images/tutorial3.png");
  },
  get TUTORIAL3_586_460() {
    return require("./images/tutorial3-586x460.png");
  },
  get TUTORIAL4() {
    return require("./images/tutorial4.png");
  },
  get TUTORIAL4_586_460() {
    return require("./images/tutorial4-586x460.png");
  },
  get UPDATE() {
    return require("./images/update.png");
  },
  get UPDATE_POPUP() {
    return require("./images/update-popup.png");
  },
  get UPSET() {
    return require("./images/upset.png");
  },
  get WELCOME() {
    return require("./images/welcome.png");
  },
};

/**
 * The union of all the keys above, taken from the object itself so that the names are listed once.
 * Adding a getter widens the union, and removing or renaming one turns each typed use of the old
 * name into a compile error. It exists only at compile time, so a name that arrives as a plain
 * string, for example from a server, still has to be checked before it is used as a key.
 */
export type ImageName = keyof typeof pictures;

/**
 * This is the same object under a stated type and not a copy, so the getters still work on demand.
 * The annotation gives callers ImageRequireSource, a number, whatever type require itself returns.
 * Copying the table with spread, or walking it with Object.values or Object.entries, runs all the
 * getters at once and loses the delay; Object.keys does not. The entries have no setters, so
 * assigning to one throws in strict-mode module code even though this type would accept it.
 */
export const images: Record<ImageName, ImageRequireSource> = pictures;
