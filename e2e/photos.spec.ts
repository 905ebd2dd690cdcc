/*
 * Covers photos on their way into a post: sending them over a slow line, giving up, repeating
 * after a failure, and a restart while the picker is open. The photos are drawn as noise in the
 * browser so that they stay large, and the line is slowed only once they have been picked. What
 * was sent is counted from the calls that the service received, as differences from an earlier
 * count where one attempt has gone before.
 */
import type { Page } from "@playwright/test";

import { expect as expectSoon, test } from "./fixtures";

const expect = expectSoon.configure({ timeout: 60_000 });
test.describe.configure({ timeout: 240_000 });

const press = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last().click();

/** Bytes a second: 3 Mbit/s. */
const ORDINARY_LINE = 375_000;

/**
 * Works through the DevTools protocol, which Chromium alone offers. Three photos of some 1.2 MB
 * make 3.6 MB, which takes about 10 seconds at this rate: time enough to see the progress and to
 * stop it.
 */
const slowDown = async (page: Page) => {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send("Network.enable");
  await devTools.send("Network.emulateNetworkConditions", {
    offline: false,
    latency: 40,
    downloadThroughput: ORDINARY_LINE,
    uploadThroughput: ORDINARY_LINE,
  });
};

/** A photo without a calm spot, which no format makes small: some 1.2 MB as the app sends it. */
const drawPhoto = async (page: Page) => {
  // Only plain data can leave the browser, so the picture comes out as base64 text and becomes a
  // buffer here.
  const content = await page.evaluate(async () => {
    const canvas = Object.assign(document.createElement("canvas"), { width: 700, height: 600 });
    const context = canvas.getContext("2d")!;
    const picture = context.createImageData(canvas.width, canvas.height);
    // Four bytes make a pixel. Those at index 3, 7, 11 and so on are its opacity and stay at 255;
    // the rest are random.
    picture.data.forEach((_, index) => (picture.data[index] = index % 4 === 3 ? 255 : Math.random() * 256));
    context.putImageData(picture, 0, 0);
    return canvas.toDataURL("image/jpeg", 1).split(",")[1];
  });
  return { name: "photo.jpg", mimeType: "image/jpeg", buffer: Buffer.from(content, "base64") };
};

const QUESTION = "사진 속 벤치는 어디에 있나요?";

test("photos take the time that an ordinary line needs, can be given up, and are sent anew only where they must", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "rich" });
  await page.getByRole("tab", { name: "커뮤니티" }).click();
  await press(page, "글쓰기");
  await press(page, /^주제 주제를/);
  await page.getByRole("radio", { name: "궁금해요" }).last().click();
  await page.getByRole("textbox", { name: "글쓰기" }).fill(QUESTION);
  await press(page, "사진 추가 0/3");
  const photos = await Promise.all([1, 2, 3].map(() => drawPhoto(page)));
  // The wait starts before the press and is awaited after it, or the event could pass unseen.
  const chooser = page.waitForEvent("filechooser");
  await press(page, "사진 보관함");
  await (await chooser).setFiles(photos);
  await slowDown(page);
  const sent = async (path: string) =>
    (await control.received()).filter((call) => call.method === "POST" && call.path.includes(path)).length;

  await press(page, "등록");
  // The pattern takes 1 to 99 percent, so neither the start nor the end of the upload passes for
  // progress.
  await expect(page.getByText(/사진을 올리고 있어요 [1-9]\d?%/)).toBeVisible();
  await press(page, "그만 올리기");
  await expect(page.getByText(/사진을 올리고 있어요/)).toHaveCount(0);
  await expect(page.getByRole("textbox", { name: "글쓰기" })).toHaveValue(QUESTION);
  // Giving up is the user's own wish and must not be shown as an error.
  await expect(page.getByRole("alert")).toHaveCount(0);

  // The attempt that was given up may have sent some photos already; they are left out of the
  // count.
  const given = await sent("/media/");
  await control.post("next-call", { method: "POST", path: "/media/small-images", carryOut: true, status: 502 });
  await press(page, "등록");
  await press(page, "확인");
  await press(page, "등록");
  await expect(page.getByText("첫번째 댓글을 남겨 보세요")).toBeVisible();
  // Three photos and one sent anew for the answer of 502 make 4. Sending all of them again would
  // make 6.
  expect((await sent("/media/")) - given).toBe(4);
  // Counted from the start of the test: neither the given-up attempt nor the failed one may have
  // sent the post itself.
  expect(await sent("/customers/posts")).toBe(1);
});

test("a text is still there when the app has ended while its photos were picked", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  await page.evaluate(() => window.orvesta!.openScreen!("SharedSpot", { id: 30001 }));
  await press(page, "글쓰기");
  const text = page.getByRole("textbox", { name: "글쓰기" });
  await text.fill(QUESTION);
  await press(page, "사진 추가 0/3");
  const chooser = page.waitForEvent("filechooser");
  await press(page, "사진 보관함");
  // The picker has to be open before the reload, which stands for the app's end.
  await chooser;
  await page.reload();

  await expect(page.getByText("쓰던 글이 남아 있어요")).toBeVisible();
  await press(page, "확인");
  await press(page, "글쓰기");
  await expect(text).toHaveValue(QUESTION);
});
