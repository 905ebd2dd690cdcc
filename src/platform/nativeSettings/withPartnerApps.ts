import { type ConfigPlugin, withAndroidManifest, withInfoPlist } from "expo/config-plugins";

/**
 * The apps that this one opens, "wc" being the wallets. Both systems tell only of those named here whether they are
 * installed.
 */
const schemes = ["xingxing", "alpaca", "gcooter", "market", "tel", "wc"];

const withAndroidApps: ConfigPlugin = (config) =>
  withAndroidManifest(config, (changed) => {
    const view = { $: { "android:name": "android.intent.action.VIEW" } };
    const { manifest } = changed.modResults;
    manifest.queries = [
      ...(manifest.queries ?? []),
      { intent: schemes.map((scheme) => ({ action: [view], data: [{ $: { "android:scheme": scheme } }] })) },
    ];
    return changed;
  });

const withIosApps: ConfigPlugin = (config) =>
  withInfoPlist(config, (changed) => {
    const known = changed.modResults.LSApplicationQueriesSchemes ?? [];
    changed.modResults.LSApplicationQueriesSchemes = [...new Set([...known, ...schemes])];
    return changed;
  });

export const withPartnerApps: ConfigPlugin = (config) => withIosApps(withAndroidApps(config));
