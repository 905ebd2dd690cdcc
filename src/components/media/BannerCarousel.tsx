import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Carousel } from "react-native-reanimated-carousel";

import { colors } from "@/constants";
import { useIsInSight } from "@/hooks/useIsInSight";
import { useSingleFlight } from "@/hooks/useSingleFlight";

import { Pressable } from "../primitives/Pressable";
import { swipeSideways } from "../primitives/swipeSideways";
import { PageCount } from "./PageCount";
import { pageAt } from "./pageAt";
import { Photo } from "./Photo";

/** How long a banner stays. */
const INTERVAL = 3000;

type Props<Banner> = {
  banners: Banner[];
  pictureOf: (banner: Banner) => string | undefined;
  /** What it says to those who can't see it. */
  nameOf?: (banner: Banner) => string | undefined;
  leadsSomewhere: (banner: Banner) => boolean;
  /** While a promise that it gave is pending, further presses are ignored. */
  onPress: (banner: Banner) => unknown;
  /** Tells in a corner which of how many is on show. */
  showsCount?: boolean;
  /** Its width and height. */
  style: StyleProp<ViewStyle>;
  /** Of each banner's corners. */
  radius?: number;
};

/** Wide pictures that lead somewhere, one after the other by themselves. */
export const BannerCarousel = <Banner,>({
  banners,
  pictureOf,
  nameOf,
  leadsSomewhere,
  onPress,
  showsCount = true,
  style,
  radius = 0,
}: Props<Banner>) => {
  const [page, setPage] = useState(0);
  const press = useSingleFlight(onPress);
  const hasMore = banners.length > 1;
  const isInSight = useIsInSight();
  return (
    <View>
      <Carousel
        data={banners}
        loop={hasMore}
        autoplay={hasMore && isInSight}
        autoplayInterval={INTERVAL}
        style={style}
        onConfigurePanGesture={swipeSideways}
        onProgressChange={(progress) => setPage(pageAt(progress, banners.length))}
        renderItem={({ item: banner, index }) => (
          <Pressable
            hitSlop={0}
            disabled={!leadsSomewhere(banner)}
            onPress={() => press(banner)}
            accessibilityRole="link"
            accessibilityLabel={`${nameOf?.(banner) || "배너"} ${index + 1}/${banners.length}`}
            style={[styles.slide, { borderRadius: radius }]}
          >
            <Photo source={pictureOf(banner) ?? null} style={styles.picture} />
          </Pressable>
        )}
      />
      {showsCount && <PageCount page={page} totalPage={banners.length} />}
    </View>
  );
};

const styles = StyleSheet.create({
  slide: { flex: 1, overflow: "hidden" },
  // Darker than other pictures' ground: until the banner is there, it holds the count and the band's place.
  picture: { flex: 1, backgroundColor: colors.GRAY3 },
});
