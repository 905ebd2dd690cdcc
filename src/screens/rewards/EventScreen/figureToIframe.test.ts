import { figureToIframe } from "./figureToIframe";

test("films get their host's player, links to them stay", () => {
  const link = '<p><a href="https://films.test/watch?v=b">보기</a></p>';
  const film = '<figure class="media"><oembed url="https://films.test/watch?v=a"></oembed></figure>';
  const html = figureToIframe(film + link + film);
  expect(html.match(/<iframe src="https:\/\/films\.test\/embed\/a"[^>]*><\/iframe><\/div><\/figure>/g)).toHaveLength(2);
  expect(html).toContain(link);
  expect(html).not.toContain("oembed");
});
