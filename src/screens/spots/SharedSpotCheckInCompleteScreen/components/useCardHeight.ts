import { useRef, useState } from "react";

/** Until a card has been measured. */
const USUAL = 540;

/** How high a carousel is whose cards differ: as the card in view, and as the higher one while two of them are. */
export const useCardHeight = () => {
  const heights = useRef<number[]>([]);
  const progress = useRef(0);
  const [height, setHeight] = useState(USUAL);

  const fit = () => {
    const inView = [Math.floor(progress.current + 0.01), Math.ceil(progress.current - 0.01)];
    setHeight(Math.max(...inView.map((index) => heights.current[index] ?? 0)) || USUAL);
  };
  const follow = (reached: number) => {
    progress.current = reached;
    fit();
  };
  const measure = (index: number, measured: number) => {
    heights.current[index] = measured;
    fit();
  };
  return { height, follow, measure };
};
