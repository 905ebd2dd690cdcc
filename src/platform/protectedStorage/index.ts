import { xchacha20poly1305 } from "@noble/ciphers/chacha.js";
import { bytesToHex, bytesToUtf8, concatBytes, hexToBytes, utf8ToBytes } from "@noble/ciphers/utils.js";
import { getRandomBytes } from "expo-crypto";
import * as SecureStore from "expo-secure-store";

import { storage } from "../storage";
import type { KeyValueStore } from "../storage/types";

const KEY_NAME = "protected-storage-key";
const KEY_LENGTH = 32;
const NONCE_LENGTH = 24;

/** Readable behind a locked screen too, so that background work can use the session; never leaves the device. */
const keyOptions: SecureStore.SecureStoreOptions = {
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

const loadOrCreateKey = async () => {
  const stored = await SecureStore.getItemAsync(KEY_NAME, keyOptions);
  if (stored) return hexToBytes(stored);
  const key = getRandomBytes(KEY_LENGTH);
  await SecureStore.setItemAsync(KEY_NAME, bytesToHex(key), keyOptions);
  return key;
};

let keyInUse: Promise<Uint8Array> | undefined;

/** One key for everybody who asks, also for those who ask while it is being made. */
const getKey = () => {
  keyInUse ??= loadOrCreateKey().catch((failure: unknown) => {
    keyInUse = undefined;
    throw failure;
  });
  return keyInUse;
};

const encrypt = (text: string, key: Uint8Array) => {
  const nonce = getRandomBytes(NONCE_LENGTH);
  return bytesToHex(concatBytes(nonce, xchacha20poly1305(key, nonce).encrypt(utf8ToBytes(text))));
};

const decrypt = (stored: string, key: Uint8Array) => {
  const bytes = hexToBytes(stored);
  const nonce = bytes.subarray(0, NONCE_LENGTH);
  return bytesToUtf8(xchacha20poly1305(key, nonce).decrypt(bytes.subarray(NONCE_LENGTH)));
};

let lastWrite: Promise<void> = Promise.resolve();

/** Writes take effect in the order they were asked for. */
const inOrder = (write: () => Promise<void>) => {
  const done = lastWrite.then(write);
  lastWrite = done.catch(() => {});
  return done;
};

/**
 * For credentials. The phone's protected store takes small values only, so it holds a random key,
 * and the texts lie encrypted in the key-value store, whatever their size.
 */
export const protectedStorage: KeyValueStore = {
  getItem: async (name) => {
    await lastWrite;
    const stored = await storage.getItem(name);
    if (!stored) return null;
    const key = await getKey();
    try {
      return decrypt(stored, key);
    } catch {
      // Written with a key that this device no longer has, after a restored backup for instance.
      return null;
    }
  },
  setItem: (name, text) => inOrder(async () => storage.setItem(name, encrypt(text, await getKey()))),
  removeItem: (name) => inOrder(() => storage.removeItem(name)),
};
