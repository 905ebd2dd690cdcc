import { fetchAndActivate, getRemoteConfig, getString } from "@react-native-firebase/remote-config";

/** A value that the operators set for the installed apps, as it stands now. */
export const fetchRemoteValue = async (name: string): Promise<string> => {
  const remoteConfig = getRemoteConfig();
  await fetchAndActivate(remoteConfig);
  return getString(remoteConfig, name);
};
