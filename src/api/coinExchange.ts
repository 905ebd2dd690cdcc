import type { HederaEventStatus } from "@/constants";

import type { Deed } from "./client";
import { requestBody } from "./request";

// The event in which points become coins of the Hedera network, one step after another.

/** What is done on the blockchain takes longer than other calls. */
const CHAIN_TIMEOUT = 30_000;

type Success = { row: { isSuccess: boolean } };

export const requestFetchHederaEventStatus = (): Promise<{ row: { status: HederaEventStatus } }> =>
  requestBody({ method: "get", url: "/customers/hedera/event-status" });

/** Whether this person has ever linked a wallet, also from an account that is gone. */
export const requestFetchHederaLinkStatus = (): Promise<{ row: { isLinked: boolean } }> =>
  requestBody({ method: "get", url: "/customers/hedera/link-status" });

/** What one coin cost yesterday, in points. */
export const requestFetchHederaPrice = (): Promise<{ row: { prevClosingPrice: number } }> =>
  requestBody({ method: "get", url: "/customers/hedera" });

export const requestFetchHederaAvailablePoint = (): Promise<{ row: { availablePoint: number } }> =>
  requestBody({ method: "get", url: "/customers/hedera/available-point" });

export const requestFetchHederaWalletAddress = (): Promise<{ row: { walletAddr: string } }> =>
  requestBody({ method: "get", url: "/customers/hedera/wallet-addr" });

export const requestLinkHederaWallet = (wallet: { walletAddr: string }): Promise<object> =>
  requestBody({ method: "post", url: "/customers/hedera/link", requestBody: wallet });

export const requestParticipateHederaEvent1 = (): Promise<Success> =>
  requestBody({ method: "post", url: "/customers/hedera/events/1", timeout: CHAIN_TIMEOUT });

export const requestParticipateHederaEvent2 = (exchange: { prevClosingPrice: number }, deed?: Deed): Promise<Success> =>
  requestBody({
    method: "post",
    url: "/customers/hedera/events/2",
    requestBody: exchange,
    timeout: CHAIN_TIMEOUT,
    deed,
  });

export const requestParticipateHederaBonusEvent = (
  exchange: { point: number; prevClosingPrice: number },
  deed?: Deed,
): Promise<Success> =>
  requestBody({
    method: "post",
    url: "/customers/hedera/events/bonus",
    requestBody: exchange,
    timeout: CHAIN_TIMEOUT,
    deed,
  });
