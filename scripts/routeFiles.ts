import { existsSync, readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";

const folder = join(__dirname, "../src/screens");

/** Every route with a row of its own, as its area's file has it. */
export const routesByArea = () =>
  readdirSync(folder)
    .filter((area) => existsSync(join(folder, area, "routes.ts")))
    .map((area) => ({
      area,
      routes: [...readFileSync(join(folder, area, "routes.ts"), "utf8").matchAll(/^ {2}(\w+): (\{[^]*?\}),$/gm)].map(
        ([, name, row]) => ({ name, isBuilt: row.includes("screen:") }),
      ),
    }));
