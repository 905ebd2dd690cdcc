import { useWindowDimensions } from "react-native";

import type { SpotBannerRow } from "@/api";
import { BannerCarousel } from "@/components";
import { navigationRef } from "@/navigation";
import { getSpotADBannerData, isOutBrowserADBanner, openWebLink } from "@/utils";

/** Leads out of the app when the banner's name says so, else to its screen. */
const open = async ({ name, landingPageType, landingPageReferenceId: id }: SpotBannerRow) => {
  if (name && isOutBrowserADBanner(name)) await openWebLink(getSpotADBannerData(name).url);
  else if (landingPageType && id) navigationRef.followLink({ name: landingPageType, params: { id } });
};

/** The pictures that lead to events, one after the other. */
export const EventBanners = ({ banners }: { banners: SpotBannerRow[] }) => {
  const { width } = useWindowDimensions();
  return (
    <BannerCarousel
      banners={banners}
      pictureOf={({ spotBannerMedia }) => spotBannerMedia?.bufferFullUrl}
      leadsSomewhere={({ name, landingPageType }) => !!landingPageType || isOutBrowserADBanner(name)}
      onPress={open}
      style={{ width, height: (width * 100) / 375 }}
    />
  );
};
