export * from "./Contents";
export * from "./Footer";
export * from "./GoAroundTownSection";
export * from "./stores/PremiumStores";
export { RecommendedPlacesSection as RecommendedPlaces } from "./stores/RecommendedPlacesSection";
