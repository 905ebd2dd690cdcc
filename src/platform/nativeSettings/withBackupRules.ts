import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

/**
 * The app's own rules say what Android backs up: what is stored under a key of this phone must not turn up on another.
 * A library with rules for its data, as those that count installs have, would otherwise end the build.
 */
export const withBackupRules: ConfigPlugin = (config) =>
  withAndroidManifest(config, (changed) => {
    const manifest = AndroidConfig.Manifest.ensureToolsAvailable(changed.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
    application.$["tools:replace"] = "android:allowBackup,android:fullBackupContent,android:dataExtractionRules";
    changed.modResults = manifest;
    return changed;
  });
