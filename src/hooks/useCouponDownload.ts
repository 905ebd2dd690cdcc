import { AppError, requestAddBookmarkStoreSpot, requestDownloadCoupon, requestFetchStoreCouponRows } from "@/api";
import { COUPON_DOWNLOAD_ERRORS } from "@/constants";
import type { StoreCouponRow } from "@/models";
import { useEvent } from "@/platform/useEvent";
import { useSnackBarStore } from "@/stores";

import { useCreateOnce } from "./useCreateOnce";
import { useDialog } from "./useDialog";

type CouponDownload = { couponId?: number; spotId?: number; onBookmarked?: () => void };

/** The coupon as its store knows it, once it is the user's. */
const findTaken = async (couponId: number, storeId?: number): Promise<StoreCouponRow | undefined> => {
  if (storeId === undefined) return undefined;
  const coupons = await requestFetchStoreCouponRows(storeId);
  return coupons.find(({ id, isDownloaded }) => id === couponId && isDownloaded);
};

/**
 * Takes a store's coupon and tells how it went; some are only for those who have bookmarked the store. A failure that it
 * has no words for is raised.
 */
export const useCouponDownload = () => {
  const { alert, confirm } = useDialog();
  const createOnce = useCreateOnce<StoreCouponRow>();

  const download = async (couponId: number, storeId?: number): Promise<StoreCouponRow> => {
    const coupon = await createOnce({
      contents: couponId,
      create: async (deed) => (await requestDownloadCoupon(couponId, deed)).data.row,
      find: async (isNew) => {
        const taken = await findTaken(couponId, storeId);
        return isNew({ createdAt: taken?.downloadedCoupon?.useStartedAt }) ? taken : undefined;
      },
    });
    useSnackBarStore.getState().show({ label: "쿠폰을 받았습니다.", position: "top" });
    return coupon;
  };

  /** Whoever has the coupon already gets that copy. */
  const tellRefusal = async (failure: unknown, couponId: number, storeId?: number): Promise<StoreCouponRow | null> => {
    switch (AppError.from(failure).errorCode) {
      case COUPON_DOWNLOAD_ERRORS.ALREADY_DOWNLOADED_COUPON:
        useSnackBarStore.getState().show({ label: "이미 쿠폰을 받았습니다.", position: "top" });
        return (await findTaken(couponId, storeId)) ?? null;
      case COUPON_DOWNLOAD_ERRORS.INVALID_DOWNLOAD_COUPON_STATE:
        void alert("아쉽지만 해당 쿠폰이\n모두 소진되었어요", "곧 다른 쿠폰으로 찾아올게요");
        return null;
      default:
        throw failure;
    }
  };

  const downloadAfterBookmark = async ({ couponId, spotId, onBookmarked }: CouponDownload & { couponId: number }) => {
    const isAgreed = await confirm(
      "매장을 즐겨찾기하고 쿠폰을\n다운로드 받을까요?",
      "이 쿠폰은 매장을 즐겨찾기하고\n다운받을 수 있어요",
      { altOK: "쿠폰 발급받기" },
    );
    if (!isAgreed) return null;
    if (spotId === undefined) {
      await alert("존재하지 않는 매장입니다.");
      return null;
    }
    await requestAddBookmarkStoreSpot(spotId);
    // The star stands, whatever comes of the coupon.
    onBookmarked?.();
    return download(couponId, spotId).catch((failure) => tellRefusal(failure, couponId, spotId));
  };

  const handleDownloadCoupon = useEvent(
    async ({ couponId, ...rest }: CouponDownload): Promise<StoreCouponRow | null> => {
      if (couponId === undefined) throw new Error("존재하지 않는 쿠폰입니다.");
      try {
        return await download(couponId, rest.spotId);
      } catch (failure) {
        const isForBookmarkers = AppError.from(failure).errorCode === COUPON_DOWNLOAD_ERRORS.INVALID_COUPON_TARGET;
        return isForBookmarkers
          ? downloadAfterBookmark({ couponId, ...rest })
          : tellRefusal(failure, couponId, rest.spotId);
      }
    },
  );

  return { handleDownloadCoupon };
};
