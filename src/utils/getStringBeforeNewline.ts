/** The first line of a text. */
export const getStringBeforeNewline = (text = ""): string => {
  const end = text.indexOf("\n");
  return end < 0 ? text : text.slice(0, end).trimEnd();
};
