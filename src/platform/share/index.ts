// Its native part is built on that of @react-native-kakao/social, which no code imports: without that package neither
// phone's build goes through.
import { shareFeedTemplate } from "@react-native-kakao/share";

import { prepareKakao } from "../kakao";
import type { Share } from "./types";

export const shareByKakaoTalk: Share["shareByKakaoTalk"] = async ({ title, description, imageUrl, link, button }) => {
  await prepareKakao();
  await shareFeedTemplate({
    template: {
      content: { title, description, imageUrl, link: { mobileWebUrl: link } },
      buttons: [{ title: button.title, link: { mobileWebUrl: button.link } }],
    },
  });
};
