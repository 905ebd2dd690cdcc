import type { CheckInRow, NearestSpotRow, SpotActivityRow, StationKickboardRow } from "@/api";
import type { DeviceViewActivity, MapElements, NewPmDetail } from "@/models";

/** Walking a kickboard back to its station. */
export type DockOnParams = {
  KelvaStore: { activity: CheckInRow; type?: string; device?: MapElements.Device };
  SlotGuide: undefined;
  Camera: { previous: "DockOn" | "DockOut"; spotActivityId?: number; fromConfirm?: boolean };
  DeviceInfo: { pmDevice: StationKickboardRow };
  /** Without an activity a minute runs that nothing ends, and without its kickboard there is no other try. */
  DockOutTimer: { id?: number; pmDeviceId?: number; fromConfirm?: boolean } | undefined;
  /** Without the station, where that couldn't be read yet, the clock runs all the same. */
  DockOnTimer: { activity: SpotActivityRow; device: MapElements.Device; station?: NearestSpotRow };
  DockOnConfirm: { device: MapElements.Device };
  DockOnComplete: { rewardType?: "goldenChance" | "point" | "none"; rewardValue?: number } | undefined;
  /** `device` or `plusDevice`: the kickboard whose code is expected; without either, any that can be docked on. */
  QrCamera:
    { device?: MapElements.Device; isRental?: boolean; plusDevice?: NewPmDetail; targetStationId?: number } | undefined;
  QrPoint: { spotActivityId?: number } | undefined;
  DeviceActivityGuide: {
    deviceViewActivity: DeviceViewActivity;
    spotGroupId?: number;
    selectedSlotNumber?: number;
    fromStation?: boolean;
    isBonusDevice?: boolean;
    isGbike?: boolean;
    fromConfirm?: boolean;
  };
  /** `running`: the dock-on that has begun already, and is gone on with. */
  DockOnGuide: { device: MapElements.Device; alreadyGotBenefit?: boolean; running?: SpotActivityRow };
  DockOnRequiredGuide: { device: MapElements.Device; alreadyGotBenefit?: boolean };
  DockOnFailure: { dockOnFailureCode: string };
  DeviceActivityConfirm: {
    previous: "DockOut" | "DockOutForPmService";
    deviceViewActivity: DeviceViewActivity;
    spotGroupId?: number;
    selectedSlotNumber?: number;
    fromStation?: boolean;
    isGbike?: boolean;
    isParked?: () => Promise<boolean>;
  };
  DockActivityHistory: { filter?: string } | undefined;
  DockOnUnlockFailure: undefined;
  GoldenChanceRandomPoint: { previous?: "DockOnTimer" } | undefined;
};
