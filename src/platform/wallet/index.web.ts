/*
 * Plays a wallet in a browser: `connect` hands out a link and leaves its promise open until
 * `openWallet` approves or refuses, as the test controls' `wallet` says. The account lives in
 * memory, so a reload forgets it.
 */
import { testControls } from "../testControls.web";
import type { Wallet } from "./types";

let account: string | undefined;
let answer: { approve: (account: string) => void; refuse: (reason: Error) => void } | undefined;

export const getAccount: Wallet["getAccount"] = async () => account;

export const connect: Wallet["connect"] = (tellLink) => {
  // Has no effect on a promise that is already settled.
  answer?.refuse(new Error("Another connection has begun"));
  const approval = new Promise<string>((approve, refuse) => {
    // Set at once, before `tellLink` runs, so the link may be opened from within that call.
    answer = { approve, refuse };
  });
  tellLink(`wc:${crypto.randomUUID()}@2?relay-protocol=irn`);
  return approval;
};

/** A browser has no wallet app; this one answers at once. */
export const openWallet: Wallet["openWallet"] = async () => {
  const { wallet } = testControls;
  if (wallet === "none") throw new Error("No app opens this link");
  if (wallet === "refusing") answer?.refuse(new Error("User rejected."));
  else {
    account = wallet;
    answer?.approve(wallet);
  }
};

export const disconnect: Wallet["disconnect"] = async () => {
  account = undefined;
};
