import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

/** What the vendors' libraries say of a whole app, too; wherever they disagree with this one, the build would stop. */
const settings = ["allowBackup", "fullBackupContent", "dataExtractionRules", "theme"];

export const withOwnManifest: ConfigPlugin = (config) =>
  withAndroidManifest(config, (changed) => {
    changed.modResults = AndroidConfig.Manifest.ensureToolsAvailable(changed.modResults);
    const { $: attributes } = AndroidConfig.Manifest.getMainApplicationOrThrow(changed.modResults);
    Object.assign(attributes, { "tools:replace": settings.map((name) => `android:${name}`).join() });
    return changed;
  });
