import { routesByArea } from "./routeFiles";

/** Lists the routes whose screen is still to be built. */
for (const { area, routes } of routesByArea()) {
  const unbuilt = routes.filter(({ isBuilt }) => !isBuilt).map(({ name }) => name);
  if (unbuilt.length > 0) console.log(`${area}: ${unbuilt.join(", ")}`);
}
