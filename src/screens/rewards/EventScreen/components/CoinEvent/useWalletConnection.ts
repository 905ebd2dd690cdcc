import { useState } from "react";

import { useEvent } from "@/hooks";
import { connect, openWallet } from "@/platform/wallet";

import { useWalletAccount } from "./walletAccount";

/** The way to a wallet's approval: its link, whether one is being asked, and what went wrong. */
export const useWalletConnection = ({ onConnected }: { onConnected: () => void }) => {
  const [link, setLink] = useState<string>();
  const [state, setState] = useState<"waiting" | "asking" | "failed">("waiting");

  const begin = useEvent(async () => {
    setLink(undefined);
    setState("waiting");
    try {
      useWalletAccount.setState({ address: await connect(setLink) });
      onConnected();
    } catch {
      setState("failed");
    }
  });
  const ask = useEvent(async () => {
    if (!link) return;
    setState("asking");
    await openWallet(link).catch(() => setState("failed"));
  });
  return { link, state, begin, ask };
};
