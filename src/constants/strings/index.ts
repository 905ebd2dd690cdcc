import { accountTexts } from "./account";
import { commonTexts } from "./common";
import { componentsTexts } from "./components";
import { dockOnTexts } from "./dockOn";
import { guidesTexts } from "./guides";
import { mapTexts } from "./map";
import { rewardsTexts } from "./rewards";
import { settingsTexts } from "./settings";
import { shellTexts } from "./shell";
import { spotsTexts } from "./spots";
import { templates } from "./templates";

/** Every fixed text of the app by name. A text that one screen alone shows may stand in that screen. */
export const strings = {
  ...commonTexts,
  ...accountTexts,
  ...shellTexts,
  ...componentsTexts,
  ...spotsTexts,
  ...dockOnTexts,
  ...rewardsTexts,
  ...guidesTexts,
  ...settingsTexts,
  ...mapTexts,
  ...templates,
};

export { DOCK_ON_PLUS_TERMS } from "./dockOnPlusTerms";
export { errors } from "./errors";
export { withParticle } from "./korean";
