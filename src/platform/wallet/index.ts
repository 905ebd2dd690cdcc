/*
 * Links the app to a wallet over WalletConnect. One provider is loaded at first need and shared;
 * `getAccount` and `connect` wait for it, while `disconnect` uses only one that has already been
 * asked for and then clears the stored sessions.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { Linking } from "react-native";

import { config } from "../config";
import { accountOf, providerMetadata, sessionParams } from "./session";
import type { Wallet } from "./types";

/** The names under which the library keeps its sessions. */
const STORED = "wc@2:";

/** The library is large, and starts talking to its service as soon as it is there. */
const loadProvider = async () => {
  // Comes first, because the provider's library relies on what this adds.
  await import("@walletconnect/react-native-compat");
  const { UniversalProvider } = await import("@walletconnect/universal-provider");
  return UniversalProvider.init({ projectId: config.ENV_PROJECT_ID, metadata: providerMetadata, logger: "error" });
};

type Provider = Awaited<ReturnType<typeof loadProvider>>;
let provider: Promise<Provider> | undefined;

const getProvider = (): Promise<Provider> => {
  // The promise is kept, not its result, so overlapping calls share one load. A failed load is
  // forgotten, and the next call tries again.
  provider ??= loadProvider().catch((failure: unknown) => {
    provider = undefined;
    throw failure;
  });
  return provider;
};

const readAccount = async (wallet: Provider): Promise<string | undefined> => {
  const namespaces = wallet.session?.namespaces;
  // Without an `eip155` namespace the account is cut from the session: "hedera:testnet:0.0.5"
  // gives "0.0.5". With one, the wallet is asked.
  if (!namespaces?.eip155) return accountOf(namespaces?.hedera?.accounts);
  const [account] = await wallet.request<string[]>({ method: "eth_accounts" });
  return account;
};

export const getAccount: Wallet["getAccount"] = async () => readAccount(await getProvider());

export const connect: Wallet["connect"] = async (tellLink) => {
  const wallet = await getProvider();
  wallet.abortPairingAttempt();
  // The same `tellLink` may still listen from an earlier call, and would then get each link twice.
  wallet.removeListener("display_uri", tellLink);
  wallet.on("display_uri", tellLink);
  try {
    await wallet.connect(sessionParams);
  } finally {
    wallet.removeListener("display_uri", tellLink);
  }
  const account = await readAccount(wallet);
  if (!account) throw new Error("The wallet has no account on this network");
  return account;
};

export const openWallet: Wallet["openWallet"] = async (link) => {
  // The link has a query of its own, which unencoded would mix with this address's.
  await Linking.openURL(`${config.WALLET_APP_URL}wc?uri=${encodeURIComponent(link)}`);
};

export const disconnect: Wallet["disconnect"] = async () => {
  // Waits for a load under way but starts none; a failed one counts as no provider.
  const wallet = await provider?.catch(() => undefined);
  if (wallet?.session) await wallet.disconnect().catch(() => {});
  // A session of an earlier start is known to the storage alone.
  const names = (await AsyncStorage.getAllKeys()).filter((name) => name.startsWith(STORED));
  if (!names.length) return;
  // The old provider may still hold the removed sessions in memory, so the next call loads
  // another.
  provider = undefined;
  await AsyncStorage.multiRemove(names);
};
