import { config } from "@/platform/config";

import development from "./regionIds.development.json";
import production from "./regionIds.production.json";

const { suwon, sejong, ansan, incheon, jeonju, ulsan, yongin } =
  config.ENV === "DEVELOPMENT" ? development : production;

// The stations and shared spots that take part in a city's regional content: ids of spot groups, ascending.
export const SUWON_POINTS = suwon;
export const SEJONG_POINTS = sejong;
export const ANSAN_POINTS = ansan;
export const INCHEON_POINTS = incheon;
export const JEONJU_POINTS = jeonju;
export const ULSAN_POINTS = ulsan;
export const YONGIN_POINTS = yongin;
