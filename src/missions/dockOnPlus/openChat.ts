import { strings, URL_KAKAO_BIZ_CONSULT } from "@/constants";
import { useAlertStore } from "@/stores";
import { openLink } from "@/utils";

/** The service's chat, in which people answer. */
export const openChat = (): void => {
  void openLink(URL_KAKAO_BIZ_CONSULT, () => {
    useAlertStore.getState().show({ title: strings.MESSAGE_INVALID_URL, actions: [{ label: strings.SUBMIT }] });
  });
};
