import { Sheet, type SheetProps } from "./Sheet";
import { strongSheetShadow } from "./shadows";

/** A sheet inside its screen, opened and closed through its handle. */
export const BottomSheet = ({ style, ...props }: SheetProps) => <Sheet style={[strongSheetShadow, style]} {...props} />;
