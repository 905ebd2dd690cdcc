/*
 * Joins the map, the station cards, the detail sheet and the buttons around two values: the index
 * of the chosen station and the server's status for this kickboard. The stations load first, and
 * the kickboard and the chosen station are derived from them and handed to the hooks that reserve,
 * scan and end the ride. Markers and cards both change the index; the status picks the buttons,
 * the timer and the guide. The panel's measured height flows back into the padding of the map.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { requestFetchDeviceProgressStatus } from "@/api";
import {
  DockOnPlusGuideSheet,
  Icon,
  LoadingOrFailure,
  MapButton,
  ReservationGuideSheet,
  type SheetHandle,
  type SheetModalHandle,
  UnderSheets,
  useSafeAreaInsets,
} from "@/components";
import { colors, DEFAULT_LOCATION } from "@/constants";
import { useDialog, useLocationPermission } from "@/hooks";
import { CustomerDetail } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { MapView } from "@/platform/map";
import { useServerQuery } from "@/query";
import { useDockOnPlusActivityStore } from "@/stores";

import { DeviceMarker, StationSpotMarker, Way } from "../shared/MissionMarkers";
import { useTargetStations } from "../shared/useTargetStations";
import { BottomFloatingButtons } from "./components/BottomFloatingButtons";
import { GuideChip } from "./components/GuideChip";
import { PlusDetailSheet } from "./components/PlusDetailSheet";
import { StationCards, type StationCardsHandle } from "./components/StationCards";
import { TimeRemainingTimer } from "./components/TimeRemainingTimer";
import { useEndRide } from "./useEndRide";
import { useOverview } from "./useOverview";
import { useReservation } from "./useReservation";
import { useReservationHint } from "./useReservationHint";
import { useScan } from "./useScan";

/** One kickboard and the stations that want it: here it is reserved, scanned, and ridden against the clock. */
export default function PlusMissionMapScreen() {
  const { targetPmId } = useScreenRoute<"PlusMissionMap">().params;
  // The key mounts a fresh Mission for another kickboard. Without it an index of 2 chosen for the
  // last one would carry over to the new list.
  return <Mission key={targetPmId} targetPmId={targetPmId} />;
}

const { ONGOING } = CustomerDetail.ProgressStatus;

const Mission = ({ targetPmId }: { targetPmId: number }) => {
  const navigation = useScreenNavigation();
  const isFocused = useIsFocused();
  const { top } = useSafeAreaInsets();
  const { location: position, isPermitted, showPermissionDeniedAlert } = useLocationPermission();
  useEffect(() => {
    // Only an explicit false raises the alert, not a permission that is still undefined. As focus
    // is a dependency, returning to the screen with the permission still refused raises it again.
    if (isPermitted === false && isFocused) showPermissionDeniedAlert();
  }, [isPermitted, isFocused, showPermissionDeniedAlert]);

  const { alert } = useDialog();
  // Waits for the alert to close before going back, so the reason is read while the screen is
  // still there.
  const tellNotWanted = async () => {
    await alert("zuva 플러스 대상이 아닙니다", "이용할 수 없습니다.", { dismissable: false });
    navigation.goBack();
  };
  const { stations, failure, refetch: readStationsAgain } = useTargetStations(targetPmId, tellNotWanted);
  // Read from the first station, which relies on the stations of one list sharing their kickboard.
  // It is undefined while nothing is loaded and for an empty list.
  const device = stations?.at(0)?.targetPm;
  const [selected, setSelected] = useState(0);
  // Derived on each render instead of being stored, so fresh station data show at once. An index
  // past the end of a shorter list gives undefined.
  const station = stations?.at(selected);

  const progress = useDockOnPlusActivityStore((state) => state.activityStatus);
  // The app's own activity status is part of the key, so starting, cancelling or ending something
  // asks the server about this kickboard again. Meanwhile the last answer stays as a placeholder,
  // which keeps the buttons from vanishing between two states.
  const status = useServerQuery({
    key: ["requestFetchDeviceProgressStatus", targetPmId, progress],
    queryFn: () => requestFetchDeviceProgressStatus(targetPmId),
    retry: false,
    keepPrevious: true,
  });

  // These hooks are called before the stations have arrived, since hooks may not depend on a
  // condition. Their station, device and position can be undefined, and a press has to cope with
  // that.
  const reservation = useReservation({ targetPmId, station, position });
  const ride = useEndRide({ device, position });
  const scan = useScan({ station, position });

  const cards = useRef<StationCardsHandle>(null);
  const detail = useRef<SheetHandle>(null);
  const parkingGuide = useRef<SheetModalHandle>(null);
  const reservationGuide = useRef<SheetModalHandle>(null);

  // True while a position may still arrive: not refused and none so far. useOverview then leaves
  // its framing open and fits the map again once the user's place is known; after a refusal it
  // settles for the kickboard and the stations.
  const isPositionDue = isPermitted !== false && position === undefined;
  const { map, padding, setPanelHeight, showMe } = useOverview({ stations, position, isPositionDue });

  const { isHintShown, hideHint } = useReservationHint(status.data);
  // Called for the panel and for the footer of the sheet, so both rows share the same handlers and
  // loading flags; only the panel asks for the hint. Placeholder data count as loading, because
  // the button on show may belong to the status before the change.
  const showButtons = (isTooltipVisible: boolean) => (
    <BottomFloatingButtons
      progressStatus={status.data}
      isFailed={status.isError}
      onRetry={status.refetch}
      isReservationLoading={reservation.isReserving || status.isPlaceholderData}
      isCancelReservationLoading={reservation.isCancelling || status.isPlaceholderData}
      isCancelActivityLoading={ride.isEnding || status.isPlaceholderData}
      onPressNavigateQrCamera={scan}
      onPressReservation={reservation.reserve}
      onPressCancelReservation={reservation.cancel}
      onPressCancelActivity={ride.end}
      isTooltipVisible={isTooltipVisible}
    />
  );

  // The capture handler is asked before a child gets the touch, so a touch on a button or the map
  // hides the hint too. Its result matters: a truthy value would make this view take the touch
  // away from the child.
  return (
    <View style={styles.screen} onStartShouldSetResponderCapture={hideHint}>
      <UnderSheets
        sheets={<PlusDetailSheet ref={detail} station={station} progress={progress} footer={showButtons(false)} />}
      >
        {stations ? (
          <MapView
            ref={map}
            initialCamera={{ ...DEFAULT_LOCATION, ...device?.pmLocation, zoom: 14 }}
            padding={padding}
            style={StyleSheet.absoluteFill}
          >
            <Way position={position} device={device} station={station} />
            {stations.map((one, index) => (
              <StationSpotMarker
                key={one.id}
                station={one}
                isSelected={index === selected}
                onPress={() => {
                  // The index alone would not move the cards, which scroll only when told to. That
                  // scroll does not choose a station by itself, since the cards report a resting
                  // place only after a touch on them.
                  setSelected(index);
                  cards.current?.scrollTo(index);
                }}
              />
            ))}
            {device && <DeviceMarker device={device} status={status.data} />}
          </MapView>
        ) : (
          <View style={styles.cover}>
            <LoadingOrFailure failure={failure} onRetry={readStationsAgain} />
          </View>
        )}

        <View style={[styles.top, { top: top + 12 }]} pointerEvents="box-none">
          <MapButton label="닫기" onPress={() => navigation.goBack()} style={styles.close}>
            <Icon name="CLOSE_BASIC" />
          </MapButton>
          <TimeRemainingTimer status={status.data} />
        </View>

        {stations && (
          <View
            style={styles.panel}
            pointerEvents="box-none"
            onLayout={({ nativeEvent }) => setPanelHeight(nativeEvent.layout.height)}
          >
            <View style={styles.tools} pointerEvents="box-none">
              <MapButton label="내 위치로 이동" disabled={!position} onPress={showMe}>
                <Icon name="CURRENT_LOCATION" />
              </MapButton>
              <GuideChip
                label={status.data === ONGOING ? "주차 안내" : "예약 안내"}
                onPress={() => (status.data === ONGOING ? parkingGuide : reservationGuide).current?.present()}
              />
            </View>
            <StationCards
              ref={cards}
              stations={stations}
              selected={selected}
              position={position}
              onSelect={setSelected}
              onPress={() => detail.current?.expand()}
            />
            {showButtons(isHintShown)}
          </View>
        )}
      </UnderSheets>
      <DockOnPlusGuideSheet ref={parkingGuide} onClose={() => parkingGuide.current?.close()} />
      <ReservationGuideSheet ref={reservationGuide} onClose={() => reservationGuide.current?.close()} />
    </View>
  );
};

/**
 * The top row and the panel lie over the map, and their box-none lets touches between the controls
 * through to it. The close button is absolute, so the timer stays centred in its row.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.GRAY1 },
  top: { position: "absolute", left: 16, right: 16, alignItems: "center", justifyContent: "center", minHeight: 44 },
  close: { position: "absolute", left: 0 },
  panel: { position: "absolute", left: 0, right: 0, bottom: 0, gap: 12 },
  tools: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", paddingHorizontal: 20 },
  cover: { ...StyleSheet.absoluteFill, justifyContent: "center" },
});
