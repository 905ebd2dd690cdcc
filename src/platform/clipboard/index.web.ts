import { testControls } from "../testControls.web";

export const copyText = async (text: string): Promise<void> => {
  testControls.copiedText = text;
  // Without a press of the user, or on an insecure page, the browser keeps its clipboard shut.
  await navigator.clipboard?.writeText(text).catch(() => {});
};
