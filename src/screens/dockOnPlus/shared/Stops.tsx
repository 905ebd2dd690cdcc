/*
 * Lists the stops of a mission as rows joined by a vertical line: the user's place if wanted, the
 * kickboard, the station. Distances and times come from the station and its kickboard.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from "react-native";

import { icons } from "@/assets";
import { Typography } from "@/components";
import { colors } from "@/constants";
import type { TargetStation } from "@/models";
import { getFormattedWay, type Location } from "@/utils";

type Props = {
  station: TargetStation;
  position?: Location;
  /** Begins where the user stands. */
  isFromHere?: boolean;
};

/** The way in words: to the kickboard, and on to the station. */
export const Stops = ({ station, position, isFromHere = false }: Props) => {
  const { targetPm, spotGroup, movingDistance, movingDuration } = station;
  // Without a position the walk is undefined, and the kickboard's row shows just its name.
  const walk =
    position && `${targetPm.workingDistance(position, true)} · 도보 ${targetPm.workingDuration(position, true)}`;
  return (
    <View>
      <View style={styles.line} />
      {isFromHere && <Stop picture={icons.BLUEBERRY_CIRCLE_GRAY} name="현 위치" />}
      <Stop picture={targetPm.pmDevice.pmCompany.pmCompanyLogo} name={targetPm.pmDevice.maskedSerial} way={walk} />
      <Stop
        picture={icons.REGION_ACTIVE_MOUNT_CIRCLE}
        name={spotGroup.name}
        way={getFormattedWay(movingDistance, "킥보드", movingDuration)}
      />
    </View>
  );
};

type StopProps = { picture: ImageSourcePropType; name: string; way?: string };

const Stop = ({ picture, name, way }: StopProps) => (
  <View style={styles.stop}>
    <Image source={picture} style={styles.picture} />
    <Typography variant="H9_M" color="GRAY11" numberOfLines={1} style={styles.name}>
      {name}
    </Typography>
    {!!way && (
      <Typography variant="BODY8" color="GRAY8" numberOfLines={1}>
        {way}
      </Typography>
    )}
  </View>
);

/**
 * The line is placed by these two sizes, so every row must keep this height.
 */
const HEIGHT = 32;
const PICTURE = 24;

/**
 * The line runs from the middle of the first row to that of the last, however many there are:
 * three rows make 96, and it spans 16 to 80. At left 11 and 2 wide, it is centred under the 24
 * wide pictures, which are drawn later and cover it.
 */
const styles = StyleSheet.create({
  line: {
    position: "absolute",
    left: PICTURE / 2 - 1,
    top: HEIGHT / 2,
    bottom: HEIGHT / 2,
    width: 2,
    backgroundColor: colors.GRAY3,
  },
  stop: { flexDirection: "row", alignItems: "center", gap: 8, height: HEIGHT },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2, backgroundColor: colors.WHITE },
  name: { flex: 1 },
});
