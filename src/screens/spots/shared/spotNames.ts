import { cutText } from "@/utils";

/** Characters. */
export const SPOT_NAME_LIMIT = 12;

/** What a spot is called that its maker has given no name. */
export const defaultSpotName = (nick = "") => `${nick}님의 스팟`;

const LONGEST_NICK = SPOT_NAME_LIMIT - defaultSpotName().length;

/** The same, short enough for the field of a name. */
export const suggestedSpotName = (nick: string) =>
  defaultSpotName(nick.length > LONGEST_NICK ? `${cutText(nick, 4)}...` : nick);
