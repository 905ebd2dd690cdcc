import { Fragment } from "react";

import { Typography } from "@/components";
import { strings } from "@/constants";

import { Cautions, Chapter, FilterChip, Guide, Mark, Pin, Steps } from "./Guide";

/** Each with its strong words in the middle. */
const notices = [
  [
    strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_NOTICE1_1,
    strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_NOTICE1_2,
    `${strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_NOTICE1_3} ${strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_NOTICE1_4}`,
  ],
  [
    strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_NOTICE2_1,
    strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_NOTICE2_2,
    strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_NOTICE2_3 + strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_NOTICE2_4,
  ],
  [
    strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_NOTICE3_1,
    strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_NOTICE3_2,
    strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_NOTICE3_3 + strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_NOTICE3_4,
  ],
];

/** Planting grapes at stores and harvesting them at their farm. */
export const SpotHarvestGuide = ({ onPress }: { onPress: () => void }) => (
  <Guide
    title={strings.SPOT_HARVEST_MISSION_GUIDE}
    character="CHARACTER_SPOT_HARVEST"
    action={{ label: strings.ACTION_CHECKING_FARM, onPress }}
  >
    <Chapter heading={strings.HOW_TO_PERFORM_MISSION}>
      <Steps
        steps={[
          {
            text: (
              <>
                {strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_DESCRIPTION1_1} <FilterChip label={strings.GRAPES_LIFE} />{" "}
                {strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_DESCRIPTION1_2}
              </>
            ),
          },
          {
            text: (
              <>
                <Pin name="MARKER_STATION_NO_SPACE" /> <Pin name="MARKER_VIRTUAL_NO_SPACE" />{" "}
                {strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_DESCRIPTION2}
              </>
            ),
          },
          {
            text: (
              <>
                {strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_DESCRIPTION3_1} <Mark name="STORE_GRAPE_PLANTABLE" />{" "}
                {strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_DESCRIPTION3_2}
                {strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_DESCRIPTION3_3}
              </>
            ),
          },
          { text: strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_DESCRIPTION4 },
          {
            text: (
              <>
                {strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_DESCRIPTION5_1} <Pin name="MARKER_GRAPE_NO_SPACE" />{" "}
                <Pin name="MARKER_VIRTUAL_GRAPE_NO_SPACE" />{" "}
                {strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_DESCRIPTION5_2}{" "}
                {strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_DESCRIPTION5_3}
              </>
            ),
          },
          { text: strings.HOW_TO_PERFORM_SPOT_HARVEST_MISSION_DESCRIPTION6 },
        ]}
      />
    </Chapter>
    <Cautions
      items={notices.map(([before, strong, after]) => (
        <Fragment key={before}>
          {before}
          <Typography inherit bold>
            {strong}
          </Typography>
          {after}
        </Fragment>
      ))}
    />
  </Guide>
);
