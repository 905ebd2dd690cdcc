import { testControls } from "../testControls.web";
import type { Share } from "./types";

/** A browser has no chat app: the message is only kept. */
export const shareByKakaoTalk: Share["shareByKakaoTalk"] = async (message) => {
  testControls.chatMessages.push(message);
};
