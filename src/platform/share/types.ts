/** A card with a picture and a button; a press on either opens its web page. */
export type ChatMessage = {
  title: string;
  description: string;
  imageUrl: string;
  link: string;
  button: { title: string; link: string };
};

export type Share = {
  /** Lets the user choose whom to send it to. */
  shareByKakaoTalk: (message: ChatMessage) => Promise<void>;
};
