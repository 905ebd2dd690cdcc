/** Nothing, also where it came from counting on with nothing. */
const isMissing = (value?: number): value is undefined => value === undefined || !Number.isFinite(value);

/** A distance in metres as people read it: up to a kilometre in metres, then in kilometres with one decimal. */
export const getFormattedDistance = (meters?: number): string => {
  if (isMissing(meters)) return "";
  return meters > 1000 ? `${Math.round(meters / 100) / 10}km` : `${Math.round(meters)}m`;
};

/** A duration in minutes as hours and minutes. Anything shorter than a minute counts as one. */
export const getFormattedTime = (minutes?: number): string => {
  if (isMissing(minutes)) return "";
  const hours = Math.floor(minutes / 60);
  const rest = Math.floor(minutes) % 60;
  if (hours === 0) return `${rest || 1}분`;
  return rest === 0 ? `${hours}시` : `${hours}시 ${rest}분`;
};

/** A way as people read it, such as "120m · 도보 2분". */
export const getFormattedWay = (meters: number | undefined, by: string, minutes: number | undefined): string => {
  const time = getFormattedTime(minutes);
  return [getFormattedDistance(meters), time && `${by} ${time}`].filter(Boolean).join(" · ");
};

/** The text with its last `count` characters hidden. */
export const maskingEndOfText = (text = "", count: number): string => {
  const shown = Math.max(0, text.length - count);
  return text.slice(0, shown) + "*".repeat(text.length - shown);
};
