/*
 * Picks the round icon for a sign-in provider; a missing provider, or one not in the map, gets
 * PROVIDER_NONE.
 */
import type { IconName } from "@/assets";
import { type Social, socials } from "@/constants";

const socialIcons: Record<Social, IconName> = {
  [socials.KAKAO]: "SOCIAL_CIRCLE_KAKAO",
  [socials.NAVER]: "SOCIAL_CIRCLE_NAVER",
  [socials.GOOGLE]: "SOCIAL_CIRCLE_GOOGLE",
  [socials.APPLE]: "SOCIAL_CIRCLE_APPLE",
};

export const getSocialIcon = (provider?: Social): IconName => (provider && socialIcons[provider]) ?? "PROVIDER_NONE";
