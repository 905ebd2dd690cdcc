export type WelcomeSegment = {
  text: string;
  isHighlight: boolean;
  /** Whether a space follows; one does unless this says otherwise. */
  hasSpace?: boolean;
};

const count = /^(\d+)([개회])$/;
const name = /^(.*)(님)$/;

/** Cuts the service's greeting so that the user's name and the counts can stand out. */
export const getWelcomeMessages = (message: string): WelcomeSegment[] =>
  message.split(" ").flatMap((word, index) => {
    const parts = (index === 0 && name.exec(word)) || count.exec(word);
    if (!parts) return [{ text: word, isHighlight: false }];
    const [, marked, unit] = parts;
    return [
      { text: marked, isHighlight: true, hasSpace: false },
      { text: unit, isHighlight: false },
    ];
  });
