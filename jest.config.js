const { transformIgnorePatterns } = require("jest-expo/jest-preset");

/**
 * Unit tests run the native toolkit's components over the browser's forms of the phone's capabilities,
 * which need no phone.
 * @type {import("jest").Config}
 */
module.exports = {
  preset: "jest-expo",
  testEnvironment: "jsdom",
  setupFiles: ["<rootDir>/jest.setup.js", "react-native-gesture-handler/jestSetup.js"],
  // Animations run without their native half.
  resolver: "react-native-worklets/jest/resolver.js",
  moduleNameMapper: {
    // Pictures exist in two and three times their size; the bundler looks for these by itself.
    "^(\\./.+)\\.png$": ["$1@2x.png", "$1.png"],
    "^@/(.+)\\.png$": "<rootDir>/src/$1@2x.png",
    // Pulling a list down takes a real page; the toolkit's own control can be told to refresh.
    "^@/platform/refreshControl$": "<rootDir>/src/platform/refreshControl/index.tsx",
    "^@/platform/([^/]+)$": ["<rootDir>/src/platform/$1/index.web", "<rootDir>/src/platform/$1"],
    "^@/(.*)$": "<rootDir>/src/$1",
    // Its entry is a module that jest doesn't read; this is the same, built.
    "^supercluster$": "<rootDir>/node_modules/supercluster/dist/supercluster.js",
  },
  // These packages, too, come as modules that jest has to have translated.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) => pattern.replace("(?!", "(?!@noble|")),
  testMatch: ["<rootDir>/(src|server|scripts)/**/*.test.ts?(x)"],
  testTimeout: 20000,
};
