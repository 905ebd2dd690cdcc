import { useWindowDimensions } from "react-native";

const SLOT = 64;
export const SIDE = 20;
/** So many fill the width. */
const ROW_LENGTH = 4;
/** Lets the fifth show at the edge. */
const PEEK = 10;

/** The room between a station's slots. */
export const useSlotGap = (slotCount = ROW_LENGTH): number => {
  const { width } = useWindowDimensions();
  const fillingGap = (width - 2 * SIDE - ROW_LENGTH * SLOT) / (ROW_LENGTH - 1);
  return slotCount > ROW_LENGTH ? fillingGap - PEEK : fillingGap;
};
