import { useEffect, useEffectEvent } from "react";

import { navigationRef } from "@/navigation/navigationRef";
import { DynamicLinkType, type PendingLink, tellAnywhere, useDynamicLinkStore } from "@/stores";

import { paramsOfLink } from "./links";

/** A newer link may have taken the place of the one that was opened; it stays. */
export const clearLink = (opened: PendingLink): void => {
  const { link, clearLink: clear } = useDynamicLinkStore.getState();
  if (link === opened) clear();
};

const openLink = (link: PendingLink): void => {
  const { to } = link.data;
  if (link.type !== DynamicLinkType.NAVIGATE) navigationRef.navigate("MainTab", { screen: "Mission" });
  else if (to) navigationRef.followLink({ name: to, params: paramsOfLink(link) });
  else tellAnywhere({ title: "유효하지 않은 접근입니다", actions: [{ label: "확인" }] });
};

type Handling = {
  /** In place of opening the link at once; it may still do so through `open`. */
  onPendingLink?: (link: PendingLink, open: () => void) => void | Promise<void>;
  /** Leaves the link waiting. */
  holdBack?: boolean;
};

/** Acts on the link that waits, and clears it. */
export const useDynamicLinkHandler = ({ onPendingLink, holdBack = false }: Handling = {}) => {
  const link = useDynamicLinkStore((state) => state.link);

  const handle = useEffectEvent(async (pending: PendingLink) => {
    const open = () => openLink(pending);
    if (onPendingLink) await onPendingLink(pending, open);
    else open();
    clearLink(pending);
  });
  useEffect(() => {
    if (link && !holdBack) void handle(link).catch(() => {});
  }, [holdBack, link]);
};
