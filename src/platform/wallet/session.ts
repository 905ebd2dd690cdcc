import { config } from "@/platform/config";

const isProduct = config.ENV === "PRODUCTION";
const network = isProduct ? "mainnet" : "testnet";

/** How the app introduces itself to the wallet. */
export const providerMetadata = {
  name: "오르베스타",
  description: "오르베스타 - 탐릭스",
  url: config.WEB_SITE_URL,
  icons: [`${config.WEB_SITE_URL}/favicon.ico`],
  redirect: { native: config.WALLET_RETURN_URL },
};

/** What a wallet is asked for: real coins in product builds only. */
export const sessionParams = {
  namespaces: {
    hedera: {
      methods: ["hedera_signTransaction", "hedera_signAndExecuteTransaction"],
      chains: [`hedera:${network}`],
      events: ["accountsChanged", "chainChanged"],
      rpcMap: {
        [network]: isProduct ? "https://mainnet-public.mirrornode.hedera.com" : "https://testnet.mirrornode.hedera.com",
      },
    },
  },
};

/** Accounts come as "namespace:network:account". */
export const accountOf = (accounts: string[] = []): string | undefined => accounts[0]?.split(":")[2];
