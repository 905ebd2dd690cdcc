/*
 * Shows the usable and the spent coupons as two tabs, where the route may name the tab to open.
 */
import { TabPages } from "@/components";
import { useLedTab } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";

import { AvailableCoupons } from "./components/AvailableCoupons";
import { UnavailableCoupons } from "./components/UnavailableCoupons";

const routes = [
  { key: "availableCoupon", title: "보유 쿠폰", Page: AvailableCoupons },
  { key: "unavailableCoupon", title: "사용/만료 쿠폰", Page: UnavailableCoupons },
];

/** The user's coupons of partner stores. */
export default function CouponsScreen() {
  const { setParams } = useScreenNavigation();
  const { tabIndex = -1 } = useScreenRoute<"Coupons">().params ?? {};
  // The default of -1 matches no route, so undefined is passed, as for any index out of range. A
  // tabIndex of 0 comes through as 0, which is a valid tab though falsy.
  const [index, setIndex] = useLedTab(routes[tabIndex] && tabIndex, () => setParams({ tabIndex: undefined }));

  return <TabPages tabs={routes} index={index} onChangeIndex={setIndex} renderPage={({ Page }) => <Page />} />;
}
