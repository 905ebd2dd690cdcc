/** Google takes none above. */
const HIGHEST = 2_100_000_000;

/** Both stores know a build by its number, and take none twice. */
export const toBuildNumber = (given = "1"): number => {
  const number = Number(given);
  if (/^[1-9]\d*$/.test(given) && number <= HIGHEST) return number;
  throw new Error(`APP_BUILD_NUMBER has to be a whole number from 1 to ${HIGHEST}, not "${given}"`);
};
