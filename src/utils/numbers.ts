/** A distance in metres as people read it: up to a kilometre in metres, then in kilometres with one decimal. */
export const getFormattedDistance = (meters: number): string =>
  meters > 1000 ? `${Math.round(meters / 100) / 10}km` : `${Math.round(meters)}m`;

/** A duration in minutes as hours and minutes. Anything shorter than a minute counts as one. */
export const getFormattedTime = (minutes: number): string => {
  const hours = Math.floor(minutes / 60);
  const rest = Math.floor(minutes) % 60;
  if (hours === 0) return `${rest || 1}분`;
  return rest === 0 ? `${hours}시` : `${hours}시 ${rest}분`;
};

/** The text with its last `count` characters hidden. */
export const maskingEndOfText = (text: string, count: number): string => {
  const shown = Math.max(0, text.length - count);
  return text.slice(0, shown) + "*".repeat(text.length - shown);
};
