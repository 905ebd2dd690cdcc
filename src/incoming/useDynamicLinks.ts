import { useEffect } from "react";

import { OrvestaAnalysis } from "@/analytics";
import { getInitialLink, onLink } from "@/platform/links";
import { useDynamicLinkStore } from "@/stores";

import { readLink } from "./links";

/** Keeps the address of a link; what can't be read is no link of ours. */
const take = (address: string | null): void => {
  if (!address) return;
  try {
    const link = readLink(address);
    if (link) useDynamicLinkStore.getState().setLink(link);
  } catch {
    // No address at all.
  }
};

/** Takes the link that opened the app, and every one that arrives while it runs. */
export const useDynamicLinks = () => {
  useEffect(() => {
    void OrvestaAnalysis.deeplink.setDeeplinkListener(() => {});
    getInitialLink()
      .then(take)
      .catch(() => {});
    return onLink(take);
  }, []);
};
