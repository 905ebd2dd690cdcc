module.exports = (api) => {
  const isTest = api.env("test");
  return {
    presets: ["babel-preset-expo"],
    // Metro loads parts of the app on demand; Jest can't, so there `import()` becomes a plain require.
    plugins: isTest ? ["@babel/plugin-transform-dynamic-import"] : [],
  };
};
