import { type ConfigPlugin, withMainApplication } from "expo/config-plugins";

const START = "super.onCreate()\n";
const LIGHT = "androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(1)";

/** The app has one look. Without this Android's dark mode would turn its status bar, fields and dialogs dark. */
export const withLightLook: ConfigPlugin = (config) =>
  withMainApplication(config, (changed) => {
    const { contents } = changed.modResults;
    if (!contents.includes(LIGHT)) changed.modResults.contents = contents.replace(START, `${START}    ${LIGHT}\n`);
    return changed;
  });
