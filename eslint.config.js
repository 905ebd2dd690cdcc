const expo = require("eslint-config-expo/flat");

module.exports = [
  ...expo,
  { ignores: ["dist/**", ".cache/**", "android/**", "ios/**", "node_modules/**"] },
  {
    files: ["**/*.ts", "**/*.tsx"],
    rules: {
      "@typescript-eslint/no-explicit-any": "error",
      "@typescript-eslint/ban-ts-comment": "error",
      // A table of constants and the type of its values share a name; the compiler finds real doubles.
      "@typescript-eslint/no-redeclare": "off",
      // Gives a model class the fields of its table.
      "@typescript-eslint/no-empty-object-type": ["warn", { allowInterfaces: "with-single-extends" }],
      "no-restricted-imports": [
        "error",
        { paths: [{ name: "react-native", importNames: ["Platform"], message: "Ask appPlatform of @/platform/app." }] },
      ],
    },
  },
  { files: ["jest.setup.js"], languageOptions: { globals: { jest: "readonly" } } },
  // A test's component hands what a hook gave it to the test.
  { files: ["**/*.test.tsx"], rules: { "react-hooks/globals": "off" } },
  { files: ["src/platform/**"], rules: { "no-restricted-imports": "off" } },
];
