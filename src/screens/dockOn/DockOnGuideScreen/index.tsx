/*
 * Shows the reward, the walking time, a map and the notes for one kickboard, and starts its
 * dock-on. The nearest station is queried first, and the page stays on a loading view until it is
 * there. useUnlock owns the mission and its step, which decides whether the start button works,
 * the header is hidden and the unlock overlay lies on top. The map is split between a placeholder
 * in the scroll view and a floating map above the page; this screen holds the frame, scroll offset
 * and size state that join the two.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedScrollHandler, useSharedValue } from "react-native-reanimated";

import { customDockOnEventCategories as events, sendView } from "@/analytics";
import { AppError, type NearestSpotRow } from "@/api";
import { BottomBar, Button, Loading, Typography, UnorderedListItem } from "@/components";
import { colors } from "@/constants";
import { useDialog, useScreenBackPress } from "@/hooks";
import { UnlockOverlay } from "@/missions/UnlockOverlay";
import type { MapElements } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { config } from "@/platform/config";
import { useServerQuery } from "@/query";
import { getCoordDistanceMeter, getLocationFromGeoPoint } from "@/utils";

import { nearestStationQuery } from "../nearestStation";
import { useDockOnHeader } from "../useDockOnHeader";
import { FloatingMap, type MapFrame, MapPlace } from "./components/FloatingMap";
import { useUnlock } from "./useUnlock";
import { getWalkingTime } from "./walkingTime";

/**
 * Each note also serves as its React key, so no two may have the same text.
 */
const NOTES = [
  "동일 기기는 1일 1회 포인트가 지급됩니다.",
  "zuva를 특정 횟수 수행하면, 지도 상에 황금 킥보드가 노출됩니다.",
  "황금 킥보드는 zuva하지 않으면 노출된 다음 날 밤 12시에 소멸됩니다.",
  "황금 킥보드를 zuva 하면, 최대 3000P를 받을 수 있는 랜덤 포인트 기회를 획득할 수 있습니다.",
  "랜덤 포인트 기회는 미사용 시 획득한 다음 날 밤 12시에 소멸됩니다.",
  "제한시간 내 zuva 완료해 주시고, 동일 기기 2회 실패 시 당일에 해당 킥보드는 zuva가 제한됩니다.",
  "zuva 3회 연속 실패 시 당일에는 zuva 기회가 제한됩니다.",
  "킥보드가 스테이션에서 탈거된 후 일정 시간이 지나지 않은 경우 zuva가 제한됩니다.",
  "기기의 상태에 따라 zuva 진행이 원활하지 않을 수 있습니다. 이 경우에는 zuva 진행을 멈춰 주세요.",
];

/** Where the kickboard goes and what that brings; here the mission starts. */
export default function DockOnGuideScreen() {
  const { device, alreadyGotBenefit = false, running } = useScreenRoute<"DockOnGuide">().params;
  const navigation = useScreenNavigation();
  const { alert } = useDialog();
  // A device that has paid today counts as ordinary, whatever its hasGoldenChance says. The result
  // goes both into the headline and into the request that starts the dock-on.
  const isGolden = !alreadyGotBenefit && device.hasGoldenChance;
  useEffect(() => sendView(events.STAND_GUIDE), []);

  // There is no automatic retry: the first failure leads to the alert and back to the first
  // screen. The callback reads unlock, which is declared further down, so it must not run before
  // this render has got past that line.
  const { data } = useServerQuery({
    ...nearestStationQuery(device),
    retry: false,
    onFailed: async (failure) => {
      // Who has begun goes on without it.
      if (unlock.step !== "ready") return;
      const { name, message } = AppError.from(failure);
      await alert(name, message, { type: "Error", dismissable: false });
      navigation.popToTop();
    },
  });
  const station = data?.row;
  // Called before the station is known, because hooks can't wait for it and a running dock-on is
  // followed without one. A new start is refused until the station arrives.
  const unlock = useUnlock({ device, station, isGolden, running });
  useDockOnHeader({ event: events.STAND_GUIDE_BACK_BTN, isHidden: unlock.step === "unlocking" });

  const mapPlace = useRef<View>(null);
  // Undefined until MapPlace has been laid out; the floating map isn't rendered before that,
  // having nowhere to lie.
  const [mapFrame, setMapFrame] = useState<MapFrame>();
  // The height of the scroll view itself, not of its contents, and so without the bottom bar.
  const [pageHeight, setPageHeight] = useState(0);
  const [isMapLarge, setIsMapLarge] = useState(false);
  const scrolled = useSharedValue(0);
  const closeMap = () => {
    setIsMapLarge(false);
    // The keyboard goes on from where it opened the map.
    mapPlace.current?.focus();
  };
  // The first back press shrinks a large map and is reported as handled. isMapLarge is the value
  // of this render, so it is still true after closeMap has asked for the change.
  useScreenBackPress(() => {
    if (isMapLarge) closeMap();
    return isMapLarge;
  });
  // Writes the offset to a shared value instead of state, so scrolling moves the map without
  // rendering the page again.
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrolled.set(contentOffset.y));

  // The arrow function keeps any argument of onStop from reaching stop, which would take it for
  // its leave callback.
  const overlay = unlock.step === "unlocking" && (
    <UnlockOverlay picture="CHARACTER_DOCK_ON_UNLOCK" onStop={() => unlock.stop()} />
  );
  // The overlay is needed here too: a dock-on handed over as running starts out as "unlocking",
  // perhaps long before the station has loaded.
  if (!station) {
    return (
      <>
        <Loading />
        {overlay}
      </>
    );
  }
  // The order of the children matters: the floating map comes after the bottom bar so that it can
  // cover the buttons, and the overlay comes last to lie over both. The buttons are disabled while
  // the map is large, since they are still mounted beneath it.
  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        onScroll={follow}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent: { layout } }) => setPageHeight(layout.height)}
        contentContainerStyle={styles.contents}
      >
        <Reward device={device} isGolden={isGolden} alreadyGotBenefit={alreadyGotBenefit} />
        <WalkingTime device={device} station={station} />
        <MapPlace ref={mapPlace} onFrame={setMapFrame} onPress={() => setIsMapLarge(true)} />
        <View>
          <Typography variant="H7_B" color="GRAY11" mb={12} accessibilityRole="header">
            안내사항
          </Typography>
          {NOTES.map((note) => (
            <UnorderedListItem key={note} label={note} listType="middot" labelStyle={{ color: colors.GRAY8 }} />
          ))}
        </View>
      </Animated.ScrollView>
      <BottomBar>
        <View style={styles.buttons}>
          <Button
            label="킥보드 zuva"
            disabled={isMapLarge || unlock.step !== "ready"}
            isLoading={unlock.step === "starting"}
            onPress={() => unlock.start()}
            style={styles.button}
          />
          {config.ENV === "DEVELOPMENT" && (
            <Button
              type="solid-light-gray"
              label="언락 딜레이(DEV)"
              disabled={isMapLarge || unlock.step !== "ready"}
              onPress={() => unlock.start({ delay: 200_000 })}
              style={styles.developerButton}
            />
          )}
        </View>
      </BottomBar>
      {mapFrame && (
        <FloatingMap
          device={device}
          station={station}
          place={mapFrame}
          scrolled={scrolled}
          pageHeight={pageHeight}
          isLarge={isMapLarge}
          onClose={closeMap}
        />
      )}
      {overlay}
    </View>
  );
}

type RewardProps = { device: MapElements.Device; isGolden: boolean; alreadyGotBenefit: boolean };

/**
 * There are three headlines. A spent benefit names no points, a golden kickboard names the fixed
 * maximum of 3,000P, and the rest name the device's own dynamicPoint: 300 gives " 300P를 받으세요". The
 * leading space belongs to the text, as it joins two nested pieces.
 */
const Reward = ({ device, isGolden, alreadyGotBenefit }: RewardProps) => (
  <Typography variant="H2_B" color="GRAY11" accessibilityRole="header">
    {alreadyGotBenefit ? (
      "스테이션에 킥보드를\n안전하게 정리해 주세요"
    ) : (
      <>
        {isGolden ? "스테이션에 황금 킥보드를\n주워심고" : "스테이션에 킥보드를\n주워심고"}
        <Typography inherit color="MAIN5">
          {isGolden ? " 최대 3,000P를 받으세요" : ` ${device.dynamicPoint}P를 받으세요`}
        </Typography>
      </>
    )}
  </Typography>
);

/**
 * The distance runs from the kickboard, not from the customer. A device without a location counts
 * as 0 metres, for which getWalkingTime returns an empty string, so the label then stands alone;
 * 1000 metres give "13분 20초".
 */
const WalkingTime = ({ device, station }: { device: MapElements.Device; station: NearestSpotRow }) => {
  const metres = device.location
    ? getCoordDistanceMeter(device.location, getLocationFromGeoPoint(station.geoPoint))
    : 0;
  return (
    <View style={styles.time}>
      <Typography variant="H5_B" color="GRAY11">
        {"예상 이동 시간 "}
        <Typography inherit color="MAIN5">
          {getWalkingTime(metres)}
        </Typography>
      </Typography>
      <Typography variant="BODY7" color="GRAY8" mt={2}>
        킥보드에서 스테이션까지
      </Typography>
    </View>
  );
};

/**
 * The start button takes the spare width of the row, and the developer button gives way when there
 * is too little.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  contents: { gap: 24, paddingTop: 20, paddingHorizontal: 20, paddingBottom: 32 },
  time: { alignItems: "center", paddingVertical: 14, borderRadius: 12, backgroundColor: colors.PLUS1 },
  buttons: { flexDirection: "row", gap: 12 },
  button: { flexGrow: 1 },
  developerButton: { flexShrink: 1 },
});
