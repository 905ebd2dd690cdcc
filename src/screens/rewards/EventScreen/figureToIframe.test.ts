/*
 * Checks that `figureToIframe` turns embedded films into player frames with the right address and
 * leaves ordinary links alone.
 */
import { figureToIframe } from "./figureToIframe";

const filmOf = (url: string) => `<figure class="media"><oembed url="${url}"></oembed></figure>`;
/**
 * Matches only frames followed directly by the closing `div` and `figure`, so a leftover
 * `</oembed>` would make a test fail.
 */
const playersIn = (html: string) => [...html.matchAll(/<iframe src="([^"]*)"[^>]*><\/iframe><\/div><\/figure>/g)];

test("films get their host's player, links to them stay", () => {
  const link = '<p><a href="https://films.test/watch?v=b">보기</a></p>';
  const film = filmOf("https://films.test/watch?v=a");
  const html = figureToIframe(film + link + film);
  expect(playersIn(html).map(([, player]) => player)).toEqual(Array(2).fill("https://films.test/embed/a"));
  expect(html).toContain(link);
  expect(html).not.toContain("oembed");
});

// `1m30s` becomes 60 + 30 = 90 seconds. The last address fits no known pattern and comes back
// unchanged, `&amp;` included.
test.each([
  ["https://films.test/watch?list=c&amp;v=a&amp;t=1m30s", "https://films.test/embed/a?start=90"],
  ["https://youtu.be/a?si=b&amp;t=45", "https://www.youtube.com/embed/a?start=45"],
  ["https://films.test/shorts/a", "https://films.test/embed/a"],
  ["https://elsewhere.test/film?id=a&amp;t=1", "https://elsewhere.test/film?id=a&amp;t=1"],
])("the film at %s plays at %s", (url, player) => {
  expect(playersIn(figureToIframe(filmOf(url)))[0][1]).toBe(player);
});
