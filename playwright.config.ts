import { defineConfig } from "@playwright/test";

/** Every worker talks to a service of its own (see `e2e/fixtures.ts`), so the roads run side by side. */
export default defineConfig({
  testDir: "e2e",
  // Each run empties its folder first, and another may be under way on other ports.
  outputDir: `.cache/playwright/${process.env.E2E_PORT ?? "default"}`,
  fullyParallel: true,
  workers: "75%",
  timeout: 90_000,
  // A busy machine is slow, not wrong.
  expect: { timeout: 10_000 },
  retries: process.env.CI ? 2 : 0,
  reporter: [["list"]],
  use: {
    launchOptions: { executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium" },
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: "ko-KR",
    // What moves costs the machine more than all else; the roads that are about movement switch it on.
    contextOptions: { reducedMotion: "reduce" },
    timezoneId: "Asia/Seoul",
    geolocation: { latitude: 37.528042, longitude: 126.929325 },
    permissions: ["geolocation"],
    // Recording every road takes as long as the roads themselves.
    trace: process.env.CI ? "on-first-retry" : "retain-on-failure",
  },
});
