/*
 * Builds a coupon's page around a ticket that the caller passes in as children. The store decides
 * what appears: without one only a notice is shown and the ticket is left out too, with one the
 * page runs from the store's head over the ticket and the facts down to the map. The address is
 * worked out once and reused in the head and below the map. Nothing here holds state, and presses
 * are the ticket's business.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { images, markers } from "@/assets";
import { Photo, Typography } from "@/components";
import { colors, DEFAULT_LOCATION, radii } from "@/constants";
import type { StoreRecord } from "@/models";
import { MapView, Marker } from "@/platform/map";

const HOW_TO_USE =
  "매장에 방문하여 쿠폰상세 페이지를 보여주세요! 이후 매장 직원이 쿠폰 비밀번호를 입력하면 사용이 완료돼요!";

/** Puts the marker's middle, not its tip, into the middle of the map. */
const MARKER_LIFT = 0.0002;

/**
 * Takes the first address that has any text; || rather than ?? lets an empty string fall through
 * as well. With street "", no zibun and the depths "A", "B" and undefined, filter drops the gap
 * and the result is "A B". If everything is missing the result is an empty string, never
 * undefined.
 */
const addressOf = ({ street, zibun, regionDepth1, regionDepth2, regionDepth3 }: StoreRecord) =>
  street || zibun || [regionDepth1, regionDepth2, regionDepth3].filter(Boolean).join(" ");

type Props = {
  store?: StoreRecord;
  /**
   * May be missing or empty; its fact is then left out, while the one on how to use a coupon
   * stays.
   */
  description?: string;
  /** The ticket. */
  children: ReactNode;
};

/** The page of a coupon: its store, the ticket, what is to know about it, and the way there. */
export const CouponLayout = ({ store, description, children }: Props) => {
  // Has to come before addressOf, which destructures the store and would throw on undefined.
  if (!store) {
    return (
      <Typography variant="H6_M" color="GRAY7" textAlign="center" my={80}>
        존재하지 않는 매장입니다.
      </Typography>
    );
  }
  const address = addressOf(store);
  // The map needs both coordinates. They are compared with undefined instead of being tested for
  // truth, because 0 is a valid latitude or longitude.
  return (
    <>
      <View style={styles.section}>
        <View style={styles.store}>
          <Photo source={store.thumbnailMedia?.bufferFullUrl ?? images.EMPTY_STORE_SPOT} style={styles.picture} />
          <View style={styles.fill}>
            <Typography variant="H6_B" color="GRAY11" numberOfLines={1}>
              {store.name}
            </Typography>
            <Typography variant="BODY8" color="GRAY8" numberOfLines={1}>
              {address}
            </Typography>
          </View>
        </View>
        {children}
        <View style={styles.facts}>
          {!!description && <Fact label="쿠폰안내" text={description} />}
          <Fact label="사용방법" text={HOW_TO_USE} />
        </View>
      </View>
      <View style={styles.band} />
      <View style={styles.section}>
        <Typography variant="H5_B" color="GRAY11" accessibilityRole="header">
          찾아 가는 길
        </Typography>
        {store.lat !== undefined && store.lng !== undefined && (
          <StoreMap latitude={store.lat} longitude={store.lng} name={store.name} />
        )}
        <View>
          <Typography variant="H7_M" color="GRAY11">
            {address}
          </Typography>
          <View style={styles.address}>
            <View style={styles.tag}>
              <Typography variant="H12_M" color="GRAY8">
                {store.street ? "도로명" : "지번"}
              </Typography>
            </View>
            <Typography variant="BODY8" color="GRAY8" style={styles.fill}>
              {address}
            </Typography>
          </View>
        </View>
      </View>
    </>
  );
};

/**
 * The label has a fixed width, so the texts of facts below one another start at the same edge; a
 * long text wraps within the space that is left.
 */
const Fact = ({ label, text }: { label: string; text: string }) => (
  <View style={styles.fact}>
    <Typography variant="H8_M" color="GRAY11" style={styles.label}>
      {label}
    </Typography>
    <Typography variant="BODY7" color="GRAY8" style={styles.fill}>
      {text}
    </Typography>
  </View>
);

/**
 * A still picture of the place: scrolling and zooming are off, and it is hidden from screen
 * readers, which get the address as text below. Only the camera is shifted, so latitude 37.5 puts
 * the camera at 37.5002 while the marker stays at 37.5 and is drawn a little lower.
 */
const StoreMap = ({ name, ...location }: { latitude: number; longitude: number; name: string }) => (
  <View style={styles.map} aria-hidden importantForAccessibility="no-hide-descendants">
    <MapView
      initialCamera={{ ...location, latitude: location.latitude + MARKER_LIFT, zoom: DEFAULT_LOCATION.zoom }}
      isScrollEnabled={false}
      isZoomEnabled={false}
      style={styles.fill}
    >
      <Marker {...location} image={markers.STORE_SPOT_INACTIVE} width={68} height={95} label={name} />
    </MapView>
  </View>
);

/**
 * The map's height follows from its width: on a screen 375 wide the section's padding of 20 on
 * both sides leaves 335, which makes the map 140 high. Its pointerEvents of "none" lets a drag
 * that starts on the map scroll the page.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  section: { gap: 20, paddingVertical: 24, paddingHorizontal: 20 },
  store: { flexDirection: "row", alignItems: "center", gap: 12 },
  picture: { width: 44, height: 44, borderRadius: 22 },
  facts: { gap: 12 },
  fact: { flexDirection: "row", gap: 16 },
  label: { width: 56 },
  band: { height: 10, backgroundColor: colors.GRAY2 },
  map: { aspectRatio: 335 / 140, borderRadius: radii.sm, overflow: "hidden", pointerEvents: "none" },
  address: { flexDirection: "row", alignItems: "center", gap: 6, marginTop: 6 },
  tag: { paddingVertical: 2, paddingHorizontal: 6, borderRadius: 4, backgroundColor: colors.GRAY2 },
});
