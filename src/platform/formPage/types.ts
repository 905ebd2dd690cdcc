/*
 * Types a form page's props, less three that would replace the phones' own handling.
 */
import type { Ref } from "react";
import type { ScrollView, ScrollViewProps } from "react-native";

export type FormPageProps = Omit<ScrollViewProps, "keyboardShouldPersistTaps" | "onLayout" | "onScroll"> & {
  ref?: Ref<ScrollView>;
};
