import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withInfoPlist } from "expo/config-plugins";

const SERVICE = "com.asterinet.react.bgactions.RNBackgroundActionsTask";

/** Android lets a background task read the position only when its service is declared to do so. */
const withAndroidService: ConfigPlugin = (config) => {
  const permitted = AndroidConfig.Permissions.withPermissions(config, [
    "android.permission.FOREGROUND_SERVICE",
    "android.permission.FOREGROUND_SERVICE_LOCATION",
  ]);
  return withAndroidManifest(permitted, (changed) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(changed.modResults);
    const others = (application.service ?? []).filter(({ $ }) => $["android:name"] !== SERVICE);
    const attributes = { "android:name": SERVICE, "android:foregroundServiceType": "location" };
    application.service = [...others, { $: attributes }];
    return changed;
  });
};

/** The library of the task also asks that iOS wake the app now and then, which this one has no use for. */
const withoutFetch: ConfigPlugin = (config) =>
  withInfoPlist(config, (changed) => {
    const modes = changed.modResults.UIBackgroundModes ?? [];
    changed.modResults.UIBackgroundModes = modes.filter((mode) => mode !== "fetch");
    return changed;
  });

export const withBackgroundTask: ConfigPlugin = (config) => withoutFetch(withAndroidService(config));
