/*
 * Holds no state: the flag picks the filled or the grey star, and a press only calls back.
 */
import { IconButton } from "@/components";

type Props = { isBookmarked: boolean; onPress: () => void };

/** The star beside a place's name. */
export const BookmarkButton = ({ isBookmarked, onPress }: Props) => (
  <IconButton
    name={isBookmarked ? "STAR_FILL" : "STAR_FILL_GRAY"}
    label="즐겨찾기"
    aria-selected={isBookmarked}
    onPress={onPress}
  />
);
