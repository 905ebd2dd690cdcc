import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

const CHANGES = [
  ...["fontScale", "fontWeightAdjustment", "density", "locale", "layoutDirection"],
  // A mouse, a keyboard with arrows or a monitor has been connected.
  ...["touchscreen", "navigation", "colorMode"],
];

/**
 * Android would start the screens anew, without what is being written, when the phone's font, display size or language
 * is changed. The app goes on instead, as it does when the phone is turned.
 */
export const withKeptScreens: ConfigPlugin = (config) =>
  withAndroidManifest(config, (changed) => {
    const { $: attributes } = AndroidConfig.Manifest.getMainActivityOrThrow(changed.modResults);
    const known = attributes["android:configChanges"]?.split("|") ?? [];
    attributes["android:configChanges"] = [...new Set([...known, ...CHANGES])].join("|");
    return changed;
  });
