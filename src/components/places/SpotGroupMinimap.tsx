/*
 * Builds a card from a map that can't be moved and a footer with name and address. Optional
 * callbacks decide what else it has: an edit button in the footer, a remove button over the map's
 * corner, and whether the card as a whole can be pressed. The contents are put together once and
 * then wrapped either in a plain View or in a touchable one.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";

import { markers } from "@/assets";
import { colors, radii } from "@/constants";
import { MapView, Marker } from "@/platform/map";
import type { Location } from "@/utils";

import { Icon } from "../primitives/Icon";
import { IconButton } from "../primitives/IconButton";
import { Typography } from "../primitives/Typography";

type Props = {
  /**
   * Serves as the marker's position and as the map's key, so a new latitude or longitude mounts
   * the map again.
   */
  location: Location;
  /** "stationOnly" marks a station, anything else a neighbourhood spot. */
  spotGroupType: string;
  spotGroupName: string;
  /**
   * Missing or empty, it is shown as a dash, so the footer keeps its second line.
   */
  spotGroupFullAddress?: string;
  /**
   * Adds the crown beside the name; it also changes the marker, except for a station.
   */
  isOwner: boolean;
  onPress?: () => void;
  /** With each of these the card gets a button that calls it. */
  removeButton?: () => void;
  editButton?: () => void;
};

/**
 * The station is tested first, because its marker is the same for owners and others.
 */
const markerOf = (spotGroupType: string, isOwner: boolean) => {
  if (spotGroupType === "stationOnly") return markers.STATION_SPOT_INACTIVE;
  return isOwner ? markers.SHARED_SPOT_WITHOUT_POINT_OWNER_INACTIVE : markers.SHARED_SPOT_WITHOUT_POINT_INACTIVE;
};

/** A place on a small, still map, with its name and address. */
export const SpotGroupMinimap = ({
  location,
  spotGroupType,
  spotGroupName,
  spotGroupFullAddress,
  isOwner,
  onPress,
  removeButton,
  editButton,
}: Props) => {
  // The camera looks 0.0001 degrees, about 11 metres, north of the place: for latitude 37.5 it
  // centres on 37.5001, which puts the marker's point a little below the middle and leaves more
  // room for its picture. The map is hidden from screen readers, as the footer already gives the
  // name.
  const contents = (
    <>
      <View style={styles.map} aria-hidden importantForAccessibility="no-hide-descendants">
        {/* A map keeps the camera that it opened with, so another place gets another map. */}
        <MapView
          key={`${location.latitude} ${location.longitude}`}
          initialCamera={{ latitude: location.latitude + 0.0001, longitude: location.longitude, zoom: 17 }}
          isScrollEnabled={false}
          isZoomEnabled={false}
          style={styles.fill}
        >
          <Marker {...location} image={markerOf(spotGroupType, isOwner)} width={68} height={95} label={spotGroupName} />
        </MapView>
      </View>
      <View style={styles.footer}>
        <View style={styles.fill}>
          <View style={styles.heading}>
            <Typography variant="H7_B" color="GRAY11" numberOfLines={1} style={styles.name}>
              {spotGroupName}
            </Typography>
            {isOwner && <Icon name="CROWN_IN_YELLOW_CIRCLE" size={18} />}
          </View>
          <Typography variant="BODY7" color="GRAY7" mt={2}>
            {spotGroupFullAddress || "-"}
          </Typography>
        </View>
        {editButton && (
          <TouchableOpacity
            activeOpacity={0.5}
            onPress={editButton}
            hitSlop={8}
            accessibilityRole="button"
            style={styles.edit}
          >
            <Typography variant="H10_M" color="GRAY6">
              수정
            </Typography>
          </TouchableOpacity>
        )}
      </View>
      {removeButton && (
        <View style={styles.remove}>
          <IconButton
            name="CLOSE_BASIC"
            label="장소 삭제"
            size={18}
            color="WHITE"
            opacity={0.5}
            onPress={removeButton}
          />
        </View>
      )}
    </>
  );
  // In a disabled button the buttons for the place would count as disabled, too.
  if (!onPress) return <View style={styles.card}>{contents}</View>;
  // A press on the edit or remove button goes to that inner button and doesn't call this handler.
  // The map takes no touches, so a press on it counts as one on the card.
  return (
    <TouchableOpacity
      activeOpacity={0.9}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={spotGroupName}
      style={styles.card}
    >
      {contents}
    </TouchableOpacity>
  );
};

/**
 * Hidden overflow cuts the map to the card's round corners. The name may shrink and takes at most
 * 80% of its row, which keeps a long one from pushing the crown out.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: colors.GRAY3, borderRadius: radii.sm, overflow: "hidden" },
  map: { height: 120, pointerEvents: "none" },
  fill: { flex: 1 },
  footer: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 78,
    paddingVertical: 16,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: colors.GRAY3,
    backgroundColor: colors.WHITE,
  },
  heading: { flexDirection: "row", alignItems: "center", gap: 6 },
  name: { flexShrink: 1, maxWidth: "80%" },
  edit: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.GRAY3,
    borderRadius: radii.xs,
  },
  remove: {
    position: "absolute",
    top: 12,
    right: 12,
    alignItems: "center",
    justifyContent: "center",
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: colors.GRAY11,
  },
});
