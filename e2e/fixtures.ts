import { type ChildProcess, spawn } from "node:child_process";

import { test as base } from "@playwright/test";

/** Steers the service that the page talks to. */
export type Control = {
  /** The world as it stands at the start. */
  reset: (seed?: string) => Promise<void>;
  /** Any other step of the control door, such as `next-call`. */
  post: (step: string, body?: object) => Promise<unknown>;
  received: () => Promise<{ method: string; path: string; query: string; body: string }[]>;
};

const start = (port: number) =>
  new Promise<ChildProcess>((resolve, reject) => {
    const service = spawn("node_modules/.bin/tsx", ["server/index.ts"], {
      env: { ...process.env, PORT: String(port), NODE_ENV: "test" },
      stdio: ["ignore", "pipe", "inherit"],
    });
    service.stdout?.once("data", () => resolve(service));
    service.once("exit", (code) => reject(new Error(`The service ended with ${code}`)));
  });

/** Each worker has a service of its own; each test starts with a fresh world. */
export const test = base.extend<{ control: Control }, { address: string }>({
  address: [
    // eslint-disable-next-line no-empty-pattern
    async ({}, use, { parallelIndex }) => {
      const port = Number(process.env.E2E_PORT ?? 4400) + parallelIndex;
      const service = await start(port);
      await use(`http://localhost:${port}`);
      service.kill();
    },
    { scope: "worker" },
  ],
  baseURL: ({ address }, use) => use(address),
  control: [
    async ({ address }, use) => {
      const post = async (step: string, body: object = {}) => {
        const answer = await fetch(`${address}/control/${step}`, {
          method: "POST",
          headers: { "content-type": "application/json" },
          body: JSON.stringify(body),
        });
        if (!answer.ok) throw new Error(`${step}: ${answer.status} ${await answer.text()}`);
        return answer.json();
      };
      const control: Control = {
        post,
        reset: async (seed) => void (await post("reset", { seed })),
        received: async () => (await fetch(`${address}/control/received`)).json() as ReturnType<Control["received"]>,
      };
      await control.reset();
      await use(control);
    },
    { auto: true },
  ],
});

export { expect } from "@playwright/test";
