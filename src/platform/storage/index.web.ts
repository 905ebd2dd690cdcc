import type { KeyValueStore } from "./types";

/** Local storage under the bare names; asynchronous all the same, as on phones. */
export const storage: KeyValueStore = {
  getItem: async (name) => localStorage.getItem(name),
  setItem: async (name, text) => localStorage.setItem(name, text),
  removeItem: async (name) => localStorage.removeItem(name),
};
