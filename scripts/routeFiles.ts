import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";

const folder = join(__dirname, "../src/navigation/routes");

/** Every route with a row of its own, as its area's file has it. */
export const routesByArea = () =>
  readdirSync(folder)
    .filter((file) => !["index.ts", "tabs.ts"].includes(file))
    .map((file) => ({
      area: file.replace(".ts", ""),
      routes: [...readFileSync(join(folder, file), "utf8").matchAll(/^ {2}(\w+): (\{[^]*?\}),$/gm)].map(
        ([, name, row]) => ({ name, isBuilt: row.includes("import(") }),
      ),
    }));
