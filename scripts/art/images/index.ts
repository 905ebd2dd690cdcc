import type { Pictures } from "../kit";
import { appGuides } from "./appGuides";
import { badges } from "./badges";
import { characters } from "./characters";
import { checkIns } from "./checkIns";
import { dockOnPlus } from "./dockOnPlus";
import { emptyStates } from "./emptyStates";
import { firstPages } from "./firstPages";
import { missionDetails } from "./missionDetails";
import { onboarding } from "./onboarding";
import { others } from "./others";
import { pointGuides } from "./pointGuides";
import { points } from "./points";
import { stations } from "./stations";
import { stories } from "./stories";
import { tutorials } from "./tutorials";
import { tutorialScooters } from "./tutorialScooters";

/** The illustrations, a file for each family. */
export const images: Pictures = {
  ...appGuides,
  ...badges,
  ...characters,
  ...checkIns,
  ...dockOnPlus,
  ...emptyStates,
  ...firstPages,
  ...missionDetails,
  ...onboarding,
  ...others,
  ...pointGuides,
  ...points,
  ...stations,
  ...stories,
  ...tutorials,
  ...tutorialScooters,
};
