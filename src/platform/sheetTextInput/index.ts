import { BottomSheetTextInput } from "@gorhom/bottom-sheet";
import type { TextInput } from "react-native";

/** A text field in a sheet: the sheet makes room for the keyboard while it has focus. */
export const SheetTextInput = BottomSheetTextInput as unknown as typeof TextInput;
