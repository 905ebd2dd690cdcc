import { useWindowDimensions } from "react-native";

import { customHomeEventCategories, sendClick } from "@/analytics";
import { type HomeBannerRow, requestFetchSubjectByTitle } from "@/api";
import { BannerCarousel, Skeleton } from "@/components";
import { navigationRef, type ScreenNavigation, useScreenNavigation } from "@/navigation";
import {
  getADBannerName,
  getCommunityADBannerTitle,
  getSpotADBannerData,
  isCommunityADBanner,
  isOutBrowserADBanner,
  openWebLink,
} from "@/utils";

const RADIUS = 16;

export const useSlideSize = () => {
  const width = useWindowDimensions().width - 40;
  return { width, height: (width * 100) / 335 };
};

const openSubject = async (title: string, navigation: ScreenNavigation) => {
  const [subject] = (await requestFetchSubjectByTitle(title)).rows;
  if (subject) navigation.navigate("MainTab", { screen: "Community", params: { subject } });
};

/** Leads out of the app or to a community subject when the banner's name says so, else to its screen. */
const open = async (
  { id, name, landingPageType, landingPageReferenceId }: HomeBannerRow,
  navigation: ScreenNavigation,
) => {
  sendClick(customHomeEventCategories.HOME_BANNER_BTN, { label: name ? name.slice(0, 10) : String(id) });
  if (name && isOutBrowserADBanner(name)) await openWebLink(getSpotADBannerData(name).url);
  else if (name && isCommunityADBanner(name)) {
    await openSubject(getCommunityADBannerTitle(name), navigation).catch(() => {});
  } else if (landingPageType && landingPageReferenceId) {
    navigationRef.followLink({ name: landingPageType, params: { id: landingPageReferenceId } });
  }
};

/** The pictures at the top of the feed. */
export const AdBanners = ({ banners }: { banners: HomeBannerRow[] }) => {
  const size = useSlideSize();
  const navigation = useScreenNavigation();
  return (
    <BannerCarousel
      banners={banners}
      pictureOf={({ homeBannerMedia }) => homeBannerMedia?.bufferFullUrl}
      nameOf={({ name }) => getADBannerName(name)}
      leadsSomewhere={({ name, landingPageType }) =>
        !!landingPageType || isOutBrowserADBanner(name) || isCommunityADBanner(name)
      }
      onPress={(banner) => open(banner, navigation)}
      showsCount={banners.length > 1}
      style={size}
      radius={RADIUS}
    />
  );
};

export const AdBannersSkeleton = () => <Skeleton {...useSlideSize()} style={{ borderRadius: RADIUS }} />;
