module.exports = (api) => {
  const isTest = api.env("test");
  const isWeb = api.caller((caller) => caller?.platform === "web");
  const plugins = [];
  // Metro loads parts of the app on demand; Jest can't, so there `import()` becomes a plain require.
  if (isTest) plugins.push("@babel/plugin-transform-dynamic-import");
  // Phones get the source of every animation step as text, for their second thread; a browser has none.
  if (isWeb) plugins.push(["react-native-worklets/plugin", { omitNativeOnlyData: true }]);
  return { presets: [["babel-preset-expo", { worklets: !isWeb, reanimated: !isWeb }]], plugins };
};
