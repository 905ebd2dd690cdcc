/** The font families as the app registers them at its start. */
export const fonts = {
  BOLD: "SpoqaHanSansNeo-Bold",
  MEDIUM: "SpoqaHanSansNeo-Medium",
  REGULAR: "SpoqaHanSansNeo-Regular",
} as const;
