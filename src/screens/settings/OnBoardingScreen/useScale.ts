import { useWindowDimensions } from "react-native";

/** The pictures of the steps are drawn for a screen 375 wide, and what lies on them moves with their size. */
export const useScale = () => useWindowDimensions().width / 375;
