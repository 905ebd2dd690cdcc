/*
 * Chooses one of three explanations of the points for the guide screen. Dock-off at a station is
 * tested first and a bonus device at a station second; all else, including every case away from a
 * station, gets the rental text. `Points` sits inside a `Line` or a `Note`, so just that part of
 * the text changes colour.
 */
import type { ReactNode } from "react";
import { View } from "react-native";

import { Typography } from "@/components";
import { strings } from "@/constants";
import { type DeviceViewActivity, deviceViewActivity } from "@/models";

type Props = { activity: DeviceViewActivity; fromStation: boolean; isBonusDevice: boolean };

/** Which points there are, and for what. */
export const Benefit = ({ activity, fromStation, isBonusDevice }: Props) => {
  // Has to come before the bonus test: a bonus device being docked off at a station meets both
  // conditions and belongs here. The non-breaking space keeps the points on the same line as the
  // word before them.
  if (fromStation && activity === deviceViewActivity.DOCK_OFF) {
    return (
      <View>
        <Line>{strings.AT_THE_STATION}</Line>
        <Line>
          {`${strings.AFTER_DOCK_OFF}\u00a0`}
          <Points>{strings.TAKE_POINT}</Points>
        </Line>
        <Note>{strings.TAKE_POINT_DOCK_OFF_DESCRIPTION}</Note>
      </View>
    );
  }
  if (fromStation && isBonusDevice) {
    return (
      <View>
        <Line>{strings.WHEN_RENTAL_DEVICE}</Line>
        <Line>
          <Points>{strings.TAKE_POINT}</Points>
        </Line>
        <Note>{strings.IF_WHEN_RENTAL_DEVICE_AND_DOCK_ON_COMPLETE}</Note>
        <Note>
          {`${strings.AFTER_DOCK_ON}\u00a0`}
          <Points>{strings.TAKE_POINT_ADDITIONAL_MAXIMUM_POINT}</Points>
        </Note>
      </View>
    );
  }
  // ROW_BATTERY_RENTAL adds a line on top of the text that the remaining cases share.
  return (
    <View>
      {activity === deviceViewActivity.ROW_BATTERY_RENTAL && <Line>{strings.MISSING_STATION_KICKBOARD}</Line>}
      <Line>{strings.WHEN_RENTAL_DEVICE_AND_DOCK_ON}</Line>
      <Line>
        <Points>{strings.TAKE_POINT_MAXIMUM_POINT}</Points>
      </Line>
      <Note>{strings.TAKE_POINT_RENTAL_DESCRIPTION}</Note>
    </View>
  );
};

const Line = ({ children }: { children: ReactNode }) => (
  <Typography variant="H3_B" color="GRAY11">
    {children}
  </Typography>
);

/**
 * Sets no variant, because it stands in both the large `Line` and the small `Note`.
 */
const Points = ({ children }: { children: ReactNode }) => (
  <Typography inherit color="MAIN5">
    {children}
  </Typography>
);

const Note = ({ children }: { children: ReactNode }) => (
  <Typography variant="BODY6" color="GRAY8" mt={8}>
    {children}
  </Typography>
);
