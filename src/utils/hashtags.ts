/** With an invisible joiner after each "#": else a line may end with the sign, and its word begins the next. */
export const keepHashtags = (text: string): string => text.replace(/#(?=[^\s#])/g, "#\u2060");
