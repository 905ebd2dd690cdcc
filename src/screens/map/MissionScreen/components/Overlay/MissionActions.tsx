/*
 * Lays out the row of buttons at the foot of the map and decides, from the tab and the mission
 * filters, which of them show and where they lead. The check-in button and the QR button share the
 * centre, and the add and filter pills share the right corner; slides swap them as the tab
 * changes. The brand sheet is driven through a ref: the filter pill presents it with the current
 * choice, and an applied choice closes it and goes up to the parent.
 */
import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";

import { customDockOnPlusEventCategories, customMapEventCategories, sendClick } from "@/analytics";
import { Icon, MapButton, Pressable, shadowPresets } from "@/components";
import { CheckInMissionFilter, colors, KickboardMissionFilter, MOST_PERSONAL_SPOTS, Tab } from "@/constants";
import { usePersonalSpotsQuery, useSpotTicketsQuery } from "@/hooks";
import { SpotType } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { hapticTick } from "@/platform/haptics";

import type { BrandFilter } from "../../useBrandFilters";
import { BrandFilterSheet, type BrandFilterSheetHandle, sendBrandFilterOpened } from "./BrandFilterSheet";
import { CheckInButton } from "./CheckInButton";
import { Pill } from "./Pill";
import { Slide } from "./Slide";

export type MissionActionsProps = {
  tab: Tab;
  checkInMissionFilter: CheckInMissionFilter;
  kickboardMissionFilter: KickboardMissionFilter;
  onPressLocateToMe: () => void;
  /** The user stands within reach of a place that allows a check-in. */
  canCheckIn: boolean;
  isCheckingIn: boolean;
  onCheckIn: () => void;
  brandFilter: BrandFilter;
  onChangeBrandFilter: (filter: KickboardMissionFilter, brandFilter: BrandFilter) => void;
};

/** Far enough to be out of view. */
const BELOW = 150;

const { MAP_CHECKIN_LIST_BTN, MAP_KICK_LIST_BTN, MAP_KICK_QR_BTN } = customMapEventCategories;

export const MissionActions = (props: MissionActionsProps) => {
  const { tab, checkInMissionFilter, kickboardMissionFilter, brandFilter } = props;
  const navigation = useScreenNavigation();
  const brandSheet = useRef<BrandFilterSheetHandle>(null);
  // Also masks canCheckIn below, so that the check-in button's tooltip and background go away on
  // the kickboard tab even while the user is within reach.
  const isCheckIn = tab === Tab.CHECK_IN_MISSION;
  const isPlus = kickboardMissionFilter === KickboardMissionFilter.DOCK_ON_PLUS_WITHOUT_RENTAL;
  const isRental = kickboardMissionFilter === KickboardMissionFilter.RENTAL;

  // The sheet belongs to the kickboard tab, so a change of tab closes it. The effect also runs
  // once after the first mount.
  useEffect(() => brandSheet.current?.close(), [tab]);

  const openHistory = () => {
    // A press with the plus filter on the kickboard tab sends two events: this general one and the
    // plus one further down.
    sendClick(isCheckIn ? MAP_CHECKIN_LIST_BTN : MAP_KICK_LIST_BTN);
    if (isCheckIn) {
      navigation.navigate("CheckInMissionHistory", { filter: checkInMissionFilter });
    } else if (isPlus) {
      sendClick(customDockOnPlusEventCategories.KICKMAP_PLUS_LIST_BTN);
      navigation.navigate("PlusMissionHistory");
    } else {
      navigation.navigate("KickboardMissionStatus", { filter: kickboardMissionFilter });
    }
  };
  const openQrCamera = () => {
    hapticTick();
    sendClick(MAP_KICK_QR_BTN);
    navigation.navigate("QrCamera", { isRental });
  };
  const openBrandSheet = () => {
    // This filter has no sheet; the return also narrows the type to what present and
    // sendBrandFilterOpened accept.
    if (kickboardMissionFilter === KickboardMissionFilter.DOCK_ON_WITH_RENTAL) return;
    brandSheet.current?.present({ filter: kickboardMissionFilter, ...brandFilter });
    sendBrandFilterOpened(kickboardMissionFilter);
  };
  // Greys and disables the history pill for RENTAL. The tab counts too, since
  // kickboardMissionFilter may still be RENTAL while the check-in tab shows, and the check-in
  // history must stay open then.
  const isHistoryClosed = !isCheckIn && isRental;
  return (
    <View style={styles.row} pointerEvents="box-none">
      <View style={[styles.side, styles.left]} pointerEvents="box-none">
        <MapButton label="내 위치로 이동" onPress={props.onPressLocateToMe}>
          <Icon name="CURRENT_LOCATION" />
        </MapButton>
        <Pill
          label="현황 목록"
          look={isHistoryClosed ? "grey" : "white"}
          icon={<Icon name="MENU" size={16} color={isHistoryClosed ? "GRAY5" : "GRAY11"} />}
          disabled={isHistoryClosed}
          onPress={openHistory}
        />
      </View>

      <View style={styles.centre} pointerEvents="box-none">
        <Slide isShown={isCheckIn} hiddenAt={BELOW}>
          <CheckInButton
            canCheckIn={props.canCheckIn && isCheckIn}
            isBusy={props.isCheckingIn}
            onPress={props.onCheckIn}
          />
        </Slide>
        <Slide isShown={!isCheckIn && !isPlus} hiddenAt={BELOW} style={StyleSheet.absoluteFill}>
          <Pressable style={styles.qr} opacity={0.8} onPress={openQrCamera} accessibilityLabel="QR 스캔">
            <Icon name="QR" size={32} color="WHITE" />
          </Pressable>
        </Slide>
      </View>

      <View style={[styles.side, styles.right]} pointerEvents="box-none">
        <AddSpot isShown={isCheckIn} filter={checkInMissionFilter} />
        <Slide isShown={!isCheckIn} hiddenAt={BELOW} style={styles.corner}>
          <Pill label="필터" icon={<Icon name="FILTER" size={16} color="GRAY11" />} onPress={openBrandSheet} />
        </Slide>
      </View>
      <BrandFilterSheet
        ref={brandSheet}
        onChange={(...change) => {
          // The sheet doesn't close itself on apply, so it is closed here before the parent gets
          // the change.
          brandSheet.current?.close();
          props.onChangeBrandFilter(...change);
        }}
      />
    </View>
  );
};

/** Opens a place of the filter's kind, if the user may have one more. */
const AddSpot = ({ isShown, filter }: { isShown: boolean; filter: CheckInMissionFilter }) => {
  const navigation = useScreenNavigation();
  const { data: personalSpots } = usePersonalSpotsQuery();
  const { data: tickets } = useSpotTicketsQuery();
  const isShared = filter === CheckInMissionFilter.SHARED_SPOT;
  const isPersonal = filter === CheckInMissionFilter.PERSONAL_SPOT;
  // A shared spot takes at least one ticket; a personal one takes a count below
  // MOST_PERSONAL_SPOTS, so at exactly that count the pill is disabled. While the query in
  // question has no data yet, the result is false and the pill stays grey. For a filter of neither
  // kind the personal rule is computed, but the slide hides the pill.
  const canAdd = isShared
    ? tickets !== undefined && tickets.length > 0
    : personalSpots !== undefined && personalSpots.length < MOST_PERSONAL_SPOTS;
  return (
    <Slide isShown={isShown && (isPersonal || isShared)} hiddenAt={BELOW} style={styles.corner}>
      <Pill
        label="스팟 추가"
        look={canAdd ? "white" : "grey"}
        icon={<Icon name="CLOSE_BASIC" size={16} color={canAdd ? "GRAY11" : "GRAY5"} style={styles.plus} />}
        disabled={!canAdd}
        onPress={() =>
          navigation.navigate("AddSpotSearchOnMap", {
            type: isShared ? SpotType.SHARED : SpotType.PERSONAL,
            fromMap: true,
          })
        }
      />
    </Slide>
  );
};

/**
 * The centre has a fixed 64 by 64, the size of both round buttons, and the sides share the rest
 * equally, so the buttons stay in the middle whatever the pills measure. The plus icon is
 * CLOSE_BASIC turned by 45 degrees.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-end", justifyContent: "space-between", padding: 16 },
  side: { flex: 1 },
  left: { alignItems: "flex-start", gap: 10 },
  right: { alignItems: "flex-end" },
  centre: { width: 64, height: 64 },
  corner: { position: "absolute", right: 0, bottom: 0 },
  qr: {
    alignItems: "center",
    justifyContent: "center",
    width: 64,
    height: 64,
    borderRadius: 32,
    backgroundColor: colors.MAIN5,
    ...shadowPresets.MAP_DP2,
  },
  plus: { transform: [{ rotate: "45deg" }] },
});
