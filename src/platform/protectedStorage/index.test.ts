/*
 * Runs protectedStorage against an in-memory key-value store and keychain, so that a test can look
 * at what lies in each. The cases cover a round trip, the order of overlapping writes, and a
 * damaged text. The keychain map is shared by all tests, so the key made in the first one serves
 * the later ones.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";

import { protectedStorage } from "./index";

jest.mock("@react-native-async-storage/async-storage", () =>
  jest.requireActual("@react-native-async-storage/async-storage/jest/async-storage-mock"),
);

/**
 * Jest lifts mock factories above the imports and lets them use outer variables only if their
 * names start with "mock".
 */
const mockKeychain = new Map<string, string>();
jest.mock("expo-secure-store", () => ({
  getItemAsync: async (name: string) => mockKeychain.get(name) ?? null,
  setItemAsync: async (name: string, text: string) => void mockKeychain.set(name, text),
}));
jest.mock("expo-crypto", () => ({
  getRandomBytes: (length: number) => new Uint8Array(jest.requireActual("node:crypto").randomBytes(length)),
}));

const session = JSON.stringify({ authorization: "secret-token", nick: "한별🍇", json: "x".repeat(20_000) });

test("a session of any size comes back whole, and lies encrypted under a key that stays in the keychain", async () => {
  await protectedStorage.setItem("user-store", session);
  expect(await protectedStorage.getItem("user-store")).toBe(session);

  const stored = await AsyncStorage.getItem("user-store");
  expect(stored).not.toContain("secret-token");
  // The store holds hex, so unencrypted text would show up in this form.
  expect(stored).not.toContain(Buffer.from("secret-token").toString("hex"));
  const [key] = mockKeychain.values();
  expect(stored).not.toContain(key);
  expect(mockKeychain.size).toBe(1);
});

test("of writes made at once the last one holds", async () => {
  const writes = [
    protectedStorage.setItem("user-store", "first"),
    protectedStorage.removeItem("user-store"),
    protectedStorage.setItem("user-store", "last"),
  ];
  // Read before the writes are awaited: getItem itself has to wait for them.
  expect(await protectedStorage.getItem("user-store")).toBe("last");
  await Promise.all(writes);
});

test("a text that was changed, or belongs to another device, reads as none", async () => {
  await protectedStorage.setItem("user-store", session);
  const stored = (await AsyncStorage.getItem("user-store")) ?? "";
  // Replaces the last byte by a different one, whatever it was, so the authentication tag no
  // longer fits.
  await AsyncStorage.setItem("user-store", stored.slice(0, -2) + (stored.endsWith("00") ? "11" : "00"));
  expect(await protectedStorage.getItem("user-store")).toBeNull();
});
