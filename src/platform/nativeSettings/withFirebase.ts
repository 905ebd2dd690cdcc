import { type ConfigPlugin, type ExportedConfig, withPlugins } from "expo/config-plugins";

const plugins = [
  "@react-native-firebase/app",
  "@react-native-firebase/auth",
  "@react-native-google-signin/google-signin",
];

/** These libraries refuse a system for which there is no Firebase file, so its project stays as it was. */
export const withFirebase: ConfigPlugin = (config) => {
  const { android, ios } = (config as ExportedConfig).mods ?? {};
  const untouched = { android: { ...android }, ios: { ...ios } };
  const changed: ExportedConfig = withPlugins(config, plugins);
  changed.mods = {
    android: config.android?.googleServicesFile ? changed.mods?.android : untouched.android,
    ios: config.ios?.googleServicesFile ? changed.mods?.ios : untouched.ios,
  };
  return changed;
};
