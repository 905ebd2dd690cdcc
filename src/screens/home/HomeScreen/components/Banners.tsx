import { StyleSheet } from "react-native";
import Animated, { Easing, useAnimatedStyle, withTiming } from "react-native-reanimated";

import { requestFetchHomeBanners } from "@/api";
import { useServerQuery } from "@/query";
import { useUserRegionStore } from "@/stores";

import { FEED_GAP, feedKeys } from "../feed";
import { filterBanners } from "../filterBanners";
import { AdBanners, AdBannersSkeleton, useSlideSize } from "./AdBanners";

const inStep = { duration: 175, easing: Easing.linear };

/** The advertisements for the chosen neighbourhood. Their room closes when there are none. */
export const Banners = () => {
  const region = useUserRegionStore((state) => state.region);
  const { data, isPending } = useServerQuery({
    key: feedKeys.banners,
    queryFn: requestFetchHomeBanners,
    staleTime: 0,
    gcTime: 0,
  });
  const banners = filterBanners(data?.rows ?? [], region ?? null);

  const { height } = useSlideSize();
  const isOpen = isPending || banners.length > 0;
  const room = useAnimatedStyle(() => ({
    height: withTiming(isOpen ? height : 0, inStep),
    marginBottom: withTiming(isOpen ? 0 : -FEED_GAP, inStep),
  }));
  return (
    <Animated.View style={[styles.room, room]}>
      {isPending ? <AdBannersSkeleton /> : banners.length > 0 && <AdBanners banners={banners} />}
    </Animated.View>
  );
};

const styles = StyleSheet.create({ room: { overflow: "hidden" } });
