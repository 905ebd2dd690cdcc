import { createContext } from "react";

/** How often the sheet around has been lowered. Each time its place shows its name again, not the middle of its text. */
export const LoweringsContext = createContext(0);
