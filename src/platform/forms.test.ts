/** @jest-environment node */
import ts from "typescript";

const { config } = ts.readConfigFile("tsconfig.json", ts.sys.readFile);
const { fileNames, options } = ts.parseJsonConfigFileContent(config, ts.sys, ".");
/**
 * Drops the ending but keeps the folder: `haptics/index.web.ts` and `haptics/index.ts` both become
 * `haptics/index`, and a `.tsx` is matched with a `.ts` too.
 */
const withoutEnding = (name: string) => name.replace(/(\.web)?\.tsx?$/, "");

/** A file without a counterpart is for phones or for the browser alone. */
const forms = fileNames
  .filter((name) => /\.web\.tsx?$/.test(name))
  .flatMap((browser) =>
    fileNames
      .filter((name) => name !== browser && withoutEnding(name) === withoutEnding(browser))
      .map((phone) => ({ browser, phone })),
  );

/**
 * Both forms go into one program, because types can only be compared by the checker that made
 * them.
 */
const program = ts.createProgram(
  forms.flatMap(({ browser, phone }) => [browser, phone]),
  options,
);
const checker = program.getTypeChecker();
const exportsOf = (name: string) => {
  const source = program.getSourceFile(name);
  // A file that neither imports nor exports has no module symbol; it then counts as exporting
  // nothing.
  const file = source && checker.getSymbolAtLocation(source);
  const values = new Map<string, ts.Type>();
  for (const symbol of file ? checker.getExportsOfModule(file) : []) {
    // A re-exported name is only an alias, whose own flags don't say whether a value or a type
    // stands behind it, so it is followed first.
    const meant = symbol.flags & ts.SymbolFlags.Alias ? checker.getAliasedSymbol(symbol) : symbol;
    // Exports that are types alone are left out and so never compared.
    if (meant.flags & ts.SymbolFlags.Value) values.set(symbol.name, checker.getTypeOfSymbol(meant));
  }
  return values;
};

test("the bundler finds the browser's form", () => {
  // `index.web.ts` beside `index.tsx` is caught here: without `.web` it reads `index.ts`, which
  // isn't the phones' file.
  const hidden = forms.filter(({ browser, phone }) => browser.replace(".web", "") !== phone);
  expect(hidden.map(({ browser, phone }) => `${browser} needs the same ending as ${phone}`)).toEqual([]);
});

test("the browser's form has all that the phones' form has, against which those who use it are checked", () => {
  const faults = forms.flatMap(({ browser, phone }) => {
    const inBrowser = exportsOf(browser);
    // Only the phones' exports are gone through, so the browser's form may have more without a
    // fault.
    return [...exportsOf(phone)].flatMap(([name, expected]) => {
      const given = inBrowser.get(name);
      if (!given) return `${browser} lacks ${name}`;
      if (checker.isTypeAssignableTo(given, expected)) return [];
      return `${browser}: ${name} is ${checker.typeToString(given)}, not ${checker.typeToString(expected)}`;
    });
  });
  expect(faults).toEqual([]);
});
