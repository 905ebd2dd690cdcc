/** The faces are part of the installed app (see the plugins of `app.config.ts`), so it starts at once. */
export const startWithFonts = (start: () => void): void => start();
