/** A browser shows none. */
export const hideNativeSplash = () => {};
