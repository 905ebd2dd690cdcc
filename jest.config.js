/** @type {import("jest").Config} */
module.exports = {
  preset: "jest-expo",
  moduleNameMapper: {
    "^@/(.*)$": "<rootDir>/src/$1",
    // Pictures exist per screen density only; Jest doesn't know that naming.
    "^\\./(icons|images|markers|goldmarkers)/(.+)\\.png$": "<rootDir>/src/assets/$1/$2@2x.png",
  },
  testMatch: ["<rootDir>/(src|server|scripts)/**/*.test.ts?(x)"],
  testTimeout: 20000,
};
