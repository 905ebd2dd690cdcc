/** Fails where the template has changed, rather than to build an app without the change. */
export const replaceOnce = (text: string, place: string | RegExp, replacement: string) => {
  const changed = text.replace(place, replacement);
  if (changed === text) throw new Error(`The native project has no such place any more: ${place}`);
  return changed;
};
