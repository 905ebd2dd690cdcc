/** Cancels the page's own padding at both sides: a film is as wide as the display, and covers no text. */
const boxStyle = "position:relative;margin:0 -1rem;padding-bottom:calc(56.25% + 1rem)";
const frameStyle = "position:absolute;left:0;top:0;width:100%;height:100%;border:0;outline:none";

/** "90", "90s" and "1m30s" in seconds. */
const secondsOf = (time: string): number => {
  const [, hours = 0, minutes = 0, seconds = 0] = /^(?:(\d+)h)?(?:(\d+)m)?(?:(\d+)s?)?$/.exec(time) ?? [];
  return Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds);
};

/** The address of the host's player for a film, whichever of its addresses the editors have copied. */
const playerOf = (url: string): string => {
  const [address, query] = url.replaceAll("&amp;", "&").split("?");
  const params = new URLSearchParams(query);
  const player = address
    .replace(/\/watch$/, `/embed/${params.get("v")}`)
    .replace(/\/shorts\//, "/embed/")
    .replace(/^https?:\/\/youtu\.be\//, "https://www.youtube.com/embed/");
  if (player === address) return url;
  const start = secondsOf(params.get("t") ?? "");
  return start ? `${player}?start=${start}` : player;
};

/**
 * The editors' films, which no web view knows, as frames with the host's player. Other links stay as they are. A "lazy"
 * frame is none that the text would wait for.
 */
export const figureToIframe = (html: string): string =>
  html.replaceAll(
    /<oembed url="([^"]*)"[^>]*>(?:\s*<\/oembed>)?/g,
    (_, url: string) =>
      `<div style="${boxStyle}"><iframe src="${playerOf(url)}" loading="lazy" style="${frameStyle}" allowfullscreen></iframe></div>`,
  );
