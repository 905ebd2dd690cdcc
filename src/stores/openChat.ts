/*
 * Opens the chat's link and hands over a callback that tells of an invalid address in an alert.
 */
import { strings, URL_KAKAO_BIZ_CONSULT } from "@/constants";
import { openLink } from "@/utils/links";

import { tellAnywhere } from "./tellAnywhere";

/** The service's chat, in which people answer. */
export const openChat = (): void => {
  void openLink(URL_KAKAO_BIZ_CONSULT, () => {
    tellAnywhere({ title: strings.MESSAGE_INVALID_URL, actions: [{ label: strings.SUBMIT }] });
  });
};
