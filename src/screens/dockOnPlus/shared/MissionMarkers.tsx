/*
 * Draws a mission on the map: the stations with their rewards, the kickboard and the way between
 * them and the user. The pieces share no state and take what they show from their props. Their
 * `zIndex` values fit together: the kickboard at 3 lies over the selected station at 2, and that
 * one over the others at 1.
 */
import { icons, markers } from "@/assets";
import { MyLocationMarker, plusPicturesOf } from "@/components";
import { colors } from "@/constants";
import { CustomerDetail, type TargetStation } from "@/models";
import { Marker, Path } from "@/platform/map";
import type { Location } from "@/utils";

const { RESERVED, ONGOING } = CustomerDetail.ProgressStatus;

/**
 * Without `onPress` the marker gets no handler at all; with it, the handler receives the station
 * itself, so one function can serve all markers.
 */
type StationProps = { station: TargetStation; isSelected?: boolean; onPress?: (station: TargetStation) => void };

/** A target station with what it pays. */
export const StationSpotMarker = ({ station, isSelected = false, onPress }: StationProps) => (
  <Marker
    {...station.spotGroup.location}
    image={isSelected ? markers.STATION_SPOT_EMPTY_COUNT_ACTIVE : markers.STATION_SPOT_EMPTY_COUNT_INACTIVE}
    width={68}
    height={95}
    zIndex={isSelected ? 2 : 1}
    caption={{
      text: `${station.rewardValue}P`,
      textSize: 12,
      color: colors.GRAY11,
      haloColor: colors.WHITE,
      offset: isSelected ? -75.5 : -65.5,
    }}
    label={`${station.spotGroup.name} ${station.formattedRewardValue}`}
    isForceShown
    onPress={onPress && (() => onPress(station))}
  />
);

type DeviceProps = { device: TargetStation.TargetPm; status?: CustomerDetail.ProgressStatus };

/** The kickboard of the mission, as it stands with the user. */
export const DeviceMarker = ({ device, status }: DeviceProps) => {
  const { pmCompanyEnum, pmCompanyName } = device.pmDevice.pmCompany;
  const pictures = plusPicturesOf(pmCompanyEnum);
  // Any other status, and none at all, gives the plain active picture.
  const state =
    status === RESERVED ? "PLUS_RESERVED_ACTIVE" : status === ONGOING ? "PLUS_ACTIVATED_ACTIVE" : "PLUS_ACTIVE";
  return (
    <Marker
      {...device.pmLocation}
      image={pictures[state]}
      width={60}
      height={60}
      zIndex={3}
      label={`${pmCompanyName} 킥보드`}
      isForceShown
    />
  );
};

type WayProps = {
  /** Nothing while nobody knows where the user is. */
  position?: Location;
  /**
   * The walk needs both the position and the kickboard, and is a straight line between the two.
   */
  device?: TargetStation.TargetPm;
  station?: TargetStation;
};

/** On foot to the kickboard, and on it to the station. */
export const Way = ({ position, device, station }: WayProps) => {
  // Depends on the station alone. With a station but no position, the ride is still drawn while
  // the user's marker and the walk are missing.
  const ride = station?.movingPathsForMap;
  return (
    <>
      {position && <MyLocationMarker location={position} radius={50} />}
      {position && device && (
        <Path
          points={[position, device.pmLocation]}
          width={9}
          patternImage={icons.PATH_DOT_27X27}
          patternInterval={10}
        />
      )}
      {ride && <Path points={ride} width={7} color={colors.MAIN5} outlineWidth={2} outlineColor={colors.WHITE} />}
    </>
  );
};
