/** What there is of a line's parts, such as a name and a time, with a dot between them. */
export const joinWithDots = (...parts: (string | undefined)[]): string => parts.filter(Boolean).join(" ∙ ");
