const util = require("node:util");

// What every browser has and a test lacks, in its page or without one.
globalThis.TextEncoder ??= util.TextEncoder;
globalThis.TextDecoder ??= util.TextDecoder;
globalThis.location ??= { origin: "http://localhost" };
