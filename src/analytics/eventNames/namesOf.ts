/** A table from each key to its event name, which is the key in lower case. Gathered data goes by these names. */
export const namesOf = <const Key extends string>(keys: readonly Key[]) =>
  Object.fromEntries(keys.map((key) => [key, key.toLowerCase()])) as { readonly [Each in Key]: Lowercase<Each> };
