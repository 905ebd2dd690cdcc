/*
 * Lets the viewer pick a place by moving the map under a fixed pin, and passes it to the form for
 * a story or a review. When the camera has moved, its centre becomes state, and the address query
 * follows that state. The panel shows the address found and opens the form on confirmation. The
 * type in the route decides between story and review; anything but "Story" counts as a review.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { markers } from "@/assets";
import {
  Button,
  CentrePin,
  Icon,
  MapButton,
  MapSearchBar,
  Typography,
  useBottomSpace,
  useCentring,
  useLiftedPin,
} from "@/components";
import { colors, DEFAULT_LOCATION } from "@/constants";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { type MapCamera, type MapHandle, MapView } from "@/platform/map";
import { addressAtQuery, useServerQuery } from "@/query";

const PIN = { size: { width: 42, height: 51 }, middle: 25.5, top: 55 };

/** Where a new story or review will stand: the place below the pin. */
export default function CommunitySearchAddressScreen() {
  const navigation = useScreenNavigation();
  const isStory = useScreenRoute<"CommunitySearchAddress">().params?.type === "Story";
  const bottomSpace = useBottomSpace();
  const map = useRef<MapHandle>(null);
  // Starts at the same location as the map's initial camera, so the first address belongs to what
  // the map shows before it is touched.
  const [{ latitude, longitude }, setCamera] = useState<MapCamera>(DEFAULT_LOCATION);
  const pin = useLiftedPin();
  const { isSettled, isOnTheWay, locateMe, keepStill } = useCentring({ map });
  const { data, isError, refetch } = useServerQuery(addressAtQuery({ latitude, longitude }));
  // Undefined until an address has arrived, and also if the answer holds no row; the panel then
  // shows the searching text and the button stays disabled.
  const found = data?.row;

  const takePlace = () => {
    if (!found) return;
    // The coordinates come last, so the camera's centre wins over any that the address row brings.
    const address = { ...found, lat: latitude, lng: longitude };
    if (isStory) navigation.navigate("CreateCommunityStory", { address });
    else navigation.navigate("CreateCommunityReview", { address, previous: "CommunitySearchAddress" });
  };

  // The text prefers the street address and falls back on the zibun, while the button asks for the
  // zibun. A row with only a street is therefore shown but can't be confirmed.
  return (
    <View style={styles.screen}>
      <View style={styles.screen}>
        <MapView
          ref={map}
          initialCamera={DEFAULT_LOCATION}
          minZoom={5}
          maxZoom={20}
          onTouchStart={() => {
            // A touch first tells the centring to keep still, so that it doesn't move the map
            // against the finger, and then lifts the pin.
            keepStill();
            pin.lift();
          }}
          onTouchEnd={pin.release}
          onMove={pin.follow}
          onCameraChange={(camera) => {
            // The new centre is stored as the pin comes down. Until then the confirm button is
            // disabled by isLifted, so an address can't be taken for a place that the map is
            // leaving.
            setCamera(camera);
            pin.lower();
          }}
          style={styles.screen}
        />
        <CentrePin
          picture={isStory ? markers.COMMUNITY_STORY : markers.COMMUNITY_REVIEW}
          {...PIN}
          isLifted={isSettled && pin.isLifted}
          hasHint={!(isSettled && pin.wasLifted)}
        />
        <MapSearchBar
          label="주소 검색으로 찾기"
          onPress={() =>
            navigation.navigate("SearchAddress", {
              previous: isStory ? "CreateCommunityStory" : "CreateCommunityReview",
            })
          }
        />
        <MapButton label="내 위치로 이동" onPress={locateMe} style={styles.locate}>
          <Icon name="CURRENT_LOCATION" />
        </MapButton>
      </View>
      <View style={[styles.panel, { paddingBottom: bottomSpace }]}>
        <View style={styles.address}>
          <Typography variant="H6_M" color={found ? "GRAY11" : "GRAY6"} numberOfLines={2} flex={1}>
            {found?.street || found?.zibun || "주소를 찾고 있습니다"}
          </Typography>
          {isError && (
            <Button type="solid-light-gray" size="H_32" label="다시 시도" hitSlop={8} onPress={() => refetch()} />
          )}
        </View>
        <Button label="이 위치로 설정" disabled={!found?.zibun || pin.isLifted || isOnTheWay} onPress={takePlace} />
      </View>
    </View>
  );
}

/**
 * The panel is pulled up by 24, the radius of its corners, so the map shows behind them. Of the 44
 * below the locate button the panel covers 24, which leaves a gap of 20.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  locate: { position: "absolute", right: 20, bottom: 44 },
  panel: {
    marginTop: -24,
    paddingTop: 20,
    paddingHorizontal: 20,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: colors.WHITE,
  },
  address: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 52, marginBottom: 16 },
});
