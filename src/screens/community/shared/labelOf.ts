/** How a post is named in an event. */
export const labelOf = (body = ""): string => body.slice(0, 10);
