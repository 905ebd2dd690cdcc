import { images } from "@/assets";
import { Placeholder } from "@/components";

/** Stands where a list has no spot. */
export const EmptySpots = ({ text }: { text: string }) => (
  <Placeholder picture={images.MAIN_CHARACTER_PLACEHOLDER} replace={text} />
);
