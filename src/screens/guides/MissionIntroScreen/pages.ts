import type { IconName, ImageName } from "@/assets";
import { colors, missionKeyType } from "@/constants";

export type PicturePage = {
  cover: ImageName;
  /** The edge over the cover's end, in the colour of what follows. */
  waves: IconName;
  /** With their heights on a page 375 wide. */
  pictures: [name: ImageName, height: number][];
  /** The last picture lies over the one before. */
  isLastRaised: boolean;
  isDark?: boolean;
};

const dockOn: PicturePage = {
  cover: "DOCK_ON_DETAIL_BACKGROUND",
  waves: "WAVES_CREAM",
  pictures: [
    ["DOCK_ON_DETAIL1", 532],
    ["DOCK_ON_DETAIL2", 596],
    ["DOCK_ON_DETAIL7", 640],
    ["DOCK_ON_DETAIL8", 640],
    ["DOCK_ON_DETAIL4", 420],
    ["DOCK_ON_DETAIL5", 294],
  ],
  isLastRaised: true,
};

const dockOut: PicturePage = {
  cover: "DOCK_OUT_DETAIL_BACKGROUND",
  waves: "WAVES_BLACK",
  pictures: [
    ["DOCK_OUT_DETAIL1", 515],
    ["DOCK_OUT_DETAIL2", 596],
    ["DOCK_OUT_DETAIL3", 627],
    ["DOCK_OUT_DETAIL4", 420],
    ["DOCK_OUT_DETAIL5", 294],
  ],
  isLastRaised: true,
  isDark: true,
};

const spotHarvest: PicturePage = {
  cover: "SPOT_HARVEST_DETAIL_BACKGROUND",
  waves: "WAVES_WHITE",
  pictures: [
    ["SPOT_HARVEST_DETAIL1", 315],
    ["SPOT_HARVEST_DETAIL2", 596],
    ["SPOT_HARVEST_DETAIL3", 454],
    ["SPOT_HARVEST_DETAIL4", 580],
    ["SPOT_HARVEST_DETAIL5", 520],
  ],
  isLastRaised: false,
};

const goAroundTown: PicturePage = {
  cover: "GO_AROUND_TOWN_DETAIL_BACKGROUND",
  waves: "WAVES_WHITE",
  pictures: [
    ["GO_AROUND_TOWN_DETAIL1", 452],
    ["GO_AROUND_TOWN_DETAIL2", 596],
    ["GO_AROUND_TOWN_DETAIL3", 692],
    ["GO_AROUND_TOWN_DETAIL4", 420],
    ["GO_AROUND_TOWN_DETAIL5", 294],
  ],
  isLastRaised: true,
};

/** The pages of this form; every other mission is introduced by that of dock-on. */
export const picturePageOf = (mission?: string): PicturePage => {
  if (mission === missionKeyType.DOCK_OUT) return dockOut;
  if (mission === missionKeyType.SPOT_HARVEST) return spotHarvest;
  if (mission === missionKeyType.GO_AROUND_TOWN) return goAroundTown;
  return dockOn;
};

export const COMMUNITY_GROUND = "#262C38";

/** The colour in which a page ends. It goes on under the button. */
export const groundOf = (mission?: string) => {
  if (mission === missionKeyType.DOCK_ON_PLUS) return colors.MAIN5;
  if (mission === missionKeyType.COMMUNITY_POINT) return COMMUNITY_GROUND;
  return picturePageOf(mission).isDark ? colors.GRAY9 : colors.WHITE;
};
