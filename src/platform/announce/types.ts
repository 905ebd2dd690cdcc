/** Has a screen reader say a text that appears or counts without a press, after what it is saying. */
export type Announce = (text: string) => void;
