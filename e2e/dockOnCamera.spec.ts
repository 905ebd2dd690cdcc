/*
 * Writes a one-frame video of a QR code and hands it to Chromium as its camera, then checks that
 * the scanner reads it and the warnings page follows. The film is written while the module loads,
 * since its path goes into the launch options and the file has to be there when the browser opens
 * it.
 */
import { mkdirSync, writeFileSync } from "node:fs";
import { resolve } from "node:path";

import makeCode from "qrcode-generator";

import { expect, test } from "./fixtures";

const WIDTH = 480;
const HEIGHT = 640;
/** Where the scanner's window shows the film. */
const MIDDLE = { x: 240, y: 234 };
const MODULE_SIZE = 4;

/** A film of one picture: a street sign grey, and on it the code that a kickboard wears. */
const filmOf = (text: string) => {
  const code = makeCode(0, "M");
  code.addData(text);
  code.make();
  const count = code.getModuleCount();
  const light = Buffer.alloc(WIDTH * HEIGHT, 235);
  // A code 29 modules wide spans 116 pixels, so it starts at x 182 and y 176.
  const left = MIDDLE.x - (count * MODULE_SIZE) / 2;
  const top = MIDDLE.y - (count * MODULE_SIZE) / 2;
  for (let y = 0; y < count * MODULE_SIZE; y++) {
    for (let x = 0; x < count * MODULE_SIZE; x++) {
      const isDark = code.isDark(Math.floor(y / MODULE_SIZE), Math.floor(x / MODULE_SIZE));
      if (isDark) light[Math.floor(top + y) * WIDTH + Math.floor(left + x)] = 16;
    }
  }
  // 4:2:0 has two colour planes, each a quarter of the picture: 2 × 76,800 = 153,600 bytes, all at
  // the neutral 128.
  const colour = Buffer.alloc((WIDTH * HEIGHT) / 2, 128);
  const head = `YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\nFRAME\n`;
  return Buffer.concat([Buffer.from(head), light, colour]);
};

const film = resolve(".cache/kickboard.y4m");
mkdirSync(resolve(".cache"), { recursive: true });
writeFileSync(film, filmOf("https://alpc.example/q/AP4001"));

test.use({
  permissions: ["geolocation", "camera"],
  launchOptions: {
    executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium",
    args: [
      "--use-fake-device-for-media-stream",
      "--use-fake-ui-for-media-stream",
      `--use-file-for-fake-video-capture=${film}`,
    ],
  },
});

test("the camera reads the code on a kickboard", async ({ page, openApp }) => {
  await openApp({ as: "poor" });
  await page.evaluate(() => window.orvesta?.openScreen?.("QrCamera"));
  await expect(page.getByRole("heading", { name: /꼭 확인해 주세요/ })).toBeVisible({ timeout: 15_000 });
});
