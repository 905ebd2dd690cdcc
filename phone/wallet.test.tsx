/*
 * Follows a wallet from the user's consent to signing out, without the real wallet library.
 * `mockWallet` keeps the listener for the link, the open approval and the session. Its `connect`
 * hands out a link and stays pending until the test calls `approve`, so the test can look at the
 * app in between.
 */
import { act, screen } from "@testing-library/react-native";

import { phone, press, startApp, until } from "./start";

/** Takes the place of the library, which talks to its service as soon as it is there. */
const mockWallet = {
  tellLink: undefined as ((link: string) => void) | undefined,
  approve: undefined as (() => void) | undefined,
  session: undefined as object | undefined,
  abortPairingAttempt: () => {},
  removeListener: () => {},
  on: (_event: string, listener: (link: string) => void) => void (mockWallet.tellLink = listener),
  connect: () =>
    new Promise<void>((resolve) => {
      // Told during `connect` itself, so the listener must have been added by `on` before;
      // otherwise the link is lost.
      mockWallet.tellLink?.("wc:4711@2?symKey=1");
      mockWallet.approve = () => {
        // Set before `resolve`, so that whoever awaits `connect` finds the session.
        mockWallet.session = { namespaces: { hedera: { accounts: ["hedera:testnet:0.0.4711"] } } };
        resolve();
      };
    }),
  disconnect: async () => void (mockWallet.session = undefined),
};
jest.mock("@walletconnect/react-native-compat", () => ({}));
// Jest moves these calls above the imports and lets a factory use outer names that begin with
// `mock`. The object is read only when `init` runs, by which time it exists.
jest.mock("@walletconnect/universal-provider", () => ({ UniversalProvider: { init: async () => mockWallet } }));

test("the wallet app is opened for its approval, and forgotten when the user signs out", async () => {
  const { isAt, open } = await startApp({ isSignedIn: true });
  await isAt("Home");
  await open("Event", { id: 204 });
  await press("Tamrix 지갑 연동하기");
  for (const consent of ["개인정보 제3자 제공 동의", "개인정보 수집/이용 동의"])
    await press(new RegExp(consent), "checkbox");
  await press("동의하고 Tamrix 지갑 연동하기");
  await press("Tamrix");
  // The link travels as a parameter, so it has to be encoded: ":" becomes %3A, "@" %40, "?" %3F
  // and "=" %3D.
  expect(phone.calls).toContainEqual(["Linking.openURL", "tamrix://wc?uri=wc%3A4711%402%3FsymKey%3D1"]);

  await act(async () => mockWallet.approve?.());
  await until(() => screen.queryByText("Tamrix 이벤트 참여하기"));
  const { useUserStore } = require("@/stores") as typeof import("@/stores");
  await act(async () => void useUserStore.getState().clearUser());
  // The result of `clearUser` is dropped above, so the end of the session is waited for here.
  await until(() => !mockWallet.session);
});
