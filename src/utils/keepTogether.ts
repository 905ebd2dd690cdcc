/** Blanks at which a line would tear what is read in one breath. */
const ties = [
  // "알 수 있어요", "실패 시", "필요할 때", "욕설, 비방 등", "1,000P 씩"
  / (?=수 [있없]|(?:시|때|등|것|씩)(?:[은는이을를에]|마다|까지)?(?:[\s,.!?]|$))/,
  // "최대 3,000P", "오후 3시"
  /(?<=(?:^|\s)(?:최대|최소|총|오전|오후|밤)) (?=\d)/,
  // "한 조각", "세 곳"
  /(?<=(?:^|\s)[한두세네]) (?=[가-힣])/,
  // "2027년 1월 5일"
  /(?<=\d[년월]) (?=\d)/,
  /(?<=zuva) (?=플러스)/,
];
const tie = new RegExp(ties.map(({ source }) => source).join("|"), "g");

/** The text with blanks that no line ends at, where its words belong together. */
export const keepTogether = (text: string) => text.replace(tie, "\u00a0");
