/** The open source notices of each phone build. They are long, so a page is read only when it opens. */
export const htmls = {
  AOS_OPEN_SOURCE_LICENSE: async () => (await import("./htmls/android")).default,
  IOS_OPEN_SOURCE_LICENSE: async () => (await import("./htmls/ios")).default,
};
