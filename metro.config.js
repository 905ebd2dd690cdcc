const { request } = require("node:http");

const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
// The fonts of the browser build.
config.resolver.assetExts.push("woff2");

// A browser evaluates a module when it is first used, so that a start pays only for what it shows.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// `npm run dev`: the app and the service behind it have one address.
const servicePort = process.env.SERVICE_PORT;
const isForService = (url) => /^\/(analytics|api|campaigns|control|films|gift-shop|media)\b/.test(url);
if (servicePort) {
  config.server.enhanceMiddleware = (metro) => (call, answer, next) => {
    if (!isForService(call.url)) return metro(call, answer, next);
    const { method, url: path, headers } = call;
    const passed = request({ port: servicePort, method, path, headers }, (given) => {
      answer.writeHead(given.statusCode, given.headers);
      given.pipe(answer);
    });
    // The service is starting anew.
    passed.on("error", () => answer.destroy());
    call.pipe(passed);
  };
}

module.exports = config;
