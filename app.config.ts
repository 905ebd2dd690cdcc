// Lets this file read the project's other files of its language.
import "tsx/cjs";

import type { ExpoConfig } from "expo/config";

import { buildNumber, googleServices, linkSettings, plugins, updates } from "./src/platform/nativeSettings";

const env = process.env.EXPO_PUBLIC_ENV ?? "PRODUCTION";
const applicationId = env === "DEVELOPMENT" ? "com.vrk.orvesta.dev" : "com.vrk.orvesta";

const config: ExpoConfig = {
  name: "오르베스타",
  slug: "orvesta",
  version: "1.0.0",
  scheme: "orvesta",
  orientation: "portrait",
  icon: "./src/assets/app/icon.png",
  platforms: ["android", "ios", "web"],
  experiments: { reactCompiler: true, tsconfigPaths: true },
  android: {
    package: applicationId,
    versionCode: buildNumber,
    adaptiveIcon: { foregroundImage: "./src/assets/app/icon-foreground.png", backgroundColor: "#F3F0FA" },
    googleServicesFile: googleServices.android,
    intentFilters: linkSettings.android,
    // The template asks to draw over other apps, for developers' messages only, and the picker of photos to record sound.
    blockedPermissions: ["android.permission.SYSTEM_ALERT_WINDOW", "android.permission.RECORD_AUDIO"],
  },
  ios: {
    bundleIdentifier: applicationId,
    buildNumber: String(buildNumber),
    supportsTablet: false,
    // The language of the system's own texts within the app, such as its photo picker.
    infoPlist: { CFBundleDevelopmentRegion: "ko", CFBundleLocalizations: ["ko"] },
    entitlements: { "com.apple.developer.applesignin": ["Default"] },
    googleServicesFile: googleServices.ios,
    associatedDomains: linkSettings.ios,
  },
  web: {
    bundler: "metro",
    output: "single",
    favicon: "./src/assets/app/favicon.png",
    name: "오르베스타",
    lang: "ko",
  },
  runtimeVersion: { policy: "appVersion" },
  updates,
  plugins,
};

export default config;
