import { type CheckInRow, requestFetchStoreBannerAd } from "@/api";
import { useDialog, useDownloadCouponListener, useStoreBookmarkListener } from "@/hooks";
import { BannerAd, build, changed, StoreSpot, StoreWithBannerAd } from "@/models";
import { queryClient, useServerQuery } from "@/query";
import { sleep } from "@/utils";

/** Advertisements that are slower than this are left out; nobody waits for them. */
const PATIENCE = 3000;

/** The stores that advertise at the spot, each with its coupon, and the ways to change what the user has of them. */
export const useStoreAds = ({ id, spotGroup }: CheckInRow) => {
  const { tellFailure } = useDialog();
  const spotGroupId = spotGroup?.id;
  /** Every check-in asks anew, so that no other spot's or day's stores show. */
  const key = ["requestFetchStoreCheckInBannerAd", spotGroupId, id];

  const { data: stores = [], isLoading } = useServerQuery({
    key,
    queryFn: async () => {
      const type = BannerAd.Type.SPOT_CHECK_IN;
      const answer = requestFetchStoreBannerAd({ spotGroupId: spotGroupId as number, type });
      const { rows } = await Promise.race([answer, sleep(PATIENCE).then(() => ({ rows: [] }))]);
      return build(StoreWithBannerAd, rows);
    },
    enabled: typeof spotGroupId === "number",
    retry: false,
    staleTime: Infinity,
    onFailed: tellFailure,
  });

  const change = (storeId: number, alter: (store: StoreWithBannerAd) => StoreWithBannerAd) =>
    queryClient.setQueryData<StoreWithBannerAd[]>(key, (shown) =>
      shown?.map((store) => (store.id === storeId ? alter(store) : store)),
    );
  const setBookmarked = (storeId: number, isBookmarked: boolean) =>
    change(storeId, (store) => changed<StoreWithBannerAd>(store, { isBookmarked }));
  const flipBookmark = (storeId: number) => change(storeId, (store) => store.toggleBookmarked());
  const setCoupon = (coupon: StoreSpot.Coupon) =>
    queryClient.setQueryData<StoreWithBannerAd[]>(key, (shown) =>
      shown?.map((store) => (store.coupon?.id === coupon.id ? changed<StoreWithBannerAd>(store, { coupon }) : store)),
    );

  // What happens on the pages of a store and of a coupon that were opened from here.
  useStoreBookmarkListener(({ spotId, isBookmarked }) => setBookmarked(spotId, !isBookmarked), [id]);
  useDownloadCouponListener(
    ({ spotId, coupon: row }) => {
      const coupon = build(StoreSpot.Coupon, row);
      if (!coupon.downloadedCoupon) return;
      if (coupon.couponTarget === StoreSpot.CouponTarget.ZZIM) setBookmarked(spotId, true);
      setCoupon(coupon);
    },
    [id],
  );

  return { key, stores, isLoading, setBookmarked, flipBookmark, setCoupon };
};

export type StoreAdvertising = ReturnType<typeof useStoreAds>;
