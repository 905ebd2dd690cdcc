/*
 * Keeps texts on the phone through AsyncStorage; its promises are handed on, so a failed read or
 * write rejects at the caller.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";

import type { KeyValueStore } from "./types";

export const storage: KeyValueStore = {
  getItem: (name) => AsyncStorage.getItem(name),
  setItem: (name, text) => AsyncStorage.setItem(name, text),
  removeItem: (name) => AsyncStorage.removeItem(name),
};
