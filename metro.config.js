const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
// The fonts of the browser build.
config.resolver.assetExts.push("woff2");

// A browser evaluates a module when it is first used, so that a start pays only for what it shows.
config.transformer.getTransformOptions = async (entryPoints, { platform }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: platform === "web" },
});

module.exports = config;
