/**
 * How much of the app a phone evaluates before its first picture, which must not grow with the screens. It runs the
 * bundle of an export for phones as it is, over native parts that agree to everything:
 *
 *   npx expo export --platform android --no-bytecode --no-minify --output-dir .cache/phones/android
 *   node scripts/phoneStart.mjs .cache/phones/android
 */
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import vm from "node:vm";

/**
 * The limit that decides the exit code. It counts modules evaluated up to the first picture, not
 * those in the bundle.
 */
const MOST_MODULES = 1350;

const folder = process.argv[2];
const file = readdirSync(folder, { recursive: true }).find((name) => /index-\w+\.js$/.test(name));
const bundle = readFileSync(join(folder, file), "utf8");

/** Can be called, built and read, and gives more of its kind. */
const anything = () =>
  new Proxy(function () {}, {
    // Turning into a primitive gives 1, so sums and templates work. `then` stays undefined,
    // because an `await` would take a callable one for a promise and wait forever. Other members
    // are made once and kept, so reading one twice gives the same thing.
    get: (known, key) => {
      if (key === Symbol.toPrimitive) return () => 1;
      if (key === "then") return undefined;
      return Reflect.has(known, key) ? Reflect.get(known, key) : (known[key] = anything());
    },
    apply: anything,
    construct: anything,
  });
/**
 * Asks whether the key is there, not whether it has a value: a known `null` or `undefined`, such
 * as `ExpoGo` below, is handed out as it is.
 */
const anyOf = (known) => new Proxy(known, { get: (all, key) => (key in all ? all[key] : (all[key] = anything())) });

const versionOf = (name) => JSON.parse(readFileSync(`node_modules/${name}/package.json`, "utf8")).version;
const size = { width: 1080, height: 2340, scale: 3, fontScale: 1, densityDpi: 480 };
/**
 * The same screen in layout units: 1080 / 3 = 360 and 2340 / 3 = 780. Change it together with
 * `size`.
 */
const edges = { insets: { top: 24, bottom: 0, left: 0, right: 0 }, frame: { x: 0, y: 0, width: 360, height: 780 } };
const constants = (values) => ({ getConstants: () => values });
const modules = anyOf({
  NativeReactNativeFeatureFlagsCxx: null,
  NativeMicrotasksCxx: { queueMicrotask },
  PlatformConstants: constants({ Version: 35, reactNativeVersion: { major: 0, minor: 0, patch: 0 } }),
  DeviceInfo: constants({ Dimensions: { windowPhysicalPixels: size, screenPhysicalPixels: size } }),
  RNCSafeAreaContext: constants({ initialWindowMetrics: edges }),
});

class Emitter {
  addListener = () => ({ remove: () => {} });
}

const drawn = [];
let tellPicture;
/**
 * Settles at the first `completeRoot` with the count of that moment; later pictures can't change
 * it.
 */
const picture = new Promise((resolve) => (tellPicture = resolve));
const drawing = anyOf({
  unstable_DefaultEventPriority: 2,
  unstable_getCurrentEventPriority: () => 2,
  // Notes a node's text or, without one, its view's name, which is how the splash is recognised at
  // the end. The new length that `push` returns serves as the node.
  createNode: (_tag, view, _root, { text }) => drawn.push(text ?? view),
  completeRoot: () => tellPicture(phone.evaluated),
});

const phone = {
  ...{ setTimeout, clearTimeout, setInterval, clearInterval, performance, TextEncoder, TextDecoder, URL },
  console: anything(),
  requestAnimationFrame: (draw) => setTimeout(draw, 16),
  evaluated: 0,
  RN$Bridgeless: true,
  RN$registerCallableModule: () => {},
  RN$useAlwaysAvailableJSErrorHandling: true,
  RN$handleException: () => true,
  __turboModuleProxy: (name) => modules[name],
  nativeModuleProxy: modules,
  nativeFabricUIManager: drawing,
  __workletsModuleProxy: anything(),
  __reanimatedModuleProxy: anything(),
  _WORKLETS_VERSION_CPP: versionOf("react-native-worklets"),
  _REANIMATED_VERSION_CPP: versionOf("react-native-reanimated"),
  expo: {
    EventEmitter: Emitter,
    NativeModule: Emitter,
    SharedObject: Emitter,
    SharedRef: Emitter,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    modules: anyOf({
      ExpoGo: undefined,
      ExpoApplication: { applicationId: "com.vrk.orvesta", nativeApplicationVersion: "1.0.0" },
    }),
  },
};
// The bundle's `global` is `phone` itself, so the counter added below can be read here as
// `phone.evaluated`.
phone.global = phone.window = phone.self = phone;

/**
 * Both replacements look for exact text in the bundle's module loader, which is why the export
 * must not be minified. `$&` puts the found statement back, with the counter behind it.
 */
const counted = bundle
  .replace("module.isInitialized = true;", "$& global.evaluated++;")
  // Failures are thrown here, not told to a phone.
  .replace("!inGuard && global.ErrorUtils", "false");
vm.createContext(phone);
vm.runInContext(counted, phone, { filename: file });
// Has to follow the bundle, which is what sets `RN$AppRegistry`.
vm.runInContext('RN$AppRegistry.runApplication("main", { rootTag: 1, initialProps: {}, fabric: true })', phone);

/**
 * After ten seconds without a picture the count is 0. That is within the limit, so it's the
 * missing splash text that fails the run.
 */
const evaluated = await Promise.race([picture, new Promise((resolve) => setTimeout(resolve, 10_000, 0))]);
const total = bundle.match(/^__d\(/gm).length;
console.log(`A phone evaluates ${evaluated} of ${total} modules before the first picture (at most ${MOST_MODULES}).`);
if (!drawn.includes("오르베스타")) console.error("That picture isn't the splash.");
// Leaves explicitly, since timers of the app or the ten seconds above could keep Node running.
process.exit(evaluated <= MOST_MODULES && drawn.includes("오르베스타") ? 0 : 1);
