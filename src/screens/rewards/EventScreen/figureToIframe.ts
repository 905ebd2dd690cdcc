/** Cancels the page's own padding at both sides: a film is as wide as the display, and covers no text. */
const boxStyle = "position:relative;margin:0 -1rem;padding-bottom:calc(56.25% + 1rem)";
const frameStyle = "position:absolute;left:0;top:0;width:100%;height:100%;border:0;outline:none";

/** The editors' films, which no web view knows, as frames with the host's player. Other links stay as they are. */
export const figureToIframe = (html: string): string =>
  html.replaceAll(
    /<oembed url="([^"]*)"[^>]*>(?:\s*<\/oembed>)?/g,
    (_, url: string) =>
      `<div style="${boxStyle}"><iframe src="${url.replace("watch?v=", "embed/")}" style="${frameStyle}" allowfullscreen></iframe></div>`,
  );
