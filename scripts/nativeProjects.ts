/**
 * Writes both native projects aside, once without any key and once with them, and holds them against what the stores
 * and the linked libraries insist on:
 *
 *   npx tsx scripts/nativeProjects.ts
 */
import { deepEqual, match, ok } from "node:assert/strict";
import { execFile } from "node:child_process";
import {
  copyFileSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from "node:fs";
import { tmpdir } from "node:os";
import { basename, dirname, join, resolve } from "node:path";
import { before, test } from "node:test";
import { promisify } from "node:util";

import { nativeBuildFiles } from "./notices/nativeParts";

const firebasePlist = `<plist><dict>
<key>REVERSED_CLIENT_ID</key><string>com.googleusercontent.apps.1</string>
<key>GOOGLE_APP_ID</key><string>1:1:ios:1</string>
</dict></plist>`;

const keys = {
  APP_BUILD_NUMBER: "42",
  GOOGLE_SERVICES_JSON: "google-services.json",
  GOOGLE_SERVICE_INFO_PLIST: "GoogleService-Info.plist",
  EXPO_PUBLIC_AIRBRIDGE_APP_NAME: "town",
  EXPO_PUBLIC_AIRBRIDGE_APP_TOKEN: "token",
  EXPO_PUBLIC_WEB_SITE_URL: "https://orvesta.example",
  EXPO_PUBLIC_SHORT_LINK_URL: "https://link.orvesta.example",
};

const noKeys = Object.fromEntries(Object.keys(keys).map((name) => [name, undefined]));

const write = async (values: Partial<typeof keys>) => {
  const folder = mkdtempSync(join(tmpdir(), "native-"));
  for (const name of ["app.config.ts", "package.json", "tsconfig.json"]) copyFileSync(name, join(folder, name));
  for (const name of ["modules", "node_modules", "src"]) symlinkSync(resolve(name), join(folder, name));
  writeFileSync(join(folder, keys.GOOGLE_SERVICES_JSON), "{}");
  writeFileSync(join(folder, keys.GOOGLE_SERVICE_INFO_PLIST), firebasePlist);

  const env = { ...process.env, ...noKeys, CI: "true", EXPO_NO_TELEMETRY: "1", ...values };
  await promisify(execFile)("npx", ["expo", "prebuild", "--no-install"], { cwd: folder, env });

  const read = (path: string) => readFileSync(join(folder, path), "utf8");
  const project = {
    info: read("ios/app/Info.plist"),
    entitlements: read("ios/app/app.entitlements"),
    appDelegate: read("ios/app/AppDelegate.swift"),
    manifest: read("android/app/src/main/AndroidManifest.xml"),
    gradle: read("android/app/build.gradle"),
    application: read("android/app/src/main/java/com/vrk/orvesta/MainApplication.kt"),
    activity: read("android/app/src/main/java/com/vrk/orvesta/MainActivity.kt"),
  };
  rmSync(folder, { recursive: true });
  return project;
};

let plain: Awaited<ReturnType<typeof write>>;
let keyed: typeof plain;
before(async () => {
  [plain, keyed] = await Promise.all([write({}), write(keys)]);
});

const textOf = (plist: string, key: string) =>
  new RegExp(`<key>${key}</key>\\s*<string>([^<]*)</string>`).exec(plist)?.[1] ?? "";

/** By what the App Store finds in the code of a build, whether it ever runs or not. */
const purposes = {
  NSBluetoothAlwaysUsageDescription: /CBCentralManager|CBPeripheralManager/,
  NSCalendarsFullAccessUsageDescription: /EKEventStore/,
  NSCameraUsageDescription: /AVCaptureDevice/,
  NSContactsUsageDescription: /CNContactStore/,
  NSFaceIDUsageDescription: /LAContext/,
  NSLocationWhenInUseUsageDescription: /CLLocationManager/,
  NSMicrophoneUsageDescription: /AVMediaTypeAudio|AVMediaType = \.audio|requestRecordPermission/,
  NSMotionUsageDescription: /CMMotionActivityManager|CMPedometer/,
  NSPhotoLibraryUsageDescription: /PHPhotoLibrary/,
  NSSpeechRecognitionUsageDescription: /SFSpeechRecognizer/,
  NSUserTrackingUsageDescription: /ATTrackingManager/,
};

test("iOS: whatever the linked libraries could ask for has its reason in Korean", () => {
  const sources = nativeBuildFiles("ios").flatMap((podspec) =>
    readdirSync(dirname(podspec), { recursive: true, encoding: "utf8" })
      .filter((file) => /\.(swift|mm?)$/.test(file) && !/(^|\/)(node_modules|qa|example|\w*Tests)\//.test(file))
      .map((file) => join(dirname(podspec), file)),
  );
  const wanted = new Map<string, string>();
  for (const file of sources) {
    const code = readFileSync(file, "utf8");
    for (const [key, sign] of Object.entries(purposes)) if (sign.test(code)) wanted.set(key, file);
  }
  ok(wanted.size > 5);
  for (const [key, file] of wanted) match(textOf(plain.info, key), /[가-힣]/, `${key} is missing, for ${file}`);
});

test("iOS: every linked library finds what it is built on", () => {
  const podspecs = nativeBuildFiles("ios");
  const pods = podspecs.map((file) => basename(file, ".podspec"));
  for (const file of podspecs) {
    const text = readFileSync(file, "utf8");
    for (const [, pod] of text.matchAll(/\.dependency\s*\(?\s*["'](RN\w+)/g)) {
      ok(pods.includes(pod), `${pod} is missing, for ${file}`);
    }
    // The toolkit has this no more, and gives a library that asks by this function what took its place.
    ok(!text.includes("React-Codegen") || text.includes("install_modules_dependencies"), `${file} is out of date`);
  }
});

test("each build has its own number", () => {
  for (const [project, number] of [[plain, "1"] as const, [keyed, keys.APP_BUILD_NUMBER] as const]) {
    match(project.gradle, new RegExp(`versionCode ${number}\\n`));
    deepEqual(textOf(project.info, "CFBundleVersion"), number);
  }
});

test("the web site's shared pages and every short link open the app", () => {
  const shortLinkHosts = ["town.abr.ge", "town.airbridge.io", "link.orvesta.example"];
  for (const host of ["orvesta.example", ...shortLinkHosts]) {
    ok(keyed.entitlements.includes(`<string>applinks:${host}</string>`), `iOS doesn't know ${host}`);
  }
  for (const host of shortLinkHosts) {
    ok(
      keyed.manifest.includes(`<data android:scheme="https" android:host="${host}"/>`),
      `Android doesn't know ${host}`,
    );
  }
  // All others are for the browser.
  const pages = [...keyed.manifest.matchAll(/android:host="orvesta\.example"(?: android:path="(.*?)")?/g)];
  deepEqual(
    pages.map(([, path]) => path),
    ["/community", "/event", "/join", "/navigate"],
  );
});

test("the attribution service is a part of the start only with its keys", () => {
  for (const start of ["appDelegate", "application"] as const) {
    match(keyed[start], /AirbridgeReactNative\.initializeSDK\(.*"town",.*"token"\)/);
    ok(!/airbridge/i.test(plain[start]));
  }
});

test("Android: the app asks for nothing that it has no use for", () => {
  const permissionsIn = (manifest: string) =>
    [...manifest.matchAll(/<uses-permission[^>]*android:name="([^"]+)"[^>]*>/g)].map(([tag, name]) => ({
      name: name.split(".").at(-1)!,
      isRefused: tag.includes('tools:node="remove"'),
    }));
  const own = permissionsIn(plain.manifest);
  const refused = own.filter(({ isRefused }) => isRefused).map(({ name }) => name);
  const manifests = nativeBuildFiles("android").map((file) => join(dirname(file), "src/main/AndroidManifest.xml"));
  const asked = manifests.filter(existsSync).flatMap((file) => permissionsIn(readFileSync(file, "utf8")));
  const names = new Set([...own, ...asked].map(({ name }) => name).filter((name) => !refused.includes(name)));
  deepEqual([...names].sort(), [
    "ACCESS_COARSE_LOCATION",
    "ACCESS_FINE_LOCATION",
    "ACCESS_NETWORK_STATE",
    "ACCESS_WIFI_STATE",
    "AD_ID",
    "CAMERA",
    "FOREGROUND_SERVICE",
    "FOREGROUND_SERVICE_LOCATION",
    "INTERNET",
    "POST_NOTIFICATIONS",
    // For the system's camera and for downloads, on old versions only.
    "READ_EXTERNAL_STORAGE",
    "RECEIVE_BOOT_COMPLETED",
    "VIBRATE",
    "WAKE_LOCK",
    "WRITE_EXTERNAL_STORAGE",
  ]);
});

test("Android: the screens stay as they are when the phone's font, display or language is changed", () => {
  const [, changes = ""] =
    /android:name="\.MainActivity"[^>]*android:configChanges="([^"]*)"/.exec(plain.manifest) ?? [];
  for (const change of ["fontScale", "fontWeightAdjustment", "density", "locale", "layoutDirection", "uiMode"]) {
    ok(changes.split("|").includes(change), `They start anew after: ${change}`);
  }
});

test("Android: a push that is tapped while the app starts is handed to the library that tells of it", () => {
  const [, listener, method] = /(expo\.[\w.]+)\.(\w+)\(extras\)/.exec(plain.activity) ?? [];
  const file = join("node_modules/expo-notifications/android/src/main/java", `${listener.replaceAll(".", "/")}.kt`);
  match(readFileSync(file, "utf8"), new RegExp(`^ {2}fun ${method}\\(extras: Bundle\\)`, "m"));
});
