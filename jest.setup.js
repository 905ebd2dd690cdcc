const timers = require("node:timers");
const util = require("node:util");

const { moveDate, untilNoon } = require("./server/testClock");

moveDate(untilNoon());

// What a phone or a browser has and a test lacks, in its page or without one.
globalThis.TextEncoder ??= util.TextEncoder;
globalThis.TextDecoder ??= util.TextDecoder;
globalThis.setImmediate ??= timers.setImmediate;
globalThis.clearImmediate ??= timers.clearImmediate;
globalThis.location ??= { origin: "http://localhost" };

// Screens ask for the insets without their provider.
jest.mock("react-native-safe-area-context", () => require("react-native-safe-area-context/jest/mock").default);

// A page's own: the animations' player, which draws on a canvas as soon as it is loaded, and the map's looks.
jest.mock("lottie-web/build/player/lottie_light", () => ({}));
jest.mock("leaflet/dist/leaflet.css", () => ({}));
