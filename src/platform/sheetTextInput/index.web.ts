/** Browsers make room for the keyboard by themselves. */
export { TextInput as SheetTextInput } from "react-native";
