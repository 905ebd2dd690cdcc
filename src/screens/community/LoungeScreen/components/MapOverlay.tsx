import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { use } from "react";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";

import { Icon, MapButton, Pressable, Typography, useSafeAreaInsets } from "@/components";
import { colors, shadowPresets } from "@/constants";
import { useRotateAnimation } from "@/hooks";

import { type CommunityType, neighborhoodMapFilters } from "../markerRows";
import { WriteMenu } from "./WriteMenu";

type Props = {
  isOpened: boolean;
  selectedFilter: CommunityType;
  /** What the map shows isn't what was asked for. */
  isFailed: boolean;
  onToggleFab: () => void;
  onPressFilter: (filter: CommunityType) => void;
  refetchMapElements: () => void;
  moveToCurrentLocation: () => void;
};

/** The controls over the map. Touches between them reach the map. */
export const MapOverlay = ({
  isOpened,
  selectedFilter,
  isFailed,
  onToggleFab,
  onPressFilter,
  refetchMapElements,
  moveToCurrentLocation,
}: Props) => {
  const { top } = useSafeAreaInsets();
  const tabBarHeight = use(BottomTabBarHeightContext) ?? 0;
  const { rotate, style: turn } = useRotateAnimation();
  const refresh = () => {
    rotate();
    refetchMapElements();
  };
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
      <View style={[styles.chips, { top: top + 16 }]} pointerEvents="box-none">
        {neighborhoodMapFilters.map(({ key, name }) => {
          const isSelected = key === selectedFilter;
          return (
            <Pressable
              key={key}
              accessibilityRole="radio"
              accessibilityState={{ checked: isSelected }}
              onPress={() => onPressFilter(key)}
              style={[styles.chip, isSelected && styles.selected]}
            >
              <Typography variant="H10_M" color={isSelected ? "WHITE" : "GRAY8"}>
                {name}
              </Typography>
            </Pressable>
          );
        })}
      </View>
      {isFailed && (
        <Pressable onPress={refresh} style={[styles.chip, styles.failure, { top: top + 64 }]}>
          <Typography variant="H10_M" color="GRAY11">
            불러오지 못했어요. 다시 시도
          </Typography>
        </Pressable>
      )}
      <View style={styles.side} pointerEvents="box-none">
        <MapButton label="내 위치로 이동" onPress={moveToCurrentLocation}>
          <Icon name="CURRENT_LOCATION" size={20} />
        </MapButton>
        <MapButton label="새로고침" onPress={refresh}>
          <Animated.View style={turn}>
            <Icon name="REFRESH_MAP" size={40} />
          </Animated.View>
        </MapButton>
      </View>
      <WriteMenu isOpened={isOpened} onToggle={onToggleFab} bottom={tabBarHeight + 16} />
    </View>
  );
};

const styles = StyleSheet.create({
  chips: { position: "absolute", left: 0, right: 0, flexDirection: "row", justifyContent: "center", gap: 8 },
  chip: {
    justifyContent: "center",
    height: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: colors.WHITE,
    ...shadowPresets.MAP_DP2,
  },
  selected: { backgroundColor: colors.GRAY11 },
  failure: { position: "absolute", alignSelf: "center" },
  side: { position: "absolute", top: 0, right: 16, bottom: 0, justifyContent: "center", gap: 12 },
});
