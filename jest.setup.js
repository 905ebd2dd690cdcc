const util = require("node:util");

// What every browser has and the test's page lacks.
globalThis.TextEncoder ??= util.TextEncoder;
globalThis.TextDecoder ??= util.TextDecoder;
