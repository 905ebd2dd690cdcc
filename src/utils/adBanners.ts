/** A banner's name may carry markers: `#[id]` leaves the app to `@[address]`, `&[title]` opens a community subject. */
export const isOutBrowserADBanner = (name?: string): boolean => !!name?.includes("#[");

export const isCommunityADBanner = (name?: string): boolean => !!name?.includes("&[");

/** Without the markers. */
export const getADBannerName = (name?: string): string | undefined => name?.replace(/[#@&$]\[[^\]]*\]/g, "").trim();

const markedText = (name: string, marker: string): string => {
  const start = Math.max(0, name.indexOf(marker));
  return name.slice(name.indexOf("[", start) + 1, name.indexOf("]", start));
};

/** The title of the subject that a community banner opens. */
export const getCommunityADBannerTitle = (name: string): string => markedText(name, "&[");

export const getSpotADBannerData = (name: string) => ({
  bannerId: markedText(name, "#["),
  url: markedText(name, "@["),
});
