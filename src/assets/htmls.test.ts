import { htmls } from "./htmls";

test.each(Object.entries(htmls))("%s explains every licence it names, without a connection", async (_, read) => {
  const page = await read();
  const linked = [...page.matchAll(/href="#([^"]+)"/g)].map(([, licence]) => licence);
  const explained = [...page.matchAll(/<section><b id="([^"]+)">[^<]*<\/b>\s+\S/g)].map(([, licence]) => licence);
  expect(new Set(linked)).toEqual(new Set(explained));
  expect(linked.length).toBeGreaterThan(100);
  expect(page).not.toMatch(/<script|<link|<img|\ssrc=|url\(/);
  expect(page).toContain("released by Statistics Korea SGIS");
});
