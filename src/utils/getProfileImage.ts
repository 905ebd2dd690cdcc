import { icons } from "@/assets/icons";

/** The picture of a person, or the one that stands for those who have none. */
export const getProfileImage = (media?: { largeFullUrl?: string | null } | null) =>
  media?.largeFullUrl ? { uri: media.largeFullUrl } : icons.AVATAR;
