/*
 * Shows the home banners as a carousel and carries a press to its destination. The slide size
 * comes from the window width, and the skeleton uses the same hook, so the feed doesn't jump when
 * the pictures replace it. The carousel reports its progress, which becomes the page number in the
 * corner. A press goes through a single-flight wrapper to one handler, which logs the click and
 * then picks a web page, a community subject or a screen.
 */
import { useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Carousel } from "react-native-reanimated-carousel";

import { customHomeEventCategories, sendCustomDetailEvent } from "@/analytics";
import { type HomeBannerRow, requestFetchSubjectByTitle } from "@/api";
import { Photo, Pressable, Skeleton, Typography } from "@/components";
import { radii } from "@/constants";
import {
  getCommunityADBannerTitle,
  getSpotADBannerData,
  isCommunityADBanner,
  isOutBrowserADBanner,
  useSingleFlight,
} from "@/hooks";
import { navigationRef } from "@/navigation";
import { useCommunityStore } from "@/stores";
import { openWebLink } from "@/utils";

/** How long a banner stays. */
const INTERVAL = 3000;
const RADIUS = 16;

/**
 * The feed has 20 points of padding on either side, hence the 40 taken off. The height keeps a
 * ratio of 335 to 100: a window 375 wide gives a slide of 335 by 100, one 442 wide gives 402 by
 * 120.
 */
export const useSlideSize = () => {
  const width = useWindowDimensions().width - 40;
  return { width, height: (width * 100) / 335 };
};

/**
 * Looks the subject up by its title and takes the first row; with no match it stays where it is.
 * The subject goes into the store before the navigation, so that the community tab finds it
 * already selected.
 */
const openSubject = async (title: string) => {
  const { rows } = await requestFetchSubjectByTitle(title);
  if (!rows.length) return;
  useCommunityStore.getState().setSelectedSubject(rows[0]);
  navigationRef.navigate("MainTab", { screen: "Community" });
};

/** Leads out of the app or to a community subject when the banner's name says so, else to its screen. */
const open = async ({ id, name, landingPageType, landingPageReferenceId }: HomeBannerRow) => {
  // Sent before the destination is chosen, so a press that leads nowhere is counted too. The label
  // is the first ten characters of the name, or the id when the name is missing or empty.
  sendCustomDetailEvent({
    key: customHomeEventCategories.HOME_BANNER_BTN,
    action: "click",
    label: name ? name.slice(0, 10) : String(id),
  });
  // The name is tested before the landing page, so a banner whose name marks it as a web or
  // community one ignores its landing fields. A failed subject lookup is swallowed and leaves the
  // user on the feed.
  if (name && isOutBrowserADBanner(name)) await openWebLink(getSpotADBannerData(name).url);
  else if (name && isCommunityADBanner(name)) await openSubject(getCommunityADBannerTitle(name)).catch(() => {});
  else if (landingPageType && landingPageReferenceId) {
    // Screens know their subjects by number; the service may send a text.
    const reference = Number(landingPageReferenceId) || landingPageReferenceId;
    // "12" becomes 12, while a text such as "abc" gives NaN and is passed on unchanged. "0" stays
    // a text as well, since 0 is falsy.
    navigationRef.navigateTo({ name: landingPageType, params: { id: reference } });
  }
};

/** The pictures at the top of the feed, one after the other. */
export const AdBanners = ({ banners }: { banners: HomeBannerRow[] }) => {
  const [page, setPage] = useState(0);
  const press = useSingleFlight(open);
  // A single banner neither loops nor plays by itself, and gets no page count.
  const hasMore = banners.length > 1;
  return (
    <View>
      <Carousel
        data={banners}
        loop={hasMore}
        autoplay={hasMore}
        autoplayInterval={INTERVAL}
        style={[styles.carousel, useSlideSize()]}
        onConfigurePanGesture={(pan) => {
          // The carousel takes the gesture after 10 points of sideways movement, which leaves
          // vertical drags to the feed around it.
          pan.activeOffsetX([-10, 10]);
          pan.config.touchAction = "pan-y";
        }}
        onProgressChange={(progress) => {
          // Progress is fractional and may round up past the last slide while looping: with three
          // banners, 2.6 rounds to 3, which is out of range and becomes 0, shown as 1/3.
          const next = Math.round(progress);
          setPage(next < banners.length ? next : 0);
        }}
        renderItem={({ item: banner, index }) => (
          <Pressable
            hitSlop={0}
            opacity={0.85}
            disabled={
              !banner.landingPageType && !isOutBrowserADBanner(banner.name) && !isCommunityADBanner(banner.name)
            }
            onPress={() => press(banner)}
            accessibilityRole="link"
            accessibilityLabel={`배너 ${index + 1}/${banners.length}`}
            style={styles.slide}
          >
            <Photo source={banner.homeBannerMedia.bufferFullUrl ?? null} style={styles.slide} />
          </Pressable>
        )}
      />
      {hasMore && (
        <View style={styles.count} pointerEvents="none">
          <Typography variant="LABEL3" color="WHITE">{`${page + 1}/${banners.length}`}</Typography>
        </View>
      )}
    </View>
  );
};

export const AdBannersSkeleton = () => <Skeleton {...useSlideSize()} style={styles.carousel} />;

const styles = StyleSheet.create({
  carousel: { borderRadius: RADIUS, overflow: "hidden" },
  slide: { flex: 1, borderRadius: RADIUS, overflow: "hidden" },
  count: {
    position: "absolute",
    top: 10,
    right: 10,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: radii.full,
    backgroundColor: "rgba(22, 25, 29, .4)",
  },
});
