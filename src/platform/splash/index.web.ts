let drawnAt: number | undefined;

/** A browser shows no splash of the system: the app's own picture stands there while the app is on its way. */
export const noteFirstPicture = () => {
  drawnAt = performance.now();
};

export const firstPictureAge = () => (drawnAt === undefined ? 0 : performance.now() - drawnAt);

export const hideNativeSplash = () => {};
