/**
 * The native half of the libraries behind `src/platform`, as small as the app allows. Everything above it is real, also
 * the libraries' own code. A test steers it, and reads what it was asked, by `phone` of `start.tsx`.
 *
 * To add a library's native module, run a test that uses it: it fails with the module's name. Write that name into
 *   - `expoModules`, when the library asks for it by `requireNativeModule` (all whose names begin with "expo-"),
 *   - `modules`, when it asks by `TurboModuleRegistry` or `NativeModules`,
 * with those methods alone that the app calls. Every call is recorded, so `done` is enough for most of them. What the
 * module tells the app by itself is sent by `phone.tell` (`expoModules`) or `phone.emit` (`modules`), and a native view,
 * such as the map or the camera, needs nothing here: a test finds it by `nativeViews` and speaks for it by `tellView`.
 */
const { randomFillSync, randomBytes, randomUUID } = require("node:crypto");

const nativeModules = require("react-native/Libraries/BatchedBridge/NativeModules").default;
const { AppState, DeviceEventEmitter, Linking, Platform } = require("react-native");
const core = require("expo-modules-core");

const { moveDate, untilNoon } = require("../server/testClock");

moveDate(untilNoon());

const done = async () => {};
const isAndroid = Platform.OS === "android";

const phone = {
  /** What the native modules were asked, as "Module.method" and its arguments. */
  calls: [],
  stored: new Map(),
  firebaseApps: [
    { appConfig: { name: "[DEFAULT]" }, options: { projectId: "p", appId: "1", apiKey: "k", messagingSenderId: "1" } },
  ],
  isLocationOn: true,
  /** Off: the user lets the app know only roughly where the phone is. */
  isLocationExact: true,
  /** How often Android has asked to switch the location on; nobody ever agrees. */
  locationQuestions: 0,
  position: { latitude: 37.528042, longitude: 126.929325, accuracy: 5, altitude: 0, heading: 0, speed: 0 },
  /** The notification and the link that started the app. */
  firstResponse: null,
  firstUrl: null,
  /** How the addresses begin that belong to an app which isn't installed. */
  missingApp: null,
  emit: (name, body) => DeviceEventEmitter.emit(name, body),
};
globalThis.phone = phone;

/** The preset's own stand-ins for the app's state and for links never tell anything. */
const tellerOf = (emitter) => {
  const listeners = new Set();
  emitter.addEventListener = (_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  };
  return (event) => [...listeners].forEach((listener) => listener(event));
};
const tellState = tellerOf(AppState);
AppState.currentState = "active";
phone.changeState = (state) => {
  AppState.currentState = state;
  tellState(state);
};
const tellUrl = tellerOf(Linking);
phone.openLink = (url) => tellUrl({ url });
Linking.getInitialURL = async () => phone.firstUrl;
Linking.openURL = async (url) => {
  phone.calls.push(["Linking.openURL", url]);
  if (phone.missingApp && url.startsWith(phone.missingApp)) throw new Error("No app opens it");
};

const recorded = (moduleName, methods) =>
  Object.fromEntries(
    Object.entries(methods).map(([name, method]) => [
      name,
      typeof method !== "function"
        ? method
        : (...given) => {
            phone.calls.push([`${moduleName}.${name}`, ...given]);
            return method(...given);
          },
    ]),
  );

const listening = { addListener: () => {}, removeListeners: () => {} };

const modules = {
  RNCAsyncStorage: {
    multiGet: (names, tell) =>
      tell(
        null,
        names.map((name) => [name, phone.stored.get(name) ?? null]),
      ),
    multiSet: (pairs, tell) => {
      for (const [name, text] of pairs) phone.stored.set(name, text);
      tell(null);
    },
    multiRemove: (names, tell) => {
      for (const name of names) phone.stored.delete(name);
      tell(null);
    },
    getAllKeys: (tell) => tell(null, [...phone.stored.keys()]),
  },
  NativeRNFBTurboApp: {
    ...listening,
    getConstants: () => ({ NATIVE_FIREBASE_APPS: phone.firebaseApps, FIREBASE_RAW_JSON: "{}" }),
    eventsNotifyReady: () => {},
    eventsAddListener: () => {},
    eventsRemoveListener: () => {},
  },
  NativeRNFBTurboAnalytics: { logEvent: done, setUserId: done, setUserProperties: done },
  NativeRNFBTurboMessaging: {
    getConstants: () => ({ isAutoInitEnabled: true, isRegisteredForRemoteNotifications: true }),
    getToken: async () => "address of this phone",
    signalBackgroundMessageHandlerSet: done,
  },
  NativeRNFBTurboAuth: { getConstants: () => ({}) },
  NativeRNFBTurboConfig: { getConstants: () => ({}) },
  RNGoogleSignin: { getConstants: () => ({ SIGN_IN_CANCELLED: "cancelled" }), configure: done },
  RNCKakaoCore: { initializeKakaoSDK: () => {} },
  RNCKakaoUser: {
    login: async () => ({ accessToken: "token", refreshToken: "refresh", scopes: [] }),
    // "풍성한 사용자" of `src/platform/signIn/accounts.ts`.
    me: async () => ({ id: 7001 }),
  },
  RNCKakaoShare: { shareOrSendMeOrSendFriendOrWhatever: done },
  RNNaverLogin: { initialize: () => {} },
  StatusBarManager: {
    getConstants: () => ({ HEIGHT: 24 }),
    getHeight: (tell) => tell({ height: 47 }),
    setStyle: () => {},
    setColor: () => {},
    setHidden: () => {},
    setTranslucent: () => {},
    setNetworkActivityIndicatorVisible: () => {},
  },
  RNCNetInfo: {
    ...listening,
    configure: () => {},
    getCurrentState: async () => ({ type: "wifi", isConnected: true, isInternetReachable: true, details: {} }),
  },
  MockLocationDetector: { isMockingLocation: async () => ({ isLocationMocked: false }) },
  RNBackgroundActions: { ...listening, start: done, stop: done },
  RNCWebViewModule: { shouldStartLoadWithLockIdentifier: () => {} },
  RNCNaverMapUtil: { setGlobalZIndex: () => {} },
  AttributionInteractor: { ...listening, listen: () => {} },
  DeeplinkInteractor: { ...listening, listen: () => {} },
  EventInteractor: { trackEvent: () => {} },
  FetchInteractor: listening,
  PlacementInteractor: {
    ...listening,
    createTrackingLink: (_channel, _option, tell) => tell({ shortURL: "https://link.example/1", qrcodeURL: "" }),
  },
  RegisterInteractor: { setUserID: () => {}, setUserAttribute: () => {}, clearUser: () => {} },
  SwitchInteractor: { startTracking: () => {} },
  WebInterfaceInteractor: {},
};
for (const [name, methods] of Object.entries(modules)) {
  const value = recorded(name, methods);
  Object.defineProperty(nativeModules, name, { configurable: true, enumerable: true, get: () => value });
}

const permission = async () => ({ granted: true, status: "granted", canAskAgain: true });

const locationPermission = async () => ({
  ...(await permission()),
  ...(isAndroid
    ? { android: { accuracy: phone.isLocationExact ? "fine" : "coarse" } }
    : { ios: { accuracy: phone.isLocationExact ? "full" : "reduced" } }),
});

const wait = (time) => new Promise((resolve) => setTimeout(resolve, time));
let question;
/** As expo-location does on Android: one dialog for all who wait; it puts the app behind it while it is open. */
const askForLocation = async () => {
  phone.locationQuestions++;
  await wait(40);
  phone.changeState("background");
  await wait(300);
  question = undefined;
  setTimeout(() => phone.changeState("active"), 10);
};
const requireLocation = async ({ mayShowUserSettingsDialog = true }) => {
  if (phone.isLocationOn) return;
  if (isAndroid && mayShowUserSettingsDialog) await (question ??= askForLocation());
  throw new Error("Location request failed due to unsatisfied device settings");
};

const expoModules = {
  ExpoLocation: {
    getForegroundPermissionsAsync: locationPermission,
    requestForegroundPermissionsAsync: locationPermission,
    getCurrentPositionAsync: async (options) => {
      await requireLocation(options);
      return { coords: phone.position };
    },
    getLastKnownPositionAsync: async () => ({ coords: phone.position, mocked: false }),
    watchPositionImplAsync: async (watchId, options) => {
      await requireLocation(options);
      phone.tell("ExpoLocation", "Expo.locationChanged", {
        watchId,
        location: { coords: phone.position, timestamp: Date.now() },
      });
    },
    removeWatchAsync: done,
    hasStartedLocationUpdatesAsync: async () => false,
    startLocationUpdatesAsync: done,
  },
  ExpoTaskManager: { EVENT_NAME: "execute", isAvailableAsync: async () => true, notifyTaskFinishedAsync: done },
  ExponentImagePicker: {
    getCameraPermissionsAsync: permission,
    requestCameraPermissionsAsync: permission,
    // The app ends behind it.
    launchCameraAsync: () => new Promise(() => {}),
  },
  ExpoImageManipulator: { manipulate: () => ({ renderAsync: async () => ({ width: 300, height: 400 }) }) },
  ExpoNotificationPermissionsModule: { getPermissionsAsync: permission, requestPermissionsAsync: permission },
  ExpoNotificationsHandlerModule: { handleNotificationAsync: done },
  ExpoNotificationsEmitter: { getLastNotificationResponse: () => phone.firstResponse },
  ExpoNotificationScheduler: { scheduleNotificationAsync: async (id) => id },
  ExpoNotificationChannelManager: { setNotificationChannelAsync: async () => null },
  ExpoNotificationChannelGroupManager: {},
  ExpoNotificationCategoriesModule: {},
  ExpoNotificationPresenter: {},
  ExpoPushTokenManager: {},
  ExpoBadgeModule: {},
  ExpoBackgroundNotificationTasksModule: {},
  ExpoTopicSubscriptionModule: {},
  NotificationsServerRegistrationModule: { getRegistrationInfoAsync: async () => null },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (name) => phone.stored.get(`secure ${name}`) ?? null,
    setValueWithKeyAsync: async (text, name) => void phone.stored.set(`secure ${name}`, text),
  },
  ExpoCrypto: {
    getRandomValues: (bytes) => void randomFillSync(bytes),
    getRandomBytes: (length) => new Uint8Array(randomBytes(length)),
    randomUUID: () => randomUUID(),
  },
  ExpoApplication: { applicationId: "com.vrk.orvesta", nativeApplicationVersion: "1.0.0" },
  ExpoCamera: {},
  ExpoKeepAwake: { activate: done, deactivate: done },
  ExpoDevice: { isDevice: true, osVersion: isAndroid ? "15" : "18.1", modelName: "phone" },
  ExpoSplashScreen: { preventAutoHideAsync: done, hideAsync: done, hide: () => {} },
  ExpoTrackingTransparency: { requestPermissionsAsync: permission },
  ExpoUpdates: { isEnabled: false, isEmbeddedLaunch: true },
  ExpoHaptics: { impactAsync: done },
  ExitApp: { exitApp: () => {} },
  WhiteGround: { putOnWhite: async (picture) => picture },
  ExpoClipboard: { setStringAsync: done },
};

const made = {};
const moduleOf = (name) => {
  if (!expoModules[name]) return undefined;
  const methods = recorded(name, expoModules[name]);
  return (made[name] ??= Object.assign(new core.NativeModule(), methods, { __expo_module_name__: name }));
};
phone.tell = (moduleName, event, body) => made[moduleName].emit(event, body);

const { requireNativeModule, requireOptionalNativeModule } = core;
core.requireNativeModule = (name) => {
  if (name === "ExpoGo") throw new Error("This is no Expo Go");
  return moduleOf(name) ?? requireNativeModule(name);
};
core.requireOptionalNativeModule = (name) =>
  name === "ExpoGo" ? null : (moduleOf(name) ?? requireOptionalNativeModule(name));

/** What the libraries say here in every run. */
const knownNotes = [
  // Animations and answers draw when they come.
  "not wrapped in act",
  // Lists are no native views here.
  "Couldn't find the scrollable node handle id",
  "Screen native module hasn't been linked",
  "Notification channels feature is only supported on Android",
];
for (const level of ["debug", "warn", "error"]) {
  const say = console[level];
  console[level] = (...given) => knownNotes.some((note) => String(given[0]).includes(note)) || say(...given);
}

jest.mock("react-native-safe-area-context", () => require("react-native-safe-area-context/jest/mock").default);
