import type { ExpoConfig } from "expo/config";

const env = process.env.EXPO_PUBLIC_ENV ?? "DEVELOPMENT";
const applicationId = env === "DEVELOPMENT" ? "com.vrk.orvesta.dev" : "com.vrk.orvesta";

const config: ExpoConfig = {
  name: "오르베스타",
  slug: "orvesta",
  version: "1.0.0",
  scheme: "orvesta",
  orientation: "portrait",
  userInterfaceStyle: "light",
  platforms: ["android", "ios", "web"],
  experiments: { reactCompiler: true, tsconfigPaths: true },
  android: { package: applicationId },
  ios: { bundleIdentifier: applicationId, supportsTablet: false },
  web: { bundler: "metro", output: "single", name: "오르베스타", lang: "ko" },
  plugins: [],
};

export default config;
