import type { StyleProp, ViewStyle } from "react-native";

import type { ColorName } from "@/constants";
import type { StoreSpot } from "@/models";
import type { RouteName } from "@/navigation";
import { useScreenNavigation } from "@/navigation/useScreenNavigation";

import { ListRow } from "../lists/ListRow";
import { CouponView } from "./CouponView";

type Props = {
  storeName: string;
  coupon: StoreSpot.Coupon;
  /** The colour of the page behind the ticket. */
  dotBackgroundColor?: ColorName;
  containerStyle?: StyleProp<ViewStyle>;
  /** The screen, where it follows a download that is made on the coupon's own page. */
  previous?: RouteName;
  /** Runs beside the way to the coupon's own page. */
  onOpen?: () => void;
  onDownload: () => void;
};

/** A coupon that a store offers, as it stands for the signed-in user. Its stub takes it, the rest opens it. */
export const StoreCouponView = (props: Props) => (
  <ListRow item={props.coupon} render={({ item }) => <Ticket {...props} coupon={item} />} />
);

const Ticket = ({ coupon, previous, onOpen, onDownload, ...props }: Props) => {
  const navigation = useScreenNavigation();
  const { id, name, couponContent, downloadDueAt, dday, isDownloaded, downloadedCoupon } = coupon;
  return (
    <CouponView
      couponName={name}
      couponContent={couponContent}
      downloadDueAt={downloadDueAt}
      dday={dday}
      usedAt={downloadedCoupon?.usedAt}
      expiredAt={downloadedCoupon?.expiredAt ?? downloadDueAt}
      expired={downloadedCoupon?.isExpired}
      used={downloadedCoupon?.isUsed}
      downloaded={isDownloaded}
      onPressLeft={() => {
        onOpen?.();
        navigation.navigate("Coupon", { id: downloadedCoupon?.id ?? id, isDownloaded, previous });
      }}
      onPressRight={isDownloaded ? undefined : onDownload}
      {...props}
    />
  );
};
