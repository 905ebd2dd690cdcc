/*
 * Shows advertising stores around a spot in two forms: plain lines in AdList and picture banners
 * in AdImageBanners. Both hand their stores to StoreSection and leave fetching, navigation and
 * bookmarks to the caller's functions. They pass the refresh on from three stores up, and
 * StoreSection draws its button only when it gets one: two stores show no button, three do.
 */
import { customSharedSpotEventCategories as events, sendClick } from "@/analytics";
import { AdBanner } from "@/components";
import type { SharedSpot, StoreWithBannerAd } from "@/models";

import { StoreLine, StoreSection } from "./StoreSection";

/** From how many advertisements on there are others to ask for. */
const FULL_COUNT = 3;

type AdListProps = {
  spot: SharedSpot;
  adList: StoreWithBannerAd[];
  isAdListFetching: boolean;
  onRefresh: () => unknown;
  navigateToStore: (id: number) => void;
};

/**
 * Shared by both forms, so that a store shows the same address in either; the lot number's address
 * steps in when there is no street address.
 */
const addressOf = ({ streetAddress, lotNumberAddress }: StoreWithBannerAd) => streetAddress || lotNumberAddress;

/** Advertising stores in a list. */
export const AdList = ({ spot, adList, isAdListFetching, onRefresh, navigateToStore }: AdListProps) => (
  <StoreSection
    title="근처 상점"
    isFetching={isAdListFetching}
    onRefresh={adList.length >= FULL_COUNT ? onRefresh : undefined}
  >
    {adList.map((store) => (
      <StoreLine
        key={store.id}
        name={store.name}
        address={addressOf(store)}
        media={store.bannerAds?.bannerAdMedia}
        onPress={() => {
          // The label names the spot whose page was open and not the store that was pressed.
          sendClick(events.TOWNSPOT_DETAIL_AD_LIST_BTN, { label: spot.name });
          navigateToStore(store.id);
        }}
      />
    ))}
  </StoreSection>
);

type AdImageBannersProps = {
  spot: SharedSpot;
  adImageBanners: StoreWithBannerAd[];
  isAdBannersFetching?: boolean;
  onRefresh: () => unknown;
  navigateToStore: (id: number) => void;
  /**
   * Gets the whole store, unlike navigateToStore, which gets just the id.
   */
  toggleBookmark: (store: StoreWithBannerAd) => void;
};

/** Advertising stores, each with the picture that it advertises with. */
export const AdImageBanners = ({
  spot,
  adImageBanners,
  isAdBannersFetching,
  onRefresh,
  navigateToStore,
  toggleBookmark,
}: AdImageBannersProps) => (
  <StoreSection
    title="방문해 보세요"
    isFetching={isAdBannersFetching}
    onRefresh={adImageBanners.length >= FULL_COUNT ? onRefresh : undefined}
  >
    {adImageBanners.map((store) => (
      <AdBanner
        key={store.id}
        name={store.name}
        address={addressOf(store)}
        media={store.bannerAds?.bannerAdMedia}
        isBookmarked={store.isBookmarked}
        hasCoupon={store.isOngoingCoupon}
        toggleBookmark={() => toggleBookmark(store)}
        navigateToStore={() => {
          // Has a key of its own, so presses on banners and on list lines are counted apart.
          sendClick(events.TOWNSPOT_DETAIL_AD_BANNER_BTN, { label: spot.name });
          navigateToStore(store.id);
        }}
      />
    ))}
  </StoreSection>
);
