import { build, type StoreCouponRow, StoreSpot } from "@/models";
import { useEvent } from "@/platform/useEvent";
import { changeRow, storeCouponsQuery } from "@/query";

import { useCouponDownload } from "./useCouponDownload";
import { useSending } from "./useSending";

type Options = {
  /** Gets the coupon as it stands after the download. */
  onDownloaded?: (coupon: StoreSpot.Coupon, row: StoreCouponRow) => unknown;
  /** The coupon was only for those who have bookmarked the store, and now the user has. */
  onBookmarked?: (storeId: number) => void;
};

/** Downloads one coupon of a store at a time, for a screen that shows them. */
export const useStoreCouponDownload = ({ onDownloaded, onBookmarked }: Options = {}) => {
  const { handleDownloadCoupon } = useCouponDownload();
  const { isSending: isDownloading, send } = useSending();

  const downloadCoupon = useEvent((coupon: Pick<StoreSpot.Coupon, "id" | "isDownloaded">, storeId: number) => {
    if (coupon.isDownloaded) return;
    send(async () => {
      const row = await handleDownloadCoupon({
        couponId: coupon.id,
        spotId: storeId,
        onBookmarked: () => onBookmarked?.(storeId),
      });
      if (!row) return;
      const taken = build(StoreSpot.Coupon, row);
      changeRow(storeCouponsQuery(storeId).key, taken.id, () => taken);
      onDownloaded?.(taken, row);
    });
  });

  return { isDownloading, downloadCoupon };
};
