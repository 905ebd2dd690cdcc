import { client } from "@/api/client";
import { providerAccounts } from "@/platform/signIn/accounts";

import { createService } from "./app";
import type { Received } from "./control";
import type { SeedName } from "./seed/seeder";

/**
 * The real service for a test of the request functions, with a client that keeps its token as the app does.
 * They talk inside the test's own process, without a time-out: a busy machine fails no test.
 * The test's file runs in the node environment.
 */
export const testService = () => {
  const service = createService({ isControlled: true });
  let token: string | undefined;

  Object.assign(client.defaults, {
    baseURL: "http://localhost/api",
    timeout: 0,
    adapter: "fetch",
    env: { fetch: async (...call: ConstructorParameters<typeof Request>) => service.fetch(new Request(...call)) },
  });
  client.interceptors.request.use((call) => {
    if (token) call.headers.set("authorization", token);
    return call;
  });
  client.interceptors.response.use((answer) => {
    const renewed: unknown = answer.headers.authorization;
    if (typeof renewed === "string") token = renewed;
    return answer;
  });

  const control = async <Answer = unknown>(step: string, body: object = {}): Promise<Answer> => {
    const answer = await service.request(`/control/${step}`, { method: "POST", body: JSON.stringify(body) });
    if (!answer.ok) throw new Error(`${step}: ${await answer.text()}`);
    return (await answer.json()) as Answer;
  };

  return {
    /** A fresh world, and nobody signed in. */
    reset: async (seed?: SeedName) => {
      token = undefined;
      await control("reset", { seed });
    },
    signIn: async (name: keyof typeof providerAccounts) => {
      token = undefined;
      await client.post("/customer/signin", { provider: "kakao", pId: providerAccounts[name].pId });
    },
    signOut: () => (token = undefined),
    /** Any step of the control door. */
    control,
    /** What has arrived since the last reset, oldest first. */
    received: async () => (await (await service.request("/control/received")).json()) as Received[],
  };
};
