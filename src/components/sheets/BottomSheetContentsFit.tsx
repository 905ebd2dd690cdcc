import { Sheet, type SheetProps } from "./Sheet";
import { softSheetShadow } from "./shadows";

type Props = SheetProps & {
  /** True when the sheet has reached its first position, false when it is closed. */
  onStateChange?: (isOpen: boolean) => void;
};

/** A sheet as high as its contents, above the current screen wherever it is placed. */
export const BottomSheetContentsFit = ({ style, onStateChange, ...props }: Props) => (
  <Sheet
    isLifted
    style={[softSheetShadow, style]}
    onChange={onStateChange && ((index) => onStateChange(index === 0))}
    {...props}
  />
);
