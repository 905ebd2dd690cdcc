/*
 * Shows the alert as a panel whose values are the buttons themselves, so the pressed one comes
 * back and its `onPress` runs.
 */
import { showPanel } from "../panel.web";
import type { SystemAlert } from "./types";

export const systemAlert: SystemAlert = async ({ title, message, buttons = [{ label: "확인" }] }) => {
  const pressed = await showPanel({
    title,
    message,
    buttons: buttons.map((button) => ({ label: button.label, value: button })),
  });
  pressed?.onPress?.();
};
