import { useEffect, useState } from "react";

import { TabPages } from "@/components";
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
  const { tabIndex } = useScreenRoute<"Coupons">().params ?? {};
  const [index, setIndex] = useState(0);

  // Whoever comes back to an open box is led to the tab once; afterwards it is the user's choice.
  const [ledTo, setLedTo] = useState<number>();
  if (tabIndex !== ledTo) {
    setLedTo(tabIndex);
    if (tabIndex !== undefined && routes[tabIndex]) setIndex(tabIndex);
  }
  useEffect(() => {
    if (tabIndex !== undefined) setParams({ tabIndex: undefined });
  }, [tabIndex, setParams]);

  return <TabPages tabs={routes} index={index} onChangeIndex={setIndex} renderPage={({ Page }) => <Page />} />;
}
