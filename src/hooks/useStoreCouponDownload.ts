import { useState } from "react";

import { build, type StoreCouponRow, StoreSpot } from "@/models";
import { queryClient, storeCouponsQuery, toQueryKey } from "@/query";

import { useCouponDownload } from "./useCouponDownload";
import { useDialog } from "./useDialog";
import { useSingleFlight } from "./useSingleFlight";

type Options = {
  /** Gets the coupon as it stands after the download. */
  onDownloaded?: (coupon: StoreSpot.Coupon, row: StoreCouponRow) => unknown;
  /** The coupon was only for those who have bookmarked the store, and now the user has. */
  onBookmarked?: (storeId: number) => void;
};

/** Downloads one coupon of a store at a time, for a screen that shows them. */
export const useStoreCouponDownload = ({ onDownloaded, onBookmarked }: Options = {}) => {
  const { handleDownloadCoupon } = useCouponDownload();
  const { tellFailure } = useDialog();
  const [isDownloading, setIsDownloading] = useState(false);

  const downloadCoupon = useSingleFlight(
    async (coupon: Pick<StoreSpot.Coupon, "id" | "isDownloaded">, storeId: number) => {
      if (coupon.isDownloaded) return;
      setIsDownloading(true);
      try {
        const row = await handleDownloadCoupon({
          couponId: coupon.id,
          spotId: storeId,
          onBookmarked: () => onBookmarked?.(storeId),
        });
        if (row) {
          const taken = build(StoreSpot.Coupon, row);
          queryClient.setQueryData<StoreSpot.Coupon[]>(toQueryKey(storeCouponsQuery(storeId).key), (shown) =>
            shown?.map((old) => (old.id === taken.id ? taken : old)),
          );
          onDownloaded?.(taken, row);
        }
      } catch (failure) {
        tellFailure(failure);
      }
      setIsDownloading(false);
    },
  );

  return { isDownloading, downloadCoupon };
};
