/*
 * Shows a store's heading with its star, its photos, a list of labelled facts and a link to report
 * the store. All of it is read from the spot passed in; a press on the star goes back to the
 * parent, which owns the bookmark. Fact is the row they share: it drops out when it has no
 * content, wraps a plain string in styled text, and places anything else, such as the menus, as it
 * is.
 */
import { type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";
import { useShowOnMap } from "@/hooks";
import type { StoreSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { formatAmount } from "@/utils";

import { BookmarkButton } from "../sections/BookmarkButton";
import { PhotoPager } from "../sections/PhotoPager";
import { PlaceHeading } from "../sections/PlaceHeading";
import { ReportLink } from "../sections/ReportLink";

type Props = { spot: StoreSpot; isScreen: boolean; onPressToggleBookmark: () => void };

export const StoreInformation = ({ spot, isScreen, onPressToggleBookmark }: Props) => {
  const { id, images, price, businessDay, dayOff, menus, homepage, introduction } = spot;
  const navigation = useScreenNavigation();
  // Used on the store's own page only. The sheet already lies over the map, so there the heading
  // gets no map press.
  const showOnMap = useShowOnMap();
  // Without this, a store that has told nothing would still get an empty container, and the
  // section's gap of 20 would be added once more for it. Menus count by their length, as an empty
  // array is truthy. `!!` matters when the last operand is an empty introduction, which would
  // otherwise end up as a bare string in the View.
  const hasFacts = !!(price || businessDay || dayOff || menus.length || homepage || introduction);

  // The lot number address stands in when the street address is missing or empty. The reward
  // status is passed on only while `isOngoingCheckInAd` holds.
  return (
    <View style={styles.section}>
      <PlaceHeading
        tag="매장 스팟"
        name={spot.name}
        nameAction={<BookmarkButton isBookmarked={spot.isBookmarked} onPress={onPressToggleBookmark} />}
        address={spot.streetAddress || spot.lotNumberAddress}
        media={spot.media}
        emptyImage="EMPTY_STORE_SPOT"
        rewardStatus={spot.isOngoingCheckInAd ? spot.rewardStatus : undefined}
        onPressMap={isScreen ? () => showOnMap({ type: "store", id, location: spot.location }) : undefined}
      />
      {images.length > 0 && <PhotoPager medias={images} aspectRatio={335 / 200} />}
      {hasFacts && (
        <View style={styles.facts}>
          <Fact label="가격대">{price}</Fact>
          <Fact label="영업시간">{businessDay}</Fact>
          <Fact label="휴무일">{dayOff}</Fact>
          <Fact label="메뉴">{menus.length > 0 && <Menus menus={menus} />}</Fact>
          <Fact label="홈페이지">{homepage}</Fact>
          <Fact label="소개글">{introduction}</Fact>
        </View>
      )}
      <ReportLink onPress={() => navigation.navigate("ReportStoreSpot", { id })} />
    </View>
  );
};

/** A row of its own for whatever the store has told. */
const Fact = ({ label, children }: { label: string; children?: ReactNode }) =>
  children ? (
    <View style={styles.fact}>
      <Typography variant="H9_M" color="GRAY7" style={styles.label}>
        {label}
      </Typography>
      {typeof children === "string" ? (
        <Typography variant="BODY7" color="GRAY11" flex={1}>
          {children}
        </Typography>
      ) : (
        children
      )}
    </View>
  ) : null;

/**
 * Fact stretches only plain strings, so this list takes the rest of the row by its own `flex: 1`.
 * Within a line the name does the same, which pushes the price to the right edge.
 */
const Menus = ({ menus }: Pick<StoreSpot, "menus">) => (
  <View style={styles.menus}>
    {menus.map(({ id, name, price }) => (
      <View key={id} style={styles.menu}>
        <Typography variant="BODY7" color="GRAY11" flex={1}>
          {name}
        </Typography>
        <Typography variant="BODY7" color="GRAY11">
          {formatAmount(price, "원")}
        </Typography>
      </View>
    ))}
  </View>
);

/**
 * The label's fixed width lines the values up in one column: each starts 55 + 16 = 71 from the
 * row's left edge.
 */
const styles = StyleSheet.create({
  section: { gap: 20, paddingTop: 8, paddingHorizontal: 20, paddingBottom: 24 },
  facts: { gap: 12 },
  fact: { flexDirection: "row", gap: 16 },
  label: { width: 55 },
  menus: { flex: 1, gap: 6 },
  menu: { flexDirection: "row", gap: 12 },
});
