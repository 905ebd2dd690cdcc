import { onlineManager } from "@tanstack/react-query";
import { type AxiosResponse, getAdapter, type InternalAxiosRequestConfig } from "axios";

import { client } from "@/api/client";

/**
 * What was being read when the connection went may wait for an answer that no longer comes, until its time is up. It is
 * asked for again as soon as the connection is back.
 */
export const readThroughTunnels = () => {
  const { adapter } = client.defaults;
  const send = (call: InternalAxiosRequestConfig) => getAdapter(adapter, call)(call);

  const read = async (call: InternalAxiosRequestConfig) => {
    let stopListening = () => {};
    try {
      return await new Promise<AxiosResponse>((resolve, reject) => {
        let last: AbortController | undefined;
        const ask = () => {
          // A browser would let the new one wait for it.
          last?.abort();
          const attempt = new AbortController();
          last = attempt;
          call.signal?.addEventListener?.("abort", () => attempt.abort());
          send({ ...call, signal: attempt.signal }).then(
            resolve,
            (failure: Error) => attempt === last && reject(failure),
          );
        };
        stopListening = onlineManager.subscribe((isOnline) => isOnline && ask());
        ask();
      });
    } finally {
      stopListening();
    }
  };

  client.defaults.adapter = (call) => (call.method === "get" ? read(call) : send(call));
};
