import { markers } from "@/assets";
import { PERSONAL_SPOT_BOUNDARY_METER, SHARED_SPOT_BOUNDARY_METER } from "@/constants";
import { SpotType } from "@/models";

/** What the two kinds of spots that a user can make differ in. */
export const addedSpotKinds = {
  [SpotType.PERSONAL]: {
    name: "내 스팟",
    pin: markers.ADD_SPOT_PERSONAL_SPOT,
    /** Metres to the next spot of the same kind. */
    boundary: PERSONAL_SPOT_BOUNDARY_METER,
    filterType: "personalSpot",
  },
  [SpotType.SHARED]: {
    name: "동네 스팟",
    pin: markers.ADD_SPOT_SHARED_SPOT,
    boundary: SHARED_SPOT_BOUNDARY_METER,
    filterType: "spotGroup",
  },
} as const;

export const PIN_SIZE = { width: 68, height: 95 };
