/*
 * Shows React Native's own alert; on Android a tap outside closes it, and then no button's
 * `onPress` runs.
 */
import { Alert } from "react-native";

import type { SystemAlert } from "./types";

export const systemAlert: SystemAlert = ({ title, message, buttons = [{ label: "확인" }] }) =>
  Alert.alert(
    title,
    message,
    buttons.map(({ label, isCancel, onPress }) => ({ text: label, style: isCancel ? "cancel" : "default", onPress })),
    { cancelable: true },
  );
