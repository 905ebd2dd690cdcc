type DistrictCollection = {
  /** Outlines in degrees, longitude first. */
  features: { geometry: { coordinates: number[][][][] } }[];
};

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
