import type { CommunitySubjectRow, NeighborhoodRow } from "@/api";
import type { Tab } from "@/constants";
import type { Location } from "@/utils";

/** Where the map goes and what it shows once it is in front. */
export type MissionParams = {
  /** The mode, taken together with a filter of that mode. */
  tab?: Tab;
  filter?: number;
  locateTo?: Location;
  locateToMe?: boolean;
  /** To the user inside the chosen neighbourhood, else to the neighbourhood. */
  locateToRegion?: boolean;
};

/** The five tabs and what they can be opened with. */
export type TabParams = {
  Home: undefined;
  Mission: MissionParams | undefined;
  Community:
    | {
        subject?: CommunitySubjectRow;
        /** A story or review that was just written, for a tab that shows the neighbourhood's map. */
        neighborhoodCommunity?: NeighborhoodRow;
      }
    | undefined;
  Reward: undefined;
  More: undefined;
};
