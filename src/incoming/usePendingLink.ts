import { useEffect } from "react";

import { customHomeEventCategories, sendClick, sendView } from "@/analytics";
import type { RouteName } from "@/navigation";
import { navigationRef, useCurrentRouteName, useLowestRouteName } from "@/navigation/navigationRef";
import { DynamicLinkType, tellAnywhere, useDynamicLinkStore, useUserStore } from "@/stores";

import { clearLink, useDynamicLinkHandler } from "./useDynamicLinkHandler";

const OPEN_DELAY = 500;

/** The pages that anyone may see, by what their link says. */
const publicPages: Record<string, RouteName> = { event: "Event", community: "Post" };

/** An event or a post opens as soon as the splash has finished. */
const usePublicLink = () => {
  const hasSplashEnded = useLowestRouteName() !== "Splash";
  const link = useDynamicLinkStore((state) => state.link);

  useEffect(() => {
    if (!hasSplashEnded || link?.type !== DynamicLinkType.DEEPLINK) return;
    const { to, id } = link.data;
    const page = Object.hasOwn(publicPages, to) ? publicPages[to] : undefined;
    if (!page) return clearLink(link);
    if (!id) return;
    // Goes on also when the link is replaced meanwhile: each was pressed by somebody who wants to see its page.
    setTimeout(() => {
      navigationRef.followLink({ name: page, params: { id: Number(id) || undefined } });
      clearLink(link);
    }, OPEN_DELAY);
  }, [hasSplashEnded, link]);
};

const tellInvited = () => {
  const key = customHomeEventCategories.POPUP_INVITED_ALREADY;
  sendView(key);
  tellAnywhere({
    title: "신규 가입자에게만 지급되는 포인트예요",
    description: "새로운 친구를 초대하고 초대포인트를 획득하세요!",
    actions: [
      {
        label: "확인",
        onPress: () => {
          sendClick(customHomeEventCategories.POPUP_INVITED_ALREADY_CONFIRM_BTN);
          navigationRef.navigate("InviteFriends");
        },
      },
    ],
  });
};

/** Acts on the link that waits: on public pages for anyone, on everything else once a customer is at home. */
export const usePendingLink = () => {
  usePublicLink();

  const isAtHome = useCurrentRouteName() === "Home";
  const isSignedIn = useUserStore((state) => !!state.user);
  useDynamicLinkHandler({
    holdBack: !isAtHome || !isSignedIn,
    onPendingLink: ({ type }, open) => {
      if (type === DynamicLinkType.JOIN) {
        tellInvited();
        useDynamicLinkStore.getState().endInvitation();
      }
      if (type === DynamicLinkType.NAVIGATE) open();
    },
  });
};
