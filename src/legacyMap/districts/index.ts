/*
 * Tells whether a location lies within one of six cities. Each exported check names its city,
 * whose boundary file is then loaded, and the location is tried against the outlines of its
 * districts. The checks are asynchronous because of that load, and a file that can't be loaded
 * rejects the check instead of answering false.
 */
import { isInMultiPolygon, type Location } from "@/utils/geometry";

type DistrictCollection = {
  /** Outlines in degrees, longitude first. */
  features: { geometry: { coordinates: number[][][][] } }[];
};

/**
 * A JSON file that is imported dynamically comes as the default export. The cast is not checked at
 * run time, so a boundary file has to have this shape.
 */
const read = async (file: Promise<{ default: unknown }>) => (await file).default as DistrictCollection;

/** The district boundaries of each city. They are large, so a city's file is read only when somebody asks. */
export const districts = {
  SUWON_FEATURES: () => read(import("./boundaries/suwon.json")),
  SEJONG_FEATURES: () => read(import("./boundaries/sejong.json")),
  ULSAN_FEATURES: () => read(import("./boundaries/ulsan.json")),
  YONGIN_FEATURES: () => read(import("./boundaries/yongin.json")),
  JEONJU_FEATURES: () => read(import("./boundaries/jeonju.json")),
  DAEGU_FEATURES: () => read(import("./boundaries/daegu.json")),
};

const isIn = async (city: keyof typeof districts, location: Location): Promise<boolean> => {
  const { features } = await districts[city]();
  // One district that holds the location is enough, and the search stops there.
  return features.some(({ geometry }) => isInMultiPolygon(location, geometry.coordinates));
};

export const isInSuwon = (location: Location) => isIn("SUWON_FEATURES", location);
export const isInSejong = (location: Location) => isIn("SEJONG_FEATURES", location);
export const isInUlsan = (location: Location) => isIn("ULSAN_FEATURES", location);
export const isInYongin = (location: Location) => isIn("YONGIN_FEATURES", location);
export const isInJeonju = (location: Location) => isIn("JEONJU_FEATURES", location);
export const isInDaegu = (location: Location) => isIn("DAEGU_FEATURES", location);
