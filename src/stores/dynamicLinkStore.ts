import { create } from "zustand";
import { persist } from "zustand/middleware";

import { storageKey } from "@/constants";
import { storage } from "@/platform/storage";

import { storedState } from "./storedState";

/** The kinds of link that something in the app takes. */
export const DynamicLinkType = { NAVIGATE: "navigate", JOIN: "join", DEEPLINK: "deeplink" } as const;

export type PendingLink = {
  /** One of the kinds above, or whatever else the link's path said. */
  type: string;
  /** What the link was given along, as texts. */
  data: Record<string, string>;
};

/** What was stored may be damaged, and a link without its data leads nowhere. */
const isLink = (value: unknown): value is PendingLink => {
  const { type, data } = (value ?? {}) as Partial<PendingLink>;
  return typeof type === "string" && typeof data === "object" && data !== null;
};

const codeOf = (link: PendingLink | null) => (link?.type === DynamicLinkType.JOIN ? link.data.code : undefined);

type DynamicLinkState = {
  link: PendingLink | null;
  setLink: (link: PendingLink) => void;
  clearLink: () => void;
  /** The code of an invitation. It outlasts the link: only a sign-up ends it. */
  inviteCode?: string;
  endInvitation: () => void;
};

/** The one link that waits for somebody to act on it, across restarts if need be. A newer one replaces it. */
export const useDynamicLinkStore = create<DynamicLinkState>()(
  persist(
    (set, get) => ({
      link: null,
      setLink: (link) => set({ link, inviteCode: codeOf(link) ?? get().inviteCode }),
      clearLink: () => set({ link: null }),
      endInvitation: () => {
        const { link } = get();
        set({ inviteCode: undefined, link: link?.type === DynamicLinkType.JOIN ? null : link });
      },
    }),
    {
      name: storageKey.stores.DYNAMICLINK_STORE,
      storage: storedState(storage),
      // The link that opened the app may be there before the stored one has been read back.
      merge: (stored, initial) => {
        const { link, inviteCode } = (stored ?? {}) as Partial<DynamicLinkState>;
        const storedLink = isLink(link) ? link : null;
        return {
          ...initial,
          link: initial.link ?? storedLink,
          inviteCode: initial.inviteCode ?? (typeof inviteCode === "string" ? inviteCode : codeOf(storedLink)),
        };
      },
    },
  ),
);
