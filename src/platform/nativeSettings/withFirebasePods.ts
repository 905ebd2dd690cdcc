import { type ConfigPlugin, withPodfile } from "expo/config-plugins";

const FLAG = "$RNFirebaseDisableSPM = true";

/** As Swift packages Firebase's parts can't be linked into an app whose frameworks are static, like the map's. */
export const withFirebasePods: ConfigPlugin = (config) =>
  withPodfile(config, (changed) => {
    const { contents } = changed.modResults;
    if (!contents.includes(FLAG)) changed.modResults.contents = `${FLAG}\n\n${contents}`;
    return changed;
  });
