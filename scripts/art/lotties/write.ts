/*
 * Brings the asset folder in line with the known animations: it removes leftovers, writes one
 * document for each key and then a module that imports them all.
 */
import { readdirSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";

import { lotties } from ".";
import { toDocument } from "./motion";

const assets = join(__dirname, "../../../src/assets");
const folder = join(assets, "lotties");
const keys = Object.keys(lotties).sort();
/**
 * THREE_DOT_LOADING becomes three-dot-loading.json.
 */
const fileOf = (key: string) => `${key.toLowerCase().replaceAll("_", "-")}.json`;

/** Writes the animations as Lottie documents, and the module that names them. */
export const writeLotties = () => {
  const files = new Set(keys.map(fileOf));
  // Whatever in this folder has no key is deleted, so nothing kept by hand can live there.
  for (const file of readdirSync(folder)) if (!files.has(file)) rmSync(join(folder, file));
  for (const key of keys) writeFileSync(join(folder, fileOf(key)), `${JSON.stringify(toDocument(lotties[key]))}\n`);

  writeFileSync(
    join(assets, "lotties.ts"),
    `// Written by "npm run art": change the animations in scripts/art/lotties, not this file.

${keys.map((key) => `import ${key} from "./lotties/${fileOf(key)}";`).join("\n")}

export const lotties = {
${keys.map((key) => `  get ${key}() {\n    return ${key};\n  },`).join("\n")}
};
`,
  );
};
