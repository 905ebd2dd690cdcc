/*
 * Shows a coupon either as an offer or as the user's own copy, and moves from the first to the
 * second as soon as the copy's id is known. That id comes from the route, from a download made
 * here or from the offer's answer, in this order. It picks the query to show, so offer and own are
 * never both set, and the buttons follow from which of them is there.
 */
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";

import { BottomBar, Button, LoadingOrFailure, SafeAreaView } from "@/components";
import { colors } from "@/constants";
import { downloadCouponNotifier, useDialog, useStoreCouponDownload } from "@/hooks";
import type { StoreCouponRow } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { couponQuery, downloadedCouponQuery, useServerQuery } from "@/query";

import { CouponContents } from "./components/CouponContents";
import { DownloadedCouponContents } from "./components/DownloadedCouponContents";

/** One coupon: as its store offers it, and once it is the user's, to be used there. */
export default function CouponScreen() {
  const { id, isDownloaded = false, previous } = useScreenRoute<"Coupon">().params;
  const navigation = useScreenNavigation();
  const { alert } = useDialog();
  /** The copy that a download on this page has brought. */
  const [taken, setTaken] = useState<{ offerId: number; id: number }>();
  // The route's id is the copy's if isDownloaded is set, else the offer's. A download counts only
  // for its own offer: with taken as { offerId: 7, id: 42 }, id 7 gives 42, but id 8 gives
  // undefined and the offer is asked for again.
  const takenId = isDownloaded ? id : taken?.offerId === id ? taken.id : undefined;

  const offerQuery = useServerQuery({ ...couponQuery(id), enabled: takenId === undefined, retry: false });
  const ownId = takenId ?? offerQuery.data?.ownId;
  // Hooks must run in the same order on every render, so this is called even while ownId is still
  // undefined.
  const ownQuery = useServerQuery({ ...downloadedCouponQuery(ownId), retry: false });
  const shownQuery = ownId === undefined ? offerQuery : ownQuery;
  const offer = ownId === undefined ? offerQuery.data : undefined;
  const own = ownId === undefined ? undefined : ownQuery.data;

  // Without a numeric id there is no copy to switch to, so the page stays on the offer. Otherwise
  // setTaken turns the page over to the copy.
  const handleDownloaded = (row: StoreCouponRow, storeId: number) => {
    const newId = row.downloadedCoupon?.id;
    if (typeof newId !== "number") return void alert("존재하지 않는 쿠폰입니다.");
    setTaken({ offerId: id, id: newId });
    if (previous) downloadCouponNotifier.notify({ coupon: row, spotId: storeId });
  };
  const { isDownloading, downloadCoupon } = useStoreCouponDownload({
    onDownloaded: (_, row) => offer?.store && handleDownloaded(row, offer.store.id),
  });
  // The download needs the store's id. Without a store the layout leaves out the ticket, but the
  // button at the bottom remains and leads to this alert.
  const download = () => {
    if (offer?.store) downloadCoupon({ id: offer.id, isDownloaded: false }, offer.store.id);
    else void alert("존재하지 않는 매장입니다.");
  };
  const use = () => own && navigation.navigate("UseCoupon", { id: own.id });

  // Goes by data alone. Right after a download the shown query is the copy's, so this view can
  // appear briefly in place of the offer.
  if (!shownQuery.data) {
    return (
      <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
        <LoadingOrFailure failure={shownQuery.error} onRetry={shownQuery.refetch} />
      </SafeAreaView>
    );
  }
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={styles.contents}>
        {offer && <CouponContents data={offer} onPressCoupon={download} />}
        {own && <DownloadedCouponContents data={own} onPressCoupon={use} />}
      </ScrollView>
      {offer && (
        <BottomBar>
          <Button label="쿠폰받기" isLoading={isDownloading} onPress={download} />
        </BottomBar>
      )}
      {own && !own.isUsed && !own.isExpired && (
        <BottomBar>
          <Button label="사용하기" onPress={use} />
        </BottomBar>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  contents: { paddingBottom: 20 },
});
