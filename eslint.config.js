const expo = require("eslint-config-expo/flat");

/** The folders of `src` from the ground up: each may use those before it, and loads screens on demand alone. */
const layers = `
  platform assets constants utils data models api query analytics stores navigation
  hooks incoming components missions places legacyMap screens shell
`
  .trim()
  .split(/\s+/);

const askAppPlatform = {
  name: "react-native",
  importNames: ["Platform"],
  message: "Ask appPlatform of @/platform/app.",
};

/** The bare forms of what the app has in a form of its own. */
const ownParts = [
  { name: "react-native", importNames: ["Text"], message: "Take Typography of @/components." },
  { name: "react-native", importNames: ["Alert"], message: "Take useDialog or useOutcome of @/hooks." },
];

/** The libraries' own steps and queries know neither what a screen holds nor what a deed has outdated. */
const ownHooks = [
  {
    name: "@react-navigation/native",
    allowImportNames: [
      ..."NavigationContainer NavigationContext NavigationRouteContext StackActions".split(" "),
      ..."useFocusEffect useIsFocused useRoute".split(" "),
    ],
    allowTypeImports: true,
    message: "Take useScreenNavigation, useHeldScreen or navigationRef of @/navigation.",
  },
  {
    name: "@tanstack/react-query",
    allowImportNames: ["QueryClientProvider"],
    allowTypeImports: true,
    message: "Take useServerQuery, usePagedQuery or queryClient of @/query.",
  },
];

/** Its own `show` drops what is told while another alert is on screen. */
const ownAlerts = ["@/stores", "@/stores/alertStore"].map((name) => ({
  name,
  importNames: ["useAlertStore"],
  message: "Take useDialog or useOutcome of @/hooks; outside of components tellAnywhere of @/stores.",
}));

const rule = (files, patterns, paths = [askAppPlatform, ...ownParts, ...ownHooks, ...ownAlerts]) => ({
  files,
  ignores: ["**/*.test.*"],
  rules: { "no-restricted-imports": ["error", { paths, patterns }] },
});

const above = (layer) =>
  layers.slice(layers.indexOf(layer) + 1).map((higher) => ({
    regex: `^@/${higher}(/|$)`,
    message: `${higher} stands above ${layer}.`,
  }));

/** The folders of `src/screens`. What two of them need moves to `places`, `missions` or `components`. */
const areas = "start home map spots dockOn dockOnPlus rewards community comments guides settings".split(" ");
const otherAreas = (area) => {
  const others = areas.filter((other) => other !== area).join("|");
  return { regex: `^(@/screens|(\\.\\./)+)/?(${others})/`, message: `${area} uses no other area's screens.` };
};

/** Only development screens open it, so that no release has it or its maps of whole cities. */
const earlierMap = { regex: "^@/legacyMap(/|$)", message: "The earlier map is no part of a release." };

/** Relative paths take the phones' form, also where a test runs the browser's. */
const formlessPath = { regex: "^\\.\\./\\w+$", message: "Both forms use this file: reach the others by @/platform." };

const importRules = [
  // The service's memory can be read by itself.
  rule(["server/world/**"], [{ regex: "/(rules|resources|seed)(/|$)", message: "world stands below it." }], []),
  ...layers.map((layer) =>
    rule(
      [`src/${layer}/**`],
      above(layer),
      layer === "platform" ? [] : ["query", "navigation"].includes(layer) ? [askAppPlatform, ...ownAlerts] : undefined,
    ),
  ),
  rule(["src/components/{overlays/Alert,primitives/Typography}.tsx"], above("components"), [
    askAppPlatform,
    ...ownHooks,
  ]),
  rule(["src/platform/*/!(index*).{ts,tsx}"], [...above("platform"), formlessPath], []),
  ...areas.map((area) => rule([`src/screens/${area}/**`], [...above("screens"), otherAreas(area), earlierMap])),
];

/** The compiler finds the same; the linter spent two fifths of its time on them. */
const foundByCompiler = Object.fromEntries(
  [
    "import/export",
    "import/namespace",
    "import/no-named-as-default",
    "import/no-named-as-default-member",
    "@typescript-eslint/no-unused-vars",
    "react/no-direct-mutation-state",
    "react/no-this-in-sfc",
    "react/require-render-return",
  ].map((name) => [name, "off"]),
);

/** The compiler takes them for what somebody forgot to import, and phones mostly have none of them. */
const browserGlobals = `
  alert blur close confirm document event fetch find focus history length localStorage location name navigator open
  parent print prompt screen scroll sessionStorage status stop top window
`
  .trim()
  .split(/\s+/)
  .map((name) => ({ name, message: "This is the browser's: import the app's own, or take it from its hook." }));

/** "스팟" takes "을", "포도" takes "를": written out, one of them is wrong. */
const particle = "/^(은|는|이|가|을|를|으로|로)(?![가-힣])/";
const wrongParticles = [
  `TemplateLiteral > TemplateElement:not(:first-child)[value.raw=${particle}]`,
  `JSXExpressionContainer + JSXText[value=${particle}]`,
].map((selector) => ({ selector, message: "Use withParticle() of @/constants." }));

module.exports = [
  ...expo,
  { ignores: ["dist/**", ".cache/**", "android/**", "ios/**", "node_modules/**"] },
  {
    files: ["**/*.ts", "**/*.tsx"],
    rules: {
      ...foundByCompiler,
      "@typescript-eslint/no-explicit-any": "error",
      "@typescript-eslint/ban-ts-comment": "error",
      // A table of constants and the type of its values share a name; the compiler finds real doubles.
      "@typescript-eslint/no-redeclare": "off",
      // Gives a model class the fields of its table.
      "@typescript-eslint/no-empty-object-type": ["warn", { allowInterfaces: "with-single-extends" }],
    },
  },
  ...importRules,
  {
    files: ["src/**"],
    ignores: ["**/*.web.*", "src/platform/**", "**/*.test.*"],
    rules: { "no-restricted-globals": ["error", ...browserGlobals] },
  },
  {
    files: ["server/**"],
    ignores: ["server/clock.ts", "server/testClock.ts", "**/*.test.*"],
    rules: {
      "no-restricted-syntax": [
        "error",
        ...wrongParticles,
        { selector: "NewExpression[callee.name='Date'][arguments.length=0]", message: "Ask now() of server/clock." },
      ],
    },
  },
  {
    files: ["src/**"],
    ignores: ["src/utils/clock.ts", "**/*.test.*"],
    plugins: { own: { rules: { "whole-key": require("./scripts/wholeKey") } } },
    rules: {
      "own/whole-key": "error",
      "no-restricted-syntax": [
        "error",
        ...wrongParticles,
        { selector: "NewExpression[callee.name='Date'][arguments.length=0]", message: "Ask now() of @/utils." },
        { selector: "CallExpression[callee.name='dayjs'][arguments.length=0]", message: "Ask now() of @/utils." },
        {
          selector: "CallExpression[callee.property.name='format'][arguments.length=1]",
          message: "Use formatDate() of @/utils.",
        },
        {
          // The compiler lets anything be compared with null.
          selector:
            "BinaryExpression[right.raw='null'][left.type=/^(Member|Chain)Expression$/][left.computed!=true][left.property.name!=/^(current|data|value)$/]",
          message: "What the service hasn't got is undefined here, never null.",
        },
        {
          selector: "TSTypeAliasDeclaration[id.name=/(Row|Record)$/] TSNullKeyword",
          message: "What the service hasn't got is undefined here, never null.",
        },
        {
          selector:
            ":matches(ExpressionStatement, UnaryExpression[operator='void']) > CallExpression[callee.name=/^request(?!Permission)[A-Z]/]",
          message: "Await it or catch its failure: else the next line says that it is done.",
        },
        {
          selector:
            "CallExpression[callee.name='useEffect'] CallExpression[callee.name='withRepeat'][arguments.1.operator='-']",
          message: "Begin it in useWhileInSight of @/hooks: here it goes on under other pages.",
        },
      ],
    },
  },
  { files: ["jest.setup.js", "phone/setup.js"], languageOptions: { globals: { jest: "readonly" } } },
  { files: ["phone/jest.config.js"], languageOptions: { globals: { __dirname: "readonly" } } },
  // Loads the app once a test has set the phone up.
  { files: ["phone/**/*.tsx"], rules: { "@typescript-eslint/no-require-imports": "off" } },
  {
    // A screen is evaluated when it is first opened, and the attribution service's library only in a build with its keys.
    files: ["src/screens/**/{routes,wholePieces}.ts", "src/shell/MainTab.tsx", "src/platform/attribution/library.ts"],
    rules: {
      "@typescript-eslint/no-require-imports": "off",
      "import/no-unresolved": ["error", { commonjs: true }],
    },
  },
  // A test's component hands what a hook gave it to the test.
  { files: ["**/*.test.tsx"], rules: { "react-hooks/globals": "off" } },
];
