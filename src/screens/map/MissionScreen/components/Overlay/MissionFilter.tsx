/*
 * Shows the filter chips of the current tab at the top of the map and, below them, at most one
 * further element: the refresh pill or the card for a map without kickboards. Both rows of chips
 * stay mounted and slide in or out as the tab changes. The component keeps no state; presses go to
 * the parent through callbacks, and the new filter comes back as a prop.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";

import { customDockOnPlusEventCategories, sendClick } from "@/analytics";
import { Icon } from "@/components";
import {
  CheckInMissionFilter,
  checkInMissionFilters,
  colors,
  KickboardMissionFilter,
  kickboardMissionFilters,
  Tab,
} from "@/constants";

import { NothingHere } from "./NothingHere";
import { Pill } from "./Pill";
import { Slide } from "./Slide";

export type MissionFilterProps = {
  tab: Tab;
  checkInMissionFilter: CheckInMissionFilter;
  onChangeCheckInMissionFilter: (filter: CheckInMissionFilter) => void;
  kickboardMissionFilter: KickboardMissionFilter;
  onChangeKickboardMissionFilter: (filter: KickboardMissionFilter) => void;
  /** The map has moved since its elements were loaded, or they couldn't be. */
  isCameraChanged: boolean;
  isRefreshing: boolean;
  onPressRefreshMap: () => void;
  /** There is no kickboard around. */
  hasNoKickboards: boolean;
  onPressOwnSpots: () => void;
};

/** Far enough to be out of view. */
const ABOVE = -128;

/**
 * A filter left out of the chips here can still be the current one by type; then no chip is marked
 * as chosen.
 */
const checkInChips = checkInMissionFilters.filter(({ key }) => key !== CheckInMissionFilter.STORE_SPOT);
const kickboardChips = kickboardMissionFilters.filter(({ key }) => key !== KickboardMissionFilter.DOCK_ON_WITH_RENTAL);

/**
 * The refresh pill goes before the card, since the card may no longer fit a map that has moved.
 * isRefreshing alone keeps the pill up, disabled and with a spinner, even once isCameraChanged is
 * false.
 */
export const MissionFilter = ({
  tab,
  checkInMissionFilter,
  onChangeCheckInMissionFilter,
  kickboardMissionFilter,
  onChangeKickboardMissionFilter,
  isCameraChanged,
  isRefreshing,
  onPressRefreshMap,
  hasNoKickboards,
  onPressOwnSpots,
}: MissionFilterProps) => (
  <View style={styles.frame} pointerEvents="box-none">
    <Slide isShown={tab === Tab.CHECK_IN_MISSION} hiddenAt={ABOVE}>
      <Chips chips={checkInChips} current={checkInMissionFilter} onPress={onChangeCheckInMissionFilter} />
    </Slide>
    <Slide isShown={tab === Tab.KICKBOARD_MISSION} hiddenAt={ABOVE} style={styles.over}>
      <Chips
        chips={kickboardChips}
        current={kickboardMissionFilter}
        onPress={(filter) => {
          if (filter === KickboardMissionFilter.DOCK_ON_PLUS_WITHOUT_RENTAL) {
            sendClick(customDockOnPlusEventCategories.KICKMAP_PLUS_FILLTER_BTN);
          }
          onChangeKickboardMissionFilter(filter);
        }}
      />
    </Slide>
    {isCameraChanged || isRefreshing ? (
      <Pill
        label="현재 지도에서 보기"
        look="purple"
        icon={
          isRefreshing ? (
            <ActivityIndicator size={16} color={colors.WHITE} />
          ) : (
            <Icon name="REDO" size={16} color="WHITE" />
          )
        }
        disabled={isRefreshing}
        onPress={onPressRefreshMap}
        style={styles.refresh}
      >
        <Icon name="NEW_CIRCLE2" size={20} style={styles.badge} />
      </Pill>
    ) : (
      hasNoKickboards && <NothingHere onPressOwnSpots={onPressOwnSpots} />
    )}
  </View>
);

type ChipsProps<Filter> = {
  chips: readonly { key: Filter; name: string }[];
  current: Filter;
  onPress: (filter: Filter) => void;
};

/**
 * isSelected is a boolean here, never undefined, so Pill announces each chip as a radio button.
 * The chosen chip passes no textColor and takes white from the black look; the others get GRAY6 in
 * place of the white look's GRAY11.
 */
const Chips = <Filter extends number>({ chips, current, onPress }: ChipsProps<Filter>) => (
  <View style={styles.chips} pointerEvents="box-none">
    {chips.map(({ key, name }) => (
      <Pill
        key={key}
        label={name}
        look={key === current ? "black" : "white"}
        textColor={key === current ? undefined : colors.GRAY6}
        isSelected={key === current}
        onPress={() => onPress(key)}
      />
    ))}
  </View>
);

/**
 * The second row lies over the first and adds no height, and Slide takes the first out of the
 * layout once it is hidden; minHeight then holds the frame at 70. The refresh pill at 74 sits 4
 * points below that.
 */
const styles = StyleSheet.create({
  // As high as a row of chips, whichever row is there.
  frame: { minHeight: 70 },
  over: { position: "absolute", top: 0, left: 0, right: 0 },
  chips: { flexDirection: "row", gap: 10, paddingHorizontal: 16, paddingVertical: 16 },
  refresh: { position: "absolute", top: 74, alignSelf: "center" },
  badge: { position: "absolute", top: -6, right: -4 },
});
