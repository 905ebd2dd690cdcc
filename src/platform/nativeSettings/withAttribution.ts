/*
 * Writes the attribution library's start and its link tracking into the native sources as text,
 * and its remaining settings into a JSON file. The name and token pass from the exported plugin
 * through the Android edits and then the iOS ones, ending up as literals in Kotlin and Swift. Each
 * source edit goes through `replaceOnce`, so a template that lacks the expected place throws.
 */
import { writeFileSync } from "node:fs";
import { join } from "node:path";

import {
  type ConfigPlugin,
  type Mod,
  withAppDelegate,
  withDangerousMod,
  withMainActivity,
  withMainApplication,
} from "expo/config-plugins";

import { customShortLinkHosts } from "./links";
import { replaceOnce } from "./replaceOnce";

type Keys = { name?: string; token?: string };

const withAndroid: ConfigPlugin<Required<Keys>> = (config, { name, token }) => {
  const started = withMainApplication(config, (changed) => {
    changed.modResults.contents = replaceOnce(
      changed.modResults.contents,
      "super.onCreate()\n",
      `super.onCreate()\n    co.ab180.airbridge.reactnative.AirbridgeReactNative.initializeSDK(this, "${name}", "${token}")\n`,
    );
    return changed;
  });
  return withMainActivity(started, (changed) => {
    // `onResume` runs at every return to the app, so intents are compared by identity: the one
    // already tracked is skipped, while one that `setIntent` has put in its place is tracked.
    changed.modResults.contents = replaceOnce(
      changed.modResults.contents,
      /class MainActivity[^{]*\{\n/,
      // The app keeps its intent while it is behind others, and a link is followed once.
      `$&  private var followedIntent: android.content.Intent? = null

  override fun onResume() {
    super.onResume()
    if (intent !== followedIntent) co.ab180.airbridge.reactnative.AirbridgeReactNative.trackDeeplink(intent)
    followedIntent = intent
  }

`,
    );
    return changed;
  });
};

const withIos: ConfigPlugin<Required<Keys>> = (config, { name, token }) =>
  withAppDelegate(config, (changed) => {
    // `$&` puts the matched text back, so each addition follows its place, and the start precedes
    // the method's own code.
    const additions: [string | RegExp, string][] = [
      [/import React\n/, "$&import AirbridgeReactNative\n"],
      [
        /didFinishLaunchingWithOptions[^{]*\{\n/,
        `$&    AirbridgeReactNative.initializeSDK(name: "${name}", token: "${token}")\n`,
      ],
      [/open url: URL,[^{]*\{\n/, "$&    AirbridgeReactNative.trackDeeplink(url: url)\n"],
      [/continue userActivity[^{]*\{\n/, "$&    AirbridgeReactNative.trackDeeplink(userActivity: userActivity)\n"],
    ];
    for (const [place, replacement] of additions) {
      changed.modResults.contents = replaceOnce(changed.modResults.contents, place, replacement);
    }
    return changed;
  });

/** Both builds take the library's other settings from this file in the project's folder. */
const withSettingsFile: ConfigPlugin = (config) => {
  const write: Mod = (changed) => {
    const settings = { trackingLinkCustomDomains: customShortLinkHosts };
    writeFileSync(join(changed.modRequest.projectRoot, "airbridge.json"), JSON.stringify(settings));
    return changed;
  };
  // Registered for both systems, so that preparing either one alone still writes the file.
  return withDangerousMod(withDangerousMod(config, ["android", write]), ["ios", write]);
};

/** Starts the attribution service with the process, and shows it the links that open the app. */
export const withAttribution: ConfigPlugin<Keys> = (config, { name, token }) => {
  // Unless both values are there, the config passes through unchanged.
  if (!name || !token) return config;
  return withSettingsFile(withIos(withAndroid(config, { name, token }), { name, token }));
};
