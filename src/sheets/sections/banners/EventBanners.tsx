/*
 * Draws banner pictures in a carousel as wide as the window, which advances by itself once there
 * is more than one, with a page counter on top. The carousel reports its progress, this is rounded
 * into `page`, and the counter reads that state. A press goes through `press` to `open`, which
 * leads either to a web link or to a screen of the app.
 */
import { useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Carousel } from "react-native-reanimated-carousel";

import type { SpotBannerRow } from "@/api";
import { Photo, Pressable, Typography } from "@/components";
import { radii } from "@/constants";
import { getSpotADBannerData, isOutBrowserADBanner, useSingleFlight } from "@/hooks";
import { navigationRef } from "@/navigation";
import { openWebLink } from "@/utils";

/** How long a banner stays. */
const INTERVAL = 3000;

/** Leads out of the app when the banner's name says so, else to its screen. */
const open = async ({ name, landingPageType, landingPageReferenceId: id }: SpotBannerRow) => {
  // The name is asked first, so a banner that also has a landing page still goes to the browser.
  // Without such a name both type and id are needed, and a press does nothing if either is empty.
  if (name && isOutBrowserADBanner(name)) await openWebLink(getSpotADBannerData(name).url);
  else if (landingPageType && id) navigationRef.navigateTo({ name: landingPageType, params: { id } });
};

/** The pictures that lead to events, one after the other. */
export const EventBanners = ({ banners }: { banners: SpotBannerRow[] }) => {
  const { width } = useWindowDimensions();
  const [page, setPage] = useState(0);
  const press = useSingleFlight(open);
  const hasMore = banners.length > 1;
  return (
    <View>
      <Carousel
        data={banners}
        loop={hasMore}
        autoplay={hasMore}
        autoplayInterval={INTERVAL}
        style={{ width, height: (width * 100) / 375 }}
        onConfigurePanGesture={(pan) => {
          // The carousel takes the finger only after 10 points sideways, which leaves taps to the
          // banner and vertical drags to whatever scrolls around it.
          pan.activeOffsetX([-10, 10]);
          // The same for a browser, which goes on scrolling vertically by itself.
          pan.config.touchAction = "pan-y";
        }}
        onProgressChange={(progress) => {
          const next = Math.round(progress);
          // Past the middle between the last banner and the first the rounding reaches the count:
          // of three banners, 2.6 becomes 3 and the counter is back at 1/3.
          setPage(next < banners.length ? next : 0);
        }}
        renderItem={({ item: banner, index }) => (
          <Pressable
            hitSlop={0}
            disabled={!banner.landingPageType && !isOutBrowserADBanner(banner.name)}
            onPress={() => press(banner)}
            accessibilityRole="link"
            accessibilityLabel={`배너 ${index + 1}/${banners.length}`}
            style={styles.slide}
          >
            <Photo source={banner.spotBannerMedia?.bufferFullUrl ?? null} style={styles.slide} />
          </Pressable>
        )}
      />
      <View style={styles.count} pointerEvents="none">
        <Typography variant="LABEL3" color="WHITE">{`${page + 1}/${banners.length}`}</Typography>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  slide: { flex: 1 },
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
