type ShopMessage =
  /** Whether the page is busy. */
  | { type: "loadingDialog"; data: boolean }
  /** The number to call. */
  | { type: "callCsCenter"; data: string };

/** What the shop's page asks of the app; anything else that a page says is nothing to the app. */
export const readMessage = (text: string): ShopMessage | undefined => {
  try {
    const { type, data } = JSON.parse(text) as { type?: unknown; data?: unknown };
    if (type === "loadingDialog" && typeof data === "boolean") return { type, data };
    if (type === "callCsCenter" && typeof data === "string") return { type, data };
  } catch {
    // Not one of the shop's messages.
  }
  return undefined;
};
