/** The faces are part of the installed app (see the plugins of `app.config.ts`). */
export const loadFonts = async (): Promise<void> => {};
