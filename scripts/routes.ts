import { readFileSync } from "node:fs";

/** Lists the routes whose screen is still to be built. */
const areas = ["start", "spots", "dockOn", "dockOnPlus", "rewards", "community", "comments", "guides", "settings"];

for (const area of areas) {
  const rows = readFileSync(`src/navigation/routes/${area}.ts`, "utf8").matchAll(/^ {2}(\w+): (\{[^]*?\}),$/gm);
  const unbuilt = [...rows].filter(([, , row]) => !row.includes("import(")).map(([, name]) => name);
  if (unbuilt.length > 0) console.log(`${area}: ${unbuilt.join(", ")}`);
}
