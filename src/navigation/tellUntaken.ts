/** In development the console says why nothing has opened. No warning: that would cover a phone's screen. */
export const tellUntaken = (name: string, reason: string): undefined => {
  if (process.env.NODE_ENV === "development") console.info(`"${name}" isn't opened: ${reason}.`);
};
