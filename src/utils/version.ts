import { type VersionState, versionState } from "@/constants/enums/account";

/** How far the installed version lies behind the latest. A version that can't be read needs no update. */
export const getAppVersionState = (latest?: string | null, installed?: string | null): VersionState => {
  if (!latest || !installed) return versionState.LATEST;
  const [latestMajor, latestMinor, latestPatch] = latest.split(".").map(Number);
  const [major, minor, patch] = installed.split(".").map(Number);
  if (major < latestMajor) return versionState.MAJOR_UPDATE_REQUIRED;
  if (major !== latestMajor) return versionState.LATEST;
  if (minor < latestMinor) return versionState.MINOR_UPDATE_REQUIRED;
  return minor === latestMinor && patch < latestPatch ? versionState.PATCH_UPDATE_REQUIRED : versionState.LATEST;
};
