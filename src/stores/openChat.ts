import { strings, URL_KAKAO_BIZ_CONSULT } from "@/constants";
import { openLink } from "@/utils/links";

import { useAlertStore } from "./alertStore";

/** The service's chat, in which people answer. */
export const openChat = (): void => {
  void openLink(URL_KAKAO_BIZ_CONSULT, () => {
    useAlertStore.getState().show({ title: strings.MESSAGE_INVALID_URL, actions: [{ label: strings.SUBMIT }] });
  });
};
