import type { Pictures } from "../kit";
import { appGuides } from "./appGuides";
import { badges } from "./badges";
import { characters } from "./characters";
import { checkIns } from "./checkIns";
import { dockOnPlus } from "./dockOnPlus";
import { emptyStates } from "./emptyStates";
import { missionDetails } from "./missionDetails";
import { onboarding } from "./onboarding";
import { others } from "./others";
import { pointGuides } from "./pointGuides";
import { points } from "./points";
import { stations } from "./stations";
import { stories } from "./stories";
import { tutorials } from "./tutorials";

/** The illustrations, a file for each family. */
export const images: Pictures = {
  ...appGuides,
  ...badges,
  ...characters,
  ...checkIns,
  ...dockOnPlus,
  ...emptyStates,
  ...missionDetails,
  ...onboarding,
  ...others,
  ...pointGuides,
  ...points,
  ...stations,
  ...stories,
  ...tutorials,
};
