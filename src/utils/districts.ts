/*
 * Tells whether a location lies in one of six cities, by loading that city's features and testing
 * the polygons of each.
 */
import { districts } from "@/data/districts";

import { isInMultiPolygon, type Location } from "./geometry";

const isIn = async (city: keyof typeof districts, location: Location): Promise<boolean> => {
  // A failed load rejects and reaches the caller; it doesn't count as being outside.
  const { features } = await districts[city]();
  // The first feature that holds the place settles it; without features the answer is false.
  return features.some(({ geometry }) => isInMultiPolygon(location, geometry.coordinates));
};

// Each reads its city's boundaries when first asked, so the answer takes a moment.
export const isInSuwon = (location: Location) => isIn("SUWON_FEATURES", location);
export const isInSejong = (location: Location) => isIn("SEJONG_FEATURES", location);
export const isInUlsan = (location: Location) => isIn("ULSAN_FEATURES", location);
export const isInYongin = (location: Location) => isIn("YONGIN_FEATURES", location);
export const isInJeonju = (location: Location) => isIn("JEONJU_FEATURES", location);
export const isInDaegu = (location: Location) => isIn("DAEGU_FEATURES", location);
