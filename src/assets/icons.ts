// Written by "npm run art": change the drawings in scripts/art, not this file.

import type { ImageRequireSource } from "react-native";

/**
 * Maps upper-case icon names to PNG assets, loading each image the first time its name is read.
 * Every entry is a getter around its own require call, so importing this module registers no
 * images; reading a property runs that require and hands back React Native's numeric asset
 * reference. The name type is derived from this object's keys, and the exported constant is this
 * same object under a stricter type, so adding or removing a getter changes the lookup and its
 * type together. Nothing here picks an icon by state, count or size: that choice is made by
 * whoever supplies the key.
 */
const pictures = {
  // The key need not equal the file name: here the file carries a "-primary" suffix that the key
  // leaves out. Look up the path inside the getter before renaming or deleting an image, rather
  // than deriving it from the key.
  get ACCEPTED_CHECK() {
    // The path has to stay a plain string literal, because the Metro bundler finds assets by
    // reading require calls at build time. A path put together from variables could not be
    // resolved, which is why the entries are written out one by one instead of looped over. A
    // missing PNG therefore breaks the bundle, even if no screen ever reads this key.
    return require("./icons/accepted-check-primary.png");
  },
  get ACCEPTED_RADIO() {
    // Running this again on later reads is cheap: the module system caches the asset module after
    // its first evaluation, so repeated reads give the same reference and are fine inside a render
    // function.
    return require("./icons/accepted-radio-primary.png");
  },
  get APP_LOGO() {
    return require("./icons/app-logo.png");
  },
  get APP_LOGO_BACKGROUND() {
    return require("./icons/app-logo-background.png");
  },
  get APP_TEXT_LOGO() {
    return require("./icons/app-text-logo.png");
  },
  // Entries are sorted by key with the underscore placed ahead of letters, so APP_TEXT_LOGO comes
  // before APPLE_HEAD_CIRCLE_20X20. The size belongs to the name: the 20x20 and 60x60 drawings are
  // separate files, and asking for one never falls back to the other.
  get APPLE_HEAD_CIRCLE_20X20() {
    return require("./icons/apple-head-circle-20x20.png");
  },
  get APPLE_HEAD_CIRCLE_60X60() {
    return require("./icons/apple-head-circle-60x60.png");
  },
  // There is no right-pointing partner for this arrow. The chevrons further down do cover all four
  // directions.
  get ARROW_LEFT() {
    return require("./icons/arrow-left.png");
  },
  get AVATAR() {
    return require("./icons/avatar.png");
  },
  get BADGE_ICON() {
    return require("./icons/badge-icon.png");
  },
  get BANANA_HEAD_CIRCLE_20X20() {
    return require("./icons/banana-head-circle-20x20.png");
  },
  get BANANA_HEAD_CIRCLE_60X60() {
    return require("./icons/banana-head-circle-60x60.png");
  },
  get BELL() {
    return require("./icons/bell.png");
  },
  get BELL_DENIED() {
    return require("./icons/bell-denied.png");
  },
  // The name without a size stands for the 24x24 drawing, while the smaller one spells its size
  // out as BENEFIT_16X16. Code that needs 24x24 has to use the bare key, since BENEFIT_24X24 does
  // not exist and fails type checking.
  get BENEFIT() {
    return require("./icons/benefit-24x24.png");
  },
  get BENEFIT_16X16() {
    return require("./icons/benefit-16x16.png");
  },
  get BENEFIT_DISABLED() {
    return require("./icons/benefit-disabled.png");
  },
  get BLUEBERRY_CIRCLE_GRAY() {
    return require("./icons/blueberry-circle-gray.png");
  },
  // Unlike the apple, banana and strawberry heads, the blueberry head has a single file with no
  // size in its name. A key built as fruit plus "_HEAD_CIRCLE_20X20" works for those three but
  // gives undefined at run time for blueberry, so it needs its own branch.
  get BLUEBERRY_HEAD_CIRCLE() {
    return require("./icons/blueberry-head-circle.png");
  },
  get BOOKMARK() {
    return require("./icons/bookmark.png");
  },
  get CALENDER() {
    return require("./icons/calendar.png");
  },
  get CAMERA() {
    return require("./icons/camera.png");
  },
  get CAMPAIGN_ETC() {
    return require("./icons/campaign-etc.png");
  },
  get CAMPAIGN_PLACE() {
    return require("./icons/campaign-place.png");
  },
  get CAMPAIGN_QUIZ() {
    return require("./icons/campaign-quiz.png");
  },
  get CAMPAIGN_SNS() {
    return require("./icons/campaign-sns.png");
  },
  get CAMPAIGN_STORE_ALERT() {
    return require("./icons/campaign-store-alert.png");
  },
  get CAMPAIGN_STORE_HEART() {
    return require("./icons/campaign-store-heart.png");
  },
  get CAPTURE() {
    return require("./icons/capture.png");
  },
  get CHECK() {
    return require("./icons/check.png");
  },
  get CHECK_BOOKMARK() {
    return require("./icons/check-bookmark.png");
  },
  get CHECK_DONE() {
    return require("./icons/check-done.png");
  },
  get CHECK_IN_FLAG() {
    return require("./icons/check-in-flag.png");
  },
  get CHECK_IN_FLAG_ON_MOUNTAIN() {
    return require("./icons/check-in-flag-on-mountain.png");
  },
  // Not an alias of STAMP_CHECK_IN: the two keys hold the same words in a different order and load
  // different files, check-in-stamp.png and stamp-check-in.png.
  get CHECK_IN_STAMP() {
    return require("./icons/check-in-stamp.png");
  },
  get CHEVRON_DOWN() {
    return require("./icons/chevron-down.png");
  },
  get CHEVRON_LEFT() {
    return require("./icons/chevron-left.png");
  },
  get CHEVRON_RIGHT() {
    return require("./icons/chevron-right.png");
  },
  get CHEVRON_UP() {
    return require("./icons/chevron-up.png");
  },
  get CLAPPING_HANDS() {
    return require("./icons/clapping-hands.png");
  },
  get CLAPPING_HANDS_LIGHT() {
    return require("./icons/clapping-hands-light.png");
  },
  get CLOCK() {
    return require("./icons/clock.png");
  },
  get CLOSE_BASIC() {
    return require("./icons/close-basic.png");
  },
  get COIN_SMILE() {
    return require("./icons/coin-smile.png");
  },
  get COLORED_COUPON() {
    return require("./icons/colored-coupon.png");
  },
  get COLORED_PIN() {
    return require("./icons/colored-pin.png");
  },
  get COMMUNITY_MARKER() {
    return require("./icons/community-marker.png");
  },
  get CONTINUE_ONBOARDING() {
    return require("./icons/continue-onboarding.png");
  },
  get COPY() {
    return require("./icons/copy.png");
  },
  get COPY_FILL_GRAY() {
    return require("./icons/copy-fill-gray.png");
  },
  get COPY_GRAY() {
    return require("./icons/copy-gray.png");
  },
  get COUPON() {
    return require("./icons/coupon.png");
  },
  get COUPON_CHECK() {
    return require("./icons/coupon-check.png");
  },
  get COUPON_KOREAN() {
    return require("./icons/coupon-korean.png");
  },
  get CROWN() {
    return require("./icons/crown.png");
  },
  get CROWN_GRAY() {
    return require("./icons/crown-gray.png");
  },
  get CROWN_IN_YELLOW_CIRCLE() {
    return require("./icons/crown-in-yellow-circle.png");
  },
  get CROWN_ROTATED() {
    return require("./icons/crown-rotated.png");
  },
  get CURRENT_LOCATION() {
    return require("./icons/current-location.png");
  },
  get CURRENT_LOCATION_CIRCLE() {
    return require("./icons/current-location-circle.png");
  },
  // The file's colour is left out of the key here, as it is for ERROR_CIRCLE (red), INFO_CIRCLE
  // (gray) and NEW_CIRCLE (red). INFO_CIRCLE_PURPLE keeps its colour because the bare name is
  // already taken by the gray drawing.
  get DELETE_CIRCLE() {
    return require("./icons/delete-circle-gray.png");
  },
  get DERUDA_LABEL() {
    return require("./icons/deruda-label.png");
  },
  get DERUDA_PURPLE_LABEL() {
    return require("./icons/deruda-purple-label.png");
  },
  get DERUDA_YELLOW_LABEL() {
    return require("./icons/deruda-yellow-label.png");
  },
  get DEV() {
    return require("./icons/dev.png");
  },
  // Easy to confuse with MARKER_CLUSTER_DEVICE, which loads marker-cluster-device.png. They are
  // two images, so swapping the keys changes what is drawn.
  get DEVICE_CLUSTER_MARKER() {
    return require("./icons/device-cluster-marker.png");
  },
  get DOCK_OFF_CIRCLE() {
    return require("./icons/dock-off-circle.png");
  },
  get DONE() {
    return require("./icons/done.png");
  },
  get DOWNLOAD() {
    return require("./icons/download.png");
  },
  // The five emotion files use an underscore in their names where the other files use hyphens. A
  // search or rename script that expects "emotion-fun.png" will miss them.
  get EMOTION_FUN() {
    return require("./icons/emotion_fun.png");
  },
  get EMOTION_HYPE() {
    return require("./icons/emotion_hype.png");
  },
  get EMOTION_LOVE() {
    return require("./icons/emotion_love.png");
  },
  get EMOTION_SAD() {
    return require("./icons/emotion_sad.png");
  },
  get EMOTION_SURPRISE() {
    return require("./icons/emotion_surprise.png");
  },
  get EMPTY_GRAPE() {
    return require("./icons/empty-grape.png");
  },
  get EMPTY_MY_SHARED_FARM_ICON() {
    return require("./icons/empty-my-shared-farm-icon.png");
  },
  get EMPTY_REGION_SHARED_SPOTS() {
    return require("./icons/empty-region-shared-spots.png");
  },
  get ERROR_CIRCLE() {
    return require("./icons/error-circle-red.png");
  },
  get EVENT_GIFT() {
    return require("./icons/event-gift.png");
  },
  get FARM() {
    return require("./icons/farm.png");
  },
  get FAVORITE_FILTER() {
    return require("./icons/favorite-filter.png");
  },
  get FILE() {
    return require("./icons/file.png");
  },
  get FILTER() {
    return require("./icons/filter.png");
  },
  get FLAG() {
    return require("./icons/flag.png");
  },
  get FLAG_ON_PURPLE_MOUNTAIN() {
    return require("./icons/flag-on-purple-mountain.png");
  },
  get FLAG_WITH_SHADOW() {
    return require("./icons/flag-with-shadow.png");
  },
  get FLOWER() {
    return require("./icons/flower.png");
  },
  get GALLERY() {
    return require("./icons/gallery.png");
  },
  get GO_AROUND_TOWN() {
    return require("./icons/go-around-town.png");
  },
  // GOLD_CHANCE_CIRCLE and GOLDEN_CHANCE_24X24 differ in their first word as well as their ending,
  // so neither key can be formed by changing the suffix of the other.
  get GOLD_CHANCE_CIRCLE() {
    return require("./icons/gold-chance-circle.png");
  },
  // This key keeps its size even though no other size of the drawing is listed, whereas BENEFIT
  // and REWARD drop the same 24x24 from theirs.
  get GOLDEN_CHANCE_24X24() {
    return require("./icons/golden-chance-24x24.png");
  },
  get GRAPE() {
    return require("./icons/grape.png");
  },
  get GRAPE_FILTER() {
    return require("./icons/grape-filter.png");
  },
  get GRAPE_HARVEST() {
    return require("./icons/grape-harvest.png");
  },
  // Key and file order their words differently: GRAY_FRUITS loads fruits-gray.png. The list is
  // sorted by key, so the entry sits among the G names.
  get GRAY_FRUITS() {
    return require("./icons/fruits-gray.png");
  },
  get HAMBURGER() {
    return require("./icons/hamburger.png");
  },
  get HAND() {
    return require("./icons/hand.png");
  },
  // The disliked heart has a plain, a full and a full faded form, but the liked heart has just the
  // full and full faded ones. Replacing DISLIKED with LIKED in a key therefore works for two of
  // the three; HEART_LIKED does not exist.
  get HEART_DISLIKED() {
    return require("./icons/heart-disliked.png");
  },
  get HEART_DISLIKED_FULL() {
    return require("./icons/heart-disliked-full.png");
  },
  get HEART_DISLIKED_FULL_FADED() {
    return require("./icons/heart-disliked-full-faded.png");
  },
  // HEART_FILLED and HEART_FULL point to different files, and so do HEART_LINE and HEART_OUTLINED.
  // Treat them as four images, not as two pairs of synonyms, when tidying up callers.
  get HEART_FILLED() {
    return require("./icons/heart-filled.png");
  },
  get HEART_FULL() {
    return require("./icons/heart-full.png");
  },
  get HEART_LIKED_FULL() {
    return require("./icons/heart-liked-full.png");
  },
  get HEART_LIKED_FULL_FADED() {
    return require("./icons/heart-liked-full-faded.png");
  },
  get HEART_LINE() {
    return require("./icons/heart-line.png");
  },
  get HEART_OUTLINED() {
    return require("./icons/heart-outlined.png");
  },
  get HOUSE() {
    return require("./icons/house.png");
  },
  get HOUSE_ON_MOUNTAIN() {
    return require("./icons/house-on-mountain.png");
  },
  get ICON_SPOT() {
    return require("./icons/icon-spot.png");
  },
  get ICON_SPOT_OWNER() {
    return require("./icons/icon-spot-owner.png");
  },
  get ICON_STATION() {
    return require("./icons/icon-station.png");
  },
  get IMAGE_FADED() {
    return require("./icons/image-faded.png");
  },
  get INFO_CIRCLE() {
    return require("./icons/info-circle-gray.png");
  },
  get INFO_CIRCLE_PURPLE() {
    return require("./icons/info-circle-purple.png");
  },
  // No count is compared here; the caller decides between the two cluster images. Their names
  // leave a count of exactly 10 open, so the calling code has to settle which one it gets.
  get KICKBOARD_CLUSTER_MORE_THAN_10() {
    return require("./icons/kickboard-cluster-more-than-10.png");
  },
  get KICKBOARD_CLUSTER_UNDER_10() {
    return require("./icons/kickboard-cluster-under-10.png");
  },
  get KICKBOARD_FILTER() {
    return require("./icons/kickboard-filter.png");
  },
  get LIGHT() {
    return require("./icons/light.png");
  },
  get LIST() {
    return require("./icons/list.png");
  },
  get MAP_POINT() {
    return require("./icons/map-point.png");
  },
  // Eight marker groups share this pattern of a name, then ACCENT or NORMAL, then OFF or ON: BEAM,
  // DAYRIDER, DEER, GBIKE, KICK, SPOT, SWING and XING. For example, DEER, NORMAL and ON give
  // MARKER_DEER_NORMAL_ON. When a caller assembles the key, the parts must keep their literal
  // types; otherwise the result is just a string and the compiler cannot check it against the
  // known names.
  get MARKER_BEAM_ACCENT_OFF() {
    return require("./icons/marker-beam-accent-off.png");
  },
  get MARKER_BEAM_ACCENT_ON() {
    return require("./icons/marker-beam-accent-on.png");
  },
  get MARKER_BEAM_NORMAL_OFF() {
    return require("./icons/marker-beam-normal-off.png");
  },
  get MARKER_BEAM_NORMAL_ON() {
    return require("./icons/marker-beam-normal-on.png");
  },
  get MARKER_CLUSTER_DEVICE() {
    return require("./icons/marker-cluster-device.png");
  },
  get MARKER_CLUSTER_SPOT() {
    return require("./icons/marker-cluster-spot.png");
  },
  // A third location image beside CURRENT_LOCATION and CURRENT_LOCATION_CIRCLE, with its own file.
  get MARKER_CURRENT_LOCATION() {
    return require("./icons/marker-current-location.png");
  },
  get MARKER_DAYRIDER_ACCENT_OFF() {
    return require("./icons/marker-dayrider-accent-off.png");
  },
  get MARKER_DAYRIDER_ACCENT_ON() {
    return require("./icons/marker-dayrider-accent-on.png");
  },
  get MARKER_DAYRIDER_NORMAL_OFF() {
    return require("./icons/marker-dayrider-normal-off.png");
  },
  get MARKER_DAYRIDER_NORMAL_ON() {
    return require("./icons/marker-dayrider-normal-on.png");
  },
  get MARKER_DEER_ACCENT_OFF() {
    return require("./icons/marker-deer-accent-off.png");
  },
  get MARKER_DEER_ACCENT_ON() {
    return require("./icons/marker-deer-accent-on.png");
  },
  get MARKER_DEER_NORMAL_OFF() {
    return require("./icons/marker-deer-normal-off.png");
  },
  get MARKER_DEER_NORMAL_ON() {
    return require("./icons/marker-deer-normal-on.png");
  },
  // State is written differently from the OFF and ON markers: the bare key is the resting image
  // and _ACTIVE is added for the other. The station and virtual markers follow this second scheme
  // too, so one key-building helper cannot serve both styles.
  get MARKER_DISABLED() {
    return require("./icons/marker-disabled.png");
  },
  get MARKER_DISABLED_ACTIVE() {
    return require("./icons/marker-disabled-active.png");
  },
  get MARKER_GBIKE_ACCENT_OFF() {
    return require("./icons/marker-gbike-accent-off.png");
  },
  get MARKER_GBIKE_ACCENT_ON() {
    return require("./icons/marker-gbike-accent-on.png");
  },
  get MARKER_GBIKE_NORMAL_OFF() {
    return require("./icons/marker-gbike-normal-off.png");
  },
  get MARKER_GBIKE_NORMAL_ON() {
    return require("./icons/marker-gbike-normal-on.png");
  },
  // The keys ending in _NO_SPACE have no _ACTIVE partner. Some, like this one, also have no
  // version without the ending: MARKER_GO_AROUND_TOWN is not a key, so the ending cannot simply be
  // stripped.
  get MARKER_GO_AROUND_TOWN_NO_SPACE() {
    return require("./icons/marker-go-around-town-no-space.png");
  },
  get MARKER_GRAPE_NO_SPACE() {
    return require("./icons/marker-grape-no-space.png");
  },
  get MARKER_KICK_ACCENT_OFF() {
    return require("./icons/marker-kick-accent-off.png");
  },
  get MARKER_KICK_ACCENT_ON() {
    return require("./icons/marker-kick-accent-on.png");
  },
  get MARKER_KICK_NORMAL_OFF() {
    return require("./icons/marker-kick-normal-off.png");
  },
  get MARKER_KICK_NORMAL_ON() {
    return require("./icons/marker-kick-normal-on.png");
  },
  get MARKER_SPOT_ACCENT_OFF() {
    return require("./icons/marker-spot-accent-off.png");
  },
  get MARKER_SPOT_ACCENT_ON() {
    return require("./icons/marker-spot-accent-on.png");
  },
  // SPOT is the one group of the OFF and ON style with a third tone. It is spelled DISABLE, not
  // DISABLED, so a key built with the longer word matches nothing.
  get MARKER_SPOT_DISABLE_OFF() {
    return require("./icons/marker-spot-disable-off.png");
  },
  get MARKER_SPOT_DISABLE_ON() {
    return require("./icons/marker-spot-disable-on.png");
  },
  get MARKER_SPOT_NORMAL_OFF() {
    return require("./icons/marker-spot-normal-off.png");
  },
  get MARKER_SPOT_NORMAL_ON() {
    return require("./icons/marker-spot-normal-on.png");
  },
  get MARKER_SPOT_SHADOW() {
    return require("./icons/marker-spot-shadow.png");
  },
  get MARKER_SPOT_SHADOWLESS() {
    return require("./icons/marker-spot-shadowless.png");
  },
  // Station markers add an optional kind and then an optional _ACTIVE, in that order. A grape
  // station that is active is MARKER_STATION_GRAPE_ACTIVE; putting ACTIVE before the kind gives no
  // valid key.
  get MARKER_STATION() {
    return require("./icons/marker-station.png");
  },
  get MARKER_STATION_ACTIVE() {
    return require("./icons/marker-station-active.png");
  },
  // FARM occurs for stations only in this form. There is no MARKER_STATION_FARM and no active
  // version to switch to.
  get MARKER_STATION_FARM_NO_SPACE() {
    return require("./icons/marker-station-farm-no-space.png");
  },
  get MARKER_STATION_FAVORITE() {
    return require("./icons/marker-station-favorite.png");
  },
  get MARKER_STATION_FAVORITE_ACTIVE() {
    return require("./icons/marker-station-favorite-active.png");
  },
  get MARKER_STATION_GRAPE() {
    return require("./icons/marker-station-grape.png");
  },
  get MARKER_STATION_GRAPE_ACTIVE() {
    return require("./icons/marker-station-grape-active.png");
  },
  get MARKER_STATION_KICKBOARD() {
    return require("./icons/marker-station-kickboard.png");
  },
  get MARKER_STATION_KICKBOARD_ACTIVE() {
    return require("./icons/marker-station-kickboard-active.png");
  },
  // The benefit variant extends KICKBOARD and exists for stations but not for virtual markers, so
  // code that handles both families needs another image for the virtual case.
  get MARKER_STATION_KICKBOARD_BENEFIT() {
    return require("./icons/marker-station-kickboard-benefit.png");
  },
  get MARKER_STATION_KICKBOARD_BENEFIT_ACTIVE() {
    return require("./icons/marker-station-kickboard-benefit-active.png");
  },
  get MARKER_STATION_NO_SPACE() {
    return require("./icons/marker-station-no-space.png");
  },
  get MARKER_SWING_ACCENT_OFF() {
    return require("./icons/marker-swing-accent-off.png");
  },
  get MARKER_SWING_ACCENT_ON() {
    return require("./icons/marker-swing-accent-on.png");
  },
  get MARKER_SWING_NORMAL_OFF() {
    return require("./icons/marker-swing-normal-off.png");
  },
  get MARKER_SWING_NORMAL_ON() {
    return require("./icons/marker-swing-normal-on.png");
  },
  // Virtual markers mirror the station ones for the plain, FAVORITE, GRAPE and KICKBOARD kinds,
  // each with an _ACTIVE partner. Swapping STATION for VIRTUAL in a key is valid for those eight
  // names but not for the benefit kind.
  get MARKER_VIRTUAL() {
    return require("./icons/marker-virtual.png");
  },
  get MARKER_VIRTUAL_ACTIVE() {
    return require("./icons/marker-virtual-active.png");
  },
  get MARKER_VIRTUAL_FAVORITE() {
    return require("./icons/marker-virtual-favorite.png");
  },
  get MARKER_VIRTUAL_FAVORITE_ACTIVE() {
    return require("./icons/marker-virtual-favorite-active.png");
  },
  get MARKER_VIRTUAL_GRAPE() {
    return require("./icons/marker-virtual-grape.png");
  },
  get MARKER_VIRTUAL_GRAPE_ACTIVE() {
    return require("./icons/marker-virtual-grape-active.png");
  },
  // The _NO_SPACE variants do not line up between the families: virtual markers have a GRAPE one,
  // while stations have a FARM one. Apart from the plain MARKER_VIRTUAL_NO_SPACE and
  // MARKER_STATION_NO_SPACE, one name cannot be turned into the other.
  get MARKER_VIRTUAL_GRAPE_NO_SPACE() {
    return require("./icons/marker-virtual-grape-no-space.png");
  },
  get MARKER_VIRTUAL_KICKBOARD() {
    return require("./icons/marker-virtual-kickboard.png");
  },
  get MARKER_VIRTUAL_KICKBOARD_ACTIVE() {
    return require("./icons/marker-virtual-kickboard-active.png");
  },
  get MARKER_VIRTUAL_NO_SPACE() {
    return require("./icons/marker-virtual-no-space.png");
  },
  // Virtual spots come in the NORMAL tone alone, with OFF and ON. The ACCENT and DISABLE tones of
  // MARKER_SPOT have no virtual counterpart, so a caller must map those tones to NORMAL or to
  // another marker.
  get MARKER_VIRTUAL_SPOT_NORMAL_OFF() {
    return require("./icons/marker-virtual-spot-normal-off.png");
  },
  get MARKER_VIRTUAL_SPOT_NORMAL_ON() {
    return require("./icons/marker-virtual-spot-normal-on.png");
  },
  get MARKER_XING_ACCENT_OFF() {
    return require("./icons/marker-xing-accent-off.png");
  },
  get MARKER_XING_ACCENT_ON() {
    return require("./icons/marker-xing-accent-on.png");
  },
  get MARKER_XING_NORMAL_OFF() {
    return require("./icons/marker-xing-normal-off.png");
  },
  get MARKER_XING_NORMAL_ON() {
    return require("./icons/marker-xing-normal-on.png");
  },
  get MENU() {
    return require("./icons/menu.png");
  },
  get MISSION_COMPLETE_STAMP() {
    return require("./icons/mission-complete-stamp.png");
  },
  get MOBILE_COUPON() {
    return require("./icons/mobile-coupon.png");
  },
  get MODAL_SHARED_SPOT() {
    return require("./icons/modal-shared-spot.png");
  },
  get MODAL_SHARED_SPOT_OWNER() {
    return require("./icons/modal-shared-spot-owner.png");
  },
  get MODAL_STATION() {
    return require("./icons/modal-station.png");
  },
  get MORE() {
    return require("./icons/more.png");
  },
  // Navigation icons spell out both states, so there is no bare NAV_HOME to fall back on. A
  // selected flag maps directly: true gives NAV_HOME_ACTIVE and false gives NAV_HOME_INACTIVE, and
  // the same holds for the other NAV_ names.
  get NAV_HOME_ACTIVE() {
    return require("./icons/nav-home-active.png");
  },
  get NAV_HOME_INACTIVE() {
    return require("./icons/nav-home-inactive.png");
  },
  get NAV_MAP_ACTIVE() {
    return require("./icons/nav-map-active.png");
  },
  get NAV_MAP_INACTIVE() {
    return require("./icons/nav-map-inactive.png");
  },
  get NAV_MENU_ACTIVE() {
    return require("./icons/nav-menu-active.png");
  },
  get NAV_MENU_INACTIVE() {
    return require("./icons/nav-menu-inactive.png");
  },
  get NAV_MISSION_ACTIVE() {
    return require("./icons/nav-mission-active.png");
  },
  get NAV_MISSION_INACTIVE() {
    return require("./icons/nav-mission-inactive.png");
  },
  get NAV_POINT_ACTIVE() {
    return require("./icons/nav-point-active.png");
  },
  get NAV_POINT_INACTIVE() {
    return require("./icons/nav-point-inactive.png");
  },
  get NAV_REWARD_ACTIVE() {
    return require("./icons/nav-reward-active.png");
  },
  get NAV_REWARD_INACTIVE() {
    return require("./icons/nav-reward-inactive.png");
  },
  get NEW_CIRCLE() {
    return require("./icons/new-circle-red.png");
  },
  // The digit is part of the name and marks a separate file; it is neither a size nor a count. In
  // the file name it follows the colour, as new-circle-red2.png.
  get NEW_CIRCLE2() {
    return require("./icons/new-circle-red2.png");
  },
  get NEXT_BUTTON() {
    return require("./icons/next-button.png");
  },
  get NOTI_CHANGE_OWNER() {
    return require("./icons/noti-change-owner.png");
  },
  get NOTI_COMMENT() {
    return require("./icons/noti-comment.png");
  },
  get NOTI_COMMUNITY_CHECK() {
    return require("./icons/noti-community-check.png");
  },
  get NOTI_COMMUNITY_NOTI() {
    return require("./icons/noti-community-noti.png");
  },
  // NOTI_COUPON and NOTI_COUPON_NOTI are two images, as are the GOLDEN_CHANCE pair. The _NOTI
  // ending cannot be added or removed freely, though: NOTI_COMMUNITY_NOTI and NOTI_SPOT_NOTI have
  // no shorter form.
  get NOTI_COUPON() {
    return require("./icons/noti-coupon.png");
  },
  get NOTI_COUPON_NOTI() {
    return require("./icons/noti-coupon-noti.png");
  },
  get NOTI_DEAD_SPOT() {
    return require("./icons/noti-dead-spot.png");
  },
  get NOTI_DELIVERY() {
    return require("./icons/noti-delivery.png");
  },
  get NOTI_DEVICE() {
    return require("./icons/noti-device.png");
  },
  get NOTI_FLAG() {
    return require("./icons/noti-flag.png");
  },
  get NOTI_GOLDEN_CHANCE() {
    return require("./icons/noti-golden-chance.png");
  },
  get NOTI_GOLDEN_CHANCE_NOTI() {
    return require("./icons/noti-golden-chance-noti.png");
  },
  get NOTI_ORVESTA() {
    return require("./icons/noti-orvesta.png");
  },
  get NOTI_OWNER() {
    return require("./icons/noti-owner.png");
  },
  get NOTI_PUZZLE() {
    return require("./icons/noti-puzzle.png");
  },
  get NOTI_ROULETTE() {
    return require("./icons/noti-roulette.png");
  },
  get NOTI_SETTING() {
    return require("./icons/noti-setting.png");
  },
  get NOTI_SPOT_NOTI() {
    return require("./icons/noti-spot-noti.png");
  },
  get NOTI_STAMP() {
    return require("./icons/noti-stamp.png");
  },
  get NOTI_STORE() {
    return require("./icons/noti-store.png");
  },
  get NOTICE_HORN() {
    return require("./icons/notice-horn.png");
  },
  // The NOTIFICATION_ names are a separate set from the NOTI_ names above, not longer spellings of
  // them. NOTIFICATION_GRAPE exists and NOTI_GRAPE does not, so code that maps an event to an icon
  // has to name the full key.
  get NOTIFICATION() {
    return require("./icons/notification.png");
  },
  get NOTIFICATION_BELL_GRAY() {
    return require("./icons/notification-bell-gray.png");
  },
  get NOTIFICATION_COMMUNITY_REPORT() {
    return require("./icons/notification-community-report.png");
  },
  get NOTIFICATION_GRAPE() {
    return require("./icons/notification-grape.png");
  },
  get NOTIFICATION_GRAPE_NOTI() {
    return require("./icons/notification-grape-noti.png");
  },
  get NOTIFICATION_LIKE() {
    return require("./icons/notification-like.png");
  },
  get NOTIFICATION_SPOT() {
    return require("./icons/notification-spot.png");
  },
  get NOTIFICATION_SPOT_REGISTRATION() {
    return require("./icons/notification-spot-registration.png");
  },
  get ONE() {
    return require("./icons/one.png");
  },
  get ONE_TRACK() {
    return require("./icons/one-track.png");
  },
  get ORVESTA_X_XINGXING() {
    return require("./icons/orvesta-x-xingxing.png");
  },
  get PATH_DOT() {
    return require("./icons/path-dot.png");
  },
  // Here the sized key stands next to an unsized one that has its own file. PATH_DOT makes no
  // statement about its dimensions, so do not assume it is 27x27.
  get PATH_DOT_27X27() {
    return require("./icons/path-dot-27x27.png");
  },
  get PENCIL() {
    return require("./icons/pencil.png");
  },
  get PENCIL_PURPLE() {
    return require("./icons/pencil-purple.png");
  },
  get PERSONAL_FARM_MARKER() {
    return require("./icons/personal-farm-marker.png");
  },
  // Personal and shared spots offer the same set of variants, so PERSONAL and SHARED can be
  // exchanged in any of these PERSONAL_SPOT keys. GOLD_POINT exists just in its disabled form in
  // both sets: the enabled form has no key.
  get PERSONAL_SPOT() {
    return require("./icons/personal-spot.png");
  },
  get PERSONAL_SPOT_DISABLED() {
    return require("./icons/personal-spot-disabled.png");
  },
  get PERSONAL_SPOT_GOLD_POINT_DISABLED() {
    return require("./icons/personal-spot-gold-point-disabled.png");
  },
  get PERSONAL_SPOT_MARKER() {
    return require("./icons/personal-spot-marker.png");
  },
  get PERSONAL_SPOT_POINT() {
    return require("./icons/personal-spot-point.png");
  },
  get PERSONAL_SPOT_POINT_DISABLED() {
    return require("./icons/personal-spot-point-disabled.png");
  },
  get PIN() {
    return require("./icons/pin.png");
  },
  get PLUS() {
    return require("./icons/plus.png");
  },
  get POINT_COIN() {
    return require("./icons/point-coin.png");
  },
  // The bare POINT_COIN is the enabled image, and only the disabled state is spelled out. There is
  // no POINT_COIN_ENABLED.
  get POINT_COIN_DISABLED() {
    return require("./icons/point-coin-disabled.png");
  },
  get POINT_LABEL() {
    return require("./icons/point-label.png");
  },
  get POSTING_HASHTAG() {
    return require("./icons/posting-hashtag.png");
  },
  get POSTING_IMAGE() {
    return require("./icons/posting-image.png");
  },
  get POSTING_NAVI() {
    return require("./icons/posting-navi.png");
  },
  get POSTING_POINT() {
    return require("./icons/posting-point.png");
  },
  // Provider icons always name their state, ACTIVE or INACTIVE, for nine providers. ALPACA and
  // MOBY appear here but have no MARKER_ images, so a provider name that works for this prefix may
  // still fail for the map markers.
  get PROVIDER_ALPACA_ACTIVE() {
    return require("./icons/provider-alpaca-active.png");
  },
  get PROVIDER_ALPACA_INACTIVE() {
    return require("./icons/provider-alpaca-inactive.png");
  },
  get PROVIDER_BEAM_ACTIVE() {
    return require("./icons/provider-beam-active.png");
  },
  get PROVIDER_BEAM_INACTIVE() {
    return require("./icons/provider-beam-inactive.png");
  },
  get PROVIDER_DAYRIDER_ACTIVE() {
    return require("./icons/provider-dayrider-active.png");
  },
  get PROVIDER_DAYRIDER_INACTIVE() {
    return require("./icons/provider-dayrider-inactive.png");
  },
  get PROVIDER_DEER_ACTIVE() {
    return require("./icons/provider-deer-active.png");
  },
  get PROVIDER_DEER_INACTIVE() {
    return require("./icons/provider-deer-inactive.png");
  },
  get PROVIDER_GBIKE_ACTIVE() {
    return require("./icons/provider-gbike-active.png");
  },
  get PROVIDER_GBIKE_INACTIVE() {
    return require("./icons/provider-gbike-inactive.png");
  },
  get PROVIDER_KICK_ACTIVE() {
    return require("./icons/provider-kick-active.png");
  },
  get PROVIDER_KICK_INACTIVE() {
    return require("./icons/provider-kick-inactive.png");
  },
  get PROVIDER_MOBY_ACTIVE() {
    return require("./icons/provider-moby-active.png");
  },
  get PROVIDER_MOBY_INACTIVE() {
    return require("./icons/provider-moby-inactive.png");
  },
  // The one provider key without a state. Code that appends _ACTIVE or _INACTIVE has to handle
  // NONE first, because PROVIDER_NONE_ACTIVE would read as undefined.
  get PROVIDER_NONE() {
    return require("./icons/provider-none.png");
  },
  get PROVIDER_SWING_ACTIVE() {
    return require("./icons/provider-swing-active.png");
  },
  get PROVIDER_SWING_INACTIVE() {
    return require("./icons/provider-swing-inactive.png");
  },
  get PROVIDER_XING_ACTIVE() {
    return require("./icons/provider-xing-active.png");
  },
  get PROVIDER_XING_INACTIVE() {
    return require("./icons/provider-xing-inactive.png");
  },
  get PUSH_PIN() {
    return require("./icons/push-pin.png");
  },
  get QR() {
    return require("./icons/png.png");
  },
  get QR_BACKGROUND() {
    return require("./icons/qr-background.png");
  },
  get QR_SCANNER() {
    return require("./icons/qr-scanner.png");
  },
  get QUESTION_CIRCLE() {
    return require("./icons/question-circle.png");
  },
  get QUESTION_CIRCLE_PURPLE() {
    return require("./icons/question-circle-purple.png");
  },
  // A separate drawing from QUESTION_CIRCLE with its own file. The digit joins the word without an
  // underscore, and the key sorts after QUESTION_CIRCLE_PURPLE because underscores come before
  // digits in this list.
  get QUESTION_CIRCLE2() {
    return require("./icons/question-circle2.png");
  },
  get RADIO() {
    return require("./icons/radio.png");
  },
  get REAL_GRAPE() {
    return require("./icons/real-grape.png");
  },
  get REDO() {
    return require("./icons/redo.png");
  },
  get REFRESH() {
    return require("./icons/refresh.png");
  },
  get REFRESH_BOLD() {
    return require("./icons/refresh-bold.png");
  },
  get REFRESH_MAP() {
    return require("./icons/refresh-map.png");
  },
  // ACTIVE sits in the middle of the REGION_ names and is not a switchable state: no
  // REGION_INACTIVE_ keys exist to pair with them.
  get REGION_ACTIVE_CHECK_IN() {
    return require("./icons/region-active-check-in.png");
  },
  get REGION_ACTIVE_HOT_SPOT() {
    return require("./icons/region-active-hot-spot.png");
  },
  get REGION_ACTIVE_MOUNT() {
    return require("./icons/region-active-mount.png");
  },
  get REGION_ACTIVE_MOUNT_CIRCLE() {
    return require("./icons/region-active-mount-circle.png");
  },
  // The two device pictures are numbered from 1 with no underscore before the digit. A loop over a
  // zero-based index has to add one: index 0 gives RENTAL_GUIDE_DEVICE1 and index 1 gives
  // RENTAL_GUIDE_DEVICE2.
  get RENTAL_GUIDE_DEVICE1() {
    return require("./icons/rental-guide-device1.png");
  },
  get RENTAL_GUIDE_DEVICE2() {
    return require("./icons/rental-guide-device2.png");
  },
  // As with BENEFIT, the bare name loads a 24x24 file. No other size of this drawing has a key.
  get REWARD() {
    return require("./icons/reward-24x24.png");
  },
  get REWARD_POINT_AD_ASSET() {
    return require("./icons/reward-point-ad-asset.png");
  },
  get ROULETTE() {
    return require("./icons/roulette.png");
  },
  get ROULETTE_LOGO() {
    return require("./icons/roulette-logo.png");
  },
  get ROULETTE_START() {
    return require("./icons/roulette-start.png");
  },
  get SEARCH() {
    return require("./icons/search.png");
  },
  get SEED() {
    return require("./icons/seed.png");
  },
  get SEED_YELLOW_CIRCLE() {
    return require("./icons/seed-yellow-circle.png");
  },
  get SEEDS_PURPLE_CIRCLE() {
    return require("./icons/seeds-purple-circle.png");
  },
  get SEND() {
    return require("./icons/send.png");
  },
  get SETTINGS() {
    return require("./icons/settings.png");
  },
  get SHARE() {
    return require("./icons/share.png");
  },
  get SHARED_FARM_MARKER() {
    return require("./icons/shared-farm-marker.png");
  },
  get SHARED_SPOT() {
    return require("./icons/shared-spot.png");
  },
  get SHARED_SPOT_DISABLED() {
    return require("./icons/shared-spot-disabled.png");
  },
  get SHARED_SPOT_GOLD_POINT_DISABLED() {
    return require("./icons/shared-spot-gold-point-disabled.png");
  },
  get SHARED_SPOT_MARKER() {
    return require("./icons/shared-spot-marker.png");
  },
  get SHARED_SPOT_POINT() {
    return require("./icons/shared-spot-point.png");
  },
  get SHARED_SPOT_POINT_DISABLED() {
    return require("./icons/shared-spot-point-disabled.png");
  },
  get SHINING() {
    return require("./icons/shining.png");
  },
  get SHUTTER() {
    return require("./icons/shutter.png");
  },
  get SLOT_ERROR() {
    return require("./icons/slot-error.png");
  },
  // Each of the four sign-in brands has a plain and a circle version, and CIRCLE goes before the
  // brand: SOCIAL_CIRCLE_APPLE, not SOCIAL_APPLE_CIRCLE.
  get SOCIAL_APPLE() {
    return require("./icons/social-apple.png");
  },
  get SOCIAL_CIRCLE_APPLE() {
    return require("./icons/social-circle-apple.png");
  },
  get SOCIAL_CIRCLE_GOOGLE() {
    return require("./icons/social-circle-google.png");
  },
  get SOCIAL_CIRCLE_KAKAO() {
    return require("./icons/social-circle-kakao.png");
  },
  get SOCIAL_CIRCLE_NAVER() {
    return require("./icons/social-circle-naver.png");
  },
  get SOCIAL_GOOGLE() {
    return require("./icons/social-google.png");
  },
  get SOCIAL_KAKAO() {
    return require("./icons/social-kakao.png");
  },
  get SOCIAL_NAVER() {
    return require("./icons/social-naver.png");
  },
  get SPEECH_BUBBLE_GRAY() {
    return require("./icons/speech-bubble-gray.png");
  },
  get SPEECH_BUBBLE_PURPLE() {
    return require("./icons/speech-bubble-purple.png");
  },
  get SPEECH_BUBBLE_TAIL() {
    return require("./icons/speech-bubble-tail.png");
  },
  get SPOT_FILTER() {
    return require("./icons/spot-filter.png");
  },
  get STAMP() {
    return require("./icons/stamp.png");
  },
  get STAMP_CHECK_IN() {
    return require("./icons/stamp-check-in.png");
  },
  get STAMP_CHECK_IN_MISSION() {
    return require("./icons/stamp-check-in-mission.png");
  },
  get STAMP_DOCK_OFF() {
    return require("./icons/stamp-dock-off.png");
  },
  get STAMP_DOCK_ON() {
    return require("./icons/stamp-dock-on.png");
  },
  get STAMP_EVENT() {
    return require("./icons/stamp-event.png");
  },
  get STAMP_GO_AROUND_TOWN() {
    return require("./icons/stamp-go-around-town.png");
  },
  get STAMP_GRAPE() {
    return require("./icons/stamp-grape.png");
  },
  get STAMP_HIDE_AND_SEEK() {
    return require("./icons/stamp-hide-and-seek.png");
  },
  // Stars use FILL and LINE where the hearts use FILLED and LINE, so a helper shared by both
  // shapes cannot reuse the same suffix for the solid form.
  get STAR_FILL() {
    return require("./icons/star-fill.png");
  },
  get STAR_FILL_GRAY() {
    return require("./icons/star-fill-gray.png");
  },
  get STAR_LINE() {
    return require("./icons/star-line.png");
  },
  // Station and virtual groups each have a BIG and a SMALL cluster image. As with the kickboard
  // clusters, the limit between them is not defined here but belongs to the caller.
  get STATION_SPOT_GROUP_CLUSTER_BIG() {
    return require("./icons/station-spot-group-cluster-big.png");
  },
  get STATION_SPOT_GROUP_CLUSTER_SMALL() {
    return require("./icons/station-spot-group-cluster-small.png");
  },
  get STATION_SPOT_ICON() {
    return require("./icons/station-spot-icon.png");
  },
  get STOPWATCH() {
    return require("./icons/stopwatch.png");
  },
  get STORE() {
    return require("./icons/store.png");
  },
  get STORE_DARK_GRAY() {
    return require("./icons/store-dark-gray.png");
  },
  get STORE_GRAPE_HARVESTED() {
    return require("./icons/store-grape-harvested.png");
  },
  get STORE_GRAPE_PLANTABLE() {
    return require("./icons/store-grape-plantable.png");
  },
  get STORE_GRAPE_PLANTED() {
    return require("./icons/store-grape-platned.png");
  },
  get STORE_SPOT() {
    return require("./icons/store-spot.png");
  },
  // Store spots do not follow the personal and shared naming. The disabled plain spot is
  // STORE_SPOT_BASIC_DISABLED, although the enabled one is simply STORE_SPOT, and the point images
  // exist under PREMIUM alone.
  get STORE_SPOT_BASIC_DISABLED() {
    return require("./icons/store-spot-basic-disabled.png");
  },
  get STORE_SPOT_MARKER() {
    return require("./icons/store-spot-marker.png");
  },
  get STORE_SPOT_PREMIUM() {
    return require("./icons/store-spot-premium.png");
  },
  get STORE_SPOT_PREMIUM_POINT() {
    return require("./icons/store-spot-premium-point.png");
  },
  get STORE_SPOT_PREMIUM_POINT_DISABLED() {
    return require("./icons/store-spot-premium-point-disabled.png");
  },
  get STRAWBERRY_HEAD_CIRCLE_20X20() {
    return require("./icons/strawberry-head-circle-20x20.png");
  },
  get STRAWBERRY_HEAD_CIRCLE_60X60() {
    return require("./icons/strawberry-head-circle-60x60.png");
  },
  get SUBJECT_POINT_BLACK() {
    return require("./icons/subject-point-black.png");
  },
  get SUBJECT_POINT_GRAY() {
    return require("./icons/subject-point-gray.png");
  },
  // The TAB_BAR_ icons have one image per tab, without the ACTIVE and INACTIVE pair of the NAV_
  // icons. A selected look has to come from the caller, for instance through a tint colour.
  get TAB_BAR_COMMUNITY() {
    return require("./icons/tab-bar-community.png");
  },
  get TAB_BAR_HOME() {
    return require("./icons/tab-bar-home.png");
  },
  get TAB_BAR_MISSION() {
    return require("./icons/tab-bar-mission.png");
  },
  get TAB_BAR_MORE() {
    return require("./icons/tab-bar-more.png");
  },
  get TAB_BAR_REWARD() {
    return require("./icons/tab-bar-reward.png");
  },
  get TALK() {
    return require("./icons/talk.png");
  },
  get TOOLTIP_ARROW_GRAY() {
    return require("./icons/tooltip-arrow-gray.png");
  },
  get TOOLTIP_ARROW_GRAY2() {
    return require("./icons/tooltip-arrow-gray2.png");
  },
  get TOPIC() {
    return require("./icons/topic.png");
  },
  get TRASH() {
    return require("./icons/trash.png");
  },
  // The file is the "-primary" drawing, with that suffix dropped from the key just as in
  // ACCEPTED_CHECK and ACCEPTED_RADIO.
  get VERIFIED_CIRCLE() {
    return require("./icons/verified-circle-primary.png");
  },
  get VIRTUAL_SPOT_GROUP_CLUSTER_BIG() {
    return require("./icons/virtual-spot-group-cluster-big.png");
  },
  get VIRTUAL_SPOT_GROUP_CLUSTER_SMALL() {
    return require("./icons/virtual-spot-group-cluster-small.png");
  },
  get VISIBLE() {
    return require("./icons/visible.png");
  },
  get WARNING() {
    return require("./icons/warning.png");
  },
  // The waves come in five colours and there is no plain WAVES key, so a caller must always choose
  // a colour.
  get WAVES_BLACK() {
    return require("./icons/waves-black.png");
  },
  get WAVES_CREAM() {
    return require("./icons/waves-cream.png");
  },
  get WAVES_GRAY() {
    return require("./icons/waves-gray.png");
  },
  get WAVES_PURPLE() {
    return require("./icons/waves-purple.png");
  },
  get WAVES_WHITE() {
    return require("./icons/waves-white.png");
  },
  get WRITE() {
    return require("./icons/write.png");
  },
  get WRITER_BADGE() {
    return require("./icons/writer-badge.png");
  },
};

/**
 * A union of the literal key names, taken from the object itself so it cannot drift from the
 * entries. Removing or renaming a getter turns each typed use of the old name into a compile
 * error. A name that arrives as an ordinary string, such as one from a server, must be checked
 * before being treated as this type.
 */
export type IconName = keyof typeof pictures;

/**
 * The annotation matters because require is typed as returning any: without it, a wrong use of an
 * icon would go unnoticed by the compiler. It copies nothing, so the getters stay lazy. Spreading
 * this object or calling Object.values on it runs every getter and loads all the images at once,
 * whereas Object.keys runs none. Treat it as read-only: the entries have no setters, so assigning
 * to one throws in strict mode even though the type permits it.
 */
export const icons: Record<IconName, ImageRequireSource> = pictures;
