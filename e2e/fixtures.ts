import { type ChildProcess, spawn } from "node:child_process";

import { type Page, test as base } from "@playwright/test";

import { providerAccounts } from "@/platform/signIn/accounts";
import type { TestControls } from "@/platform/testControls.web";

import { moveDate, untilNoon } from "../server/testClock";

/** The tests, their services and their pages share one clock. */
const ahead = untilNoon();
moveDate(ahead);

/** Steers the service that the page talks to. */
export type Control = {
  /** The world as it stands at the start. */
  reset: (seed?: string) => Promise<void>;
  /** Any other step of the control door, such as `next-call`. */
  post: (step: string, body?: object) => Promise<unknown>;
  received: () => Promise<{ method: string; path: string; query: string; body: string }[]>;
};

/** The service forgets the session that the page holds, as after a long time. */
export const endSession = (page: Page) =>
  page.evaluate(async () => {
    const { state } = JSON.parse(localStorage.getItem("user-store") ?? "{}") as { state: { authorization: string } };
    await fetch("/api/customer/signout", { method: "DELETE", headers: { authorization: state.authorization } });
  });

type Start = {
  /** Signed in already; without a name nobody is. */
  as?: keyof typeof providerAccounts;
  /** What the phone is like, and what started the app. */
  phone?: Partial<TestControls>;
  /** Lets the Home tab show its news and the badges that were earned; without it the user has seen them all. */
  withPopups?: boolean;
  /** Another person's phone, in place of the test's own page. */
  on?: Page;
};

/** Opens the app past its first-run screens, and waits for the tabs. */
export type OpenApp = (start?: Start) => Promise<void>;

/** Takes the phone to another place while the app runs, and waits until the page knows. */
type WalkTo = (place: { latitude: number; longitude: number }) => Promise<void>;

const seeBadges = async (address: string, authorization: string) => {
  const badges = `${address}/api/customers/me/badges`;
  const headers = { authorization };
  const answer = await fetch(`${badges}/should-check-badges`, { headers });
  const { rows } = (await answer.json()) as { rows: { key: string }[] };
  await Promise.all(rows.map(({ key }) => fetch(`${badges}/${key}/check`, { method: "PUT", headers })));
};

const start = (port: number) =>
  new Promise<ChildProcess>((resolve, reject) => {
    const service = spawn(process.execPath, ["--import", "tsx", "server/index.ts"], {
      env: { ...process.env, PORT: String(port), NODE_ENV: "test", CLOCK_AHEAD: String(ahead) },
      stdio: ["ignore", "pipe", "inherit"],
    });
    service.stdout?.once("data", () => resolve(service));
    service.once("exit", (code) => reject(new Error(`The service ended with ${code}`)));
  });

/** Each worker has a service of its own; each test starts with a fresh world. */
export const test = base.extend<{ control: Control; openApp: OpenApp; walkTo: WalkTo }, { address: string }>({
  address: [
    // eslint-disable-next-line no-empty-pattern
    async ({}, provide, { parallelIndex }) => {
      const port = Number(process.env.E2E_PORT ?? 4400) + parallelIndex;
      const service = await start(port);
      await provide(`http://localhost:${port}`);
      service.kill();
    },
    { scope: "worker" },
  ],
  baseURL: ({ address }, provide) => provide(address),
  context: async ({ context }, provide) => {
    await context.addInitScript(moveDate, ahead);
    await provide(context);
  },
  control: [
    async ({ address }, provide) => {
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
      await provide(control);
    },
    { auto: true },
  ],
  openApp: ({ page, address }, provide) =>
    provide(async ({ as, phone = {}, withPopups = false, on = page } = {}) => {
      const stored: Record<string, object> = {
        "initialization-store": { tutorialInitialized: true, permissionInitialized: true },
      };
      if (as) {
        const answer = await fetch(`${address}/api/customer/signin`, {
          method: "POST",
          headers: { "content-type": "application/json" },
          body: JSON.stringify({ provider: "kakao", pId: providerAccounts[as].pId }),
        });
        const { row: user } = (await answer.json()) as { row: object };
        const authorization = answer.headers.get("authorization") ?? "";
        stored["user-store"] = { hasHydrated: true, authorization, user };
        if (!withPopups) await seeBadges(address, authorization);
      }
      if (on !== page) await on.addInitScript(moveDate, ahead);
      await on.addInitScript(
        ([stores, controls, hasSeenNews]) => {
          for (const [name, state] of Object.entries(stores)) {
            if (!localStorage.getItem(name)) localStorage.setItem(name, JSON.stringify({ state, version: 0 }));
          }
          // By the page's clock, which a test may have moved.
          if (hasSeenNews) localStorage.setItem("latest-event-saw", new Date().toUTCString());
          window.orvesta = controls;
        },
        [stored, phone, !withPopups] as const,
      );
      await on.goto("/");
      await on.getByRole("tablist", { includeHidden: true }).waitFor({ state: "attached" });
      // Behind it the tabs are made ready.
      await on.getByText("포인트가 쌓인다!").first().waitFor({ state: "hidden" });
    }),
  walkTo: ({ page, context }, provide) =>
    provide(async (place) => {
      await context.setGeolocation(place);
      // A watch keeps the page's last reading current, but may itself hear nothing until the phone moves again.
      await page.evaluate(async ({ latitude, longitude }) => {
        const { geolocation } = navigator;
        const watch = geolocation.watchPosition(() => {});
        const lastReading = () =>
          new Promise<GeolocationPosition | undefined>((resolve) =>
            geolocation.getCurrentPosition(resolve, () => resolve(undefined), { maximumAge: Infinity, timeout: 100 }),
          );
        for (;;) {
          const coords = (await lastReading())?.coords;
          if (coords?.latitude === latitude && coords.longitude === longitude) break;
          await new Promise((resolve) => setTimeout(resolve, 20));
        }
        geolocation.clearWatch(watch);
      }, place);
    }),
});

/** A text that stands on the page itself: what somebody types into a field is found by its text, too. */
export const shown = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).and(page.locator(":not(textarea)")).filter({ visible: true });

export { expect } from "@playwright/test";
