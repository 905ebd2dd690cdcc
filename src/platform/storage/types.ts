/** Texts by name. */
export type KeyValueStore = {
  /**
   * Gives null, not an error, for a name without a text.
   */
  getItem: (name: string) => Promise<string | null>;
  setItem: (name: string, text: string) => Promise<void>;
  removeItem: (name: string) => Promise<void>;
};
