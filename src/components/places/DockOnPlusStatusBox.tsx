/*
 * Shows three stops, the user's position, the kickboard and the station, beside a line that is
 * animated or still depending on the status. The box picks its background from the same status,
 * and the last two stops get a text made of distance, means and time. The component is memoized,
 * so it renders again only when a prop changes by identity; a style object built anew on every
 * render of the parent defeats that.
 */
import { memo } from "react";
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { images, lotties } from "@/assets";
import { colors } from "@/constants";
import { CustomerDetail } from "@/models";
import { Animation } from "@/platform/animation";
import { getFormattedWay } from "@/utils/numbers";

import { Typography } from "../primitives/Typography";

const { NORMAL, ONGOING, RESERVED, OTHER_DEVICE_ONGOING } = CustomerDetail.ProgressStatus;

type Props = {
  /** How far the user's dock-on plus mission has come. */
  status?: CustomerDetail.ProgressStatus;
  /** Metres and minutes: on foot to the kickboard, then on it to the station. */
  pmDistance: number;
  pmTime: number;
  stationDistance: number;
  stationTime: number;
  style?: StyleProp<ViewStyle>;
};

/** The user's way to a kickboard and on to the station. */
export const DockOnPlusStatusBox = memo(function DockOnPlusStatusBox(props: Props) {
  const { status, pmDistance, pmTime, stationDistance, stationTime, style } = props;
  // The plain grey belongs to these two statuses alone; any other value, a missing one included,
  // gets the PLUS1 colour.
  const isStill = status === NORMAL || status === OTHER_DEVICE_ONGOING;
  return (
    <View style={[styles.box, { backgroundColor: isStill ? colors.GRAY1 : colors.PLUS1 }, style]}>
      <Way status={status} />
      <View style={styles.stops}>
        <Stop name="현위치" />
        <Stop name="킥보드 위치" way={getFormattedWay(pmDistance, "도보", pmTime)} />
        <Stop name="스테이션 위치" way={getFormattedWay(stationDistance, "킥보드", stationTime)} />
      </View>
    </View>
  );
});

/** The line beside the stops; it moves once the mission has begun. */
const Way = ({ status }: Pick<Props, "status">) => {
  // The two animations have different keys, so a change from reserved to ongoing mounts a new
  // player that starts with its own source, and doesn't reuse the running one.
  if (status === RESERVED) {
    return <Animation key="reserved" source={lotties.DOCK_ON_PLUS_STATUS_RESERVED} autoPlay loop style={styles.way} />;
  }
  if (status === ONGOING) {
    return <Animation key="ongoing" source={lotties.DOCK_ON_PLUS_STATUS_ONGOING} autoPlay loop style={styles.way} />;
  }
  // Reached by every other status and also without one.
  return <Image source={images.DOCK_ON_PLUS_STATUS_NORMAL} style={styles.way} resizeMode="contain" />;
};

/**
 * The first stop has no way and shows just its name. The double negation matters for an empty
 * string, which would otherwise be rendered as bare text inside a View.
 */
const Stop = ({ name, way }: { name: string; way?: string }) => (
  <View style={styles.stop}>
    <Typography variant="H8_M" color="GRAY10">
      {name}
    </Typography>
    {!!way && (
      <Typography variant="BODY8" color="GRAY7" numberOfLines={1} style={styles.wayText}>
        {way}
      </Typography>
    )}
  </View>
);

/**
 * The heights belong together: 120 less twice 11 leaves 98 for the stops, and less twice 4 leaves
 * 90, the height of the line. So the outer stops stay level with its ends; change one number and
 * the others must follow.
 */
const styles = StyleSheet.create({
  box: { flexDirection: "row", alignItems: "center", gap: 10, height: 120, paddingVertical: 11, paddingHorizontal: 16 },
  way: { width: 24, height: 90 },
  stops: { flex: 1, alignSelf: "stretch", justifyContent: "space-between", paddingVertical: 4 },
  stop: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8 },
  wayText: { flexShrink: 1 },
});
