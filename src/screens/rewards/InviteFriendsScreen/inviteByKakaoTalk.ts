/*
 * Builds a KakaoTalk invitation from an invite code and shares it. The code appears in the title
 * and travels in the links as a parameter of the join page, encoded so that special characters
 * survive.
 */
import {
  APPLICATION_ID,
  INVITE_FRIEND_POINT,
  URL_CONTENT,
  URL_GOOGLE_PLAY_STORE,
  URL_IOS_APP_STORE,
  URL_WEB_SITE,
} from "@/constants";
import { createShortLink } from "@/platform/links";
import { shareByKakaoTalk } from "@/platform/share";
import { formatCurrency } from "@/utils";

const INVITATION = `친구초대 받으면 ${formatCurrency(INVITE_FRIEND_POINT)} 포인트 즉시 지급!`;

/** One of two, by chance. */
const drawPicture = () => `${URL_CONTENT}/template/mission/invite/invite-friends${Math.random() < 0.5 ? 1 : 2}.png`;

/** Opens the sign-up with the code filled in, or the store where the app isn't installed. */
const createInvitationLink = (inviteCode: string) =>
  createShortLink({
    link: `${URL_WEB_SITE}/join?code=${encodeURIComponent(inviteCode)}`,
    android: { packageName: APPLICATION_ID, fallbackUrl: URL_GOOGLE_PLAY_STORE },
    ios: { bundleId: APPLICATION_ID, fallbackUrl: URL_IOS_APP_STORE },
    preview: { title: INVITATION, imageUrl: drawPicture() },
  });

export const inviteByKakaoTalk = async (inviteCode: string): Promise<void> => {
  const imageUrl = drawPicture();
  // The links for the message and its button are made one after the other, and sharing waits for
  // both. If either fails, nothing is shared and the error reaches the caller.
  const link = await createInvitationLink(inviteCode);
  const buttonLink = await createInvitationLink(inviteCode);
  await shareByKakaoTalk({
    title: `[초대코드: ${inviteCode}]`,
    description: INVITATION,
    imageUrl,
    link,
    button: { title: "초대코드 입력하고 회원가입 하기", link: buttonLink },
  });
};
