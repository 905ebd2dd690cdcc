import type { ExpoConfig } from "expo/config";

import { buildValues } from "../config/buildValues";
import { toBuildNumber } from "./buildNumber";
import { withAttribution } from "./withAttribution";
import { withBackgroundTask } from "./withBackgroundTask";
import { withBackupRules } from "./withBackupRules";
import { withFirebase } from "./withFirebase";
import { withFirebasePods } from "./withFirebasePods";
import { withKeptScreens } from "./withKeptScreens";
import { withLightLook } from "./withLightLook";
import { withOpeningIntent } from "./withOpeningIntent";
import { withPartnerApps } from "./withPartnerApps";

export { linkSettings } from "./links";

const env = process.env;

export const buildNumber = toBuildNumber(env.APP_BUILD_NUMBER);

/** A build without a vendor's key works all the same, but for what that vendor does. */
const NO_KEY = "none";

/** The files with which the service's Firebase project knows the app; without them push and Apple's sign-in rest. */
export const googleServices = {
  android: env.GOOGLE_SERVICES_JSON,
  ios: env.GOOGLE_SERVICE_INFO_PLIST,
};

/** Where new versions of the app's code come from; the splash asks for them, the system doesn't. */
export const updates: ExpoConfig["updates"] = {
  enabled: Boolean(env.UPDATES_URL),
  url: env.UPDATES_URL,
  checkAutomatically: "NEVER",
};

const face = (name: string) => `node_modules/spoqa-han-sans/Subset/SpoqaHanSansNeo/SpoqaHanSansNeo-${name}.ttf`;

const LOCATION_REASON =
  "내 주변의 스팟과 킥보드를 보여주고, 체크인과 킥보드 이동을 확인하기 위해 사용합니다. " +
  "zuva 플러스가 진행되는 동안에는 다른 앱을 보고 있어도 위치를 전송합니다.";

const CAMERA_REASON =
  "킥보드의 QR코드를 스캔하고, 주차한 킥보드의 사진과 스팟, 게시글, 댓글, 오류 제보에 올릴 사진을 찍기 위해 사용합니다.";

/** Apple wants a reason for all that a linked library is able to do, also where the app never asks for it. */
const UNUSED_REASON = "앱에 포함된 라이브러리의 기능이며, 오르베스타는 사용하지 않습니다.";

/** What the libraries behind this folder need of the native projects. */
export const plugins: ExpoConfig["plugins"] = [
  [
    "expo-build-properties",
    {
      android: {
        // Where the map's and Kakao's libraries for Android come from.
        extraMavenRepos: env.MAVEN_REPOSITORIES?.split(" ") ?? [],
      },
      // Apps built with the iOS 27 SDK have to have scenes.
      ios: { useFrameworks: "static", enableSceneSupport: true },
    },
  ],
  ["expo-font", { fonts: ["Regular", "Medium", "Bold"].map(face) }],
  ["expo-splash-screen", { image: "./src/assets/icons/app-logo@3x.png", imageWidth: 90, backgroundColor: "#905DF6" }],
  [
    "expo-location",
    {
      locationWhenInUsePermission: LOCATION_REASON,
      locationAlwaysPermission: false,
      locationAlwaysAndWhenInUsePermission: false,
      motionUsagePermission: UNUSED_REASON,
      isIosBackgroundLocationEnabled: true,
    },
  ],
  [
    "expo-image-picker",
    {
      photosPermission: "스팟, 게시글, 댓글, 오류 제보, 프로필에 올릴 사진을 고르기 위해 사용합니다.",
      cameraPermission: CAMERA_REASON,
      microphonePermission: UNUSED_REASON,
    },
  ],
  ["expo-camera", { cameraPermission: CAMERA_REASON, microphonePermission: UNUSED_REASON, recordAudioAndroid: false }],
  ["expo-notifications", { icon: "./src/assets/app/notification.png", color: "#905DF6" }],
  [
    "expo-tracking-transparency",
    { userTrackingPermission: "나에게 맞는 리워드 광고를 보여주고 광고의 효과를 확인하기 위해 사용합니다." },
  ],
  ["expo-secure-store", { faceIDPermission: UNUSED_REASON }],
  withBackupRules,
  ["@mj-studio/react-native-naver-map", { client_id: env.NAVER_MAP_CLIENT_ID || NO_KEY }],
  [
    "@react-native-kakao/core",
    {
      nativeAppKey: env.EXPO_PUBLIC_KAKAO_NATIVE_APP_KEY || NO_KEY,
      android: { authCodeHandlerActivity: true },
      ios: { handleKakaoOpenUrl: true },
    },
  ],
  ["@react-native-seoul/naver-login", { urlScheme: buildValues.NAVER_IOS_URL_SCHEME }],
  // Its library is part of every build, and so is what it needs of the two projects.
  "@react-native-firebase/messaging",
  withFirebasePods,
  withFirebase,
  [withAttribution, { name: env.EXPO_PUBLIC_AIRBRIDGE_APP_NAME, token: env.EXPO_PUBLIC_AIRBRIDGE_APP_TOKEN }],
  withBackgroundTask,
  withOpeningIntent,
  withKeptScreens,
  withPartnerApps,
  withLightLook,
] as ExpoConfig["plugins"];
