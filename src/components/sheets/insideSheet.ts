import { createContext } from "react";

/** True for what stands in a sheet: its text fields must tell the sheet to make room for the keyboard. */
export const InsideSheetContext = createContext(false);
