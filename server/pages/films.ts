/*
 * Serves a small HTML page that plays captioned drawings in a loop without any script. The name in
 * the path picks a list of shots, and each shot becomes a full-screen figure laid over the others.
 * One shared CSS animation, started at a different point for each figure, decides which drawing
 * can be seen.
 */
import { Hono } from "hono";
import { html, raw } from "hono/html";

import { notFound, type ServiceEnv } from "../http";
import { drawScene, type Scene } from "../seed/pictures";

type Shot = { scene: Scene; caption: string };

/**
 * How long each shot holds its turn. The whole loop lasts this times the number of shots, so three
 * shots take 12 seconds.
 */
const SHOT_SECONDS = 4;

/**
 * The keyframes below show a figure for about a third of the loop, which fits lists of three; a
 * list of another length needs other percentages. The first caption is also the page title, so a
 * list must not be empty.
 */
const shots: Record<string, Shot[]> = {
  all: [
    { scene: "scooter", caption: "길에 놓인 킥보드를 찾아요" },
    { scene: "river", caption: "동네 스팟을 돌아다녀요" },
    { scene: "gift", caption: "모은 포인트로 선물을 받아요" },
  ],
  zuva: [
    { scene: "scooter", caption: "모듈이 달린 킥보드를 찾아요" },
    { scene: "street", caption: "가까운 스테이션까지 걸어가요" },
    { scene: "station", caption: "스테이션에 주차하면 끝!" },
  ],
  "golden-kickboard": [
    { scene: "goldenScooter", caption: "금빛 킥보드를 찾아요" },
    { scene: "station", caption: "스테이션에 주워 심어요" },
    { scene: "gift", caption: "최대 3,000P를 받아요" },
  ],
  "check-in": [
    { scene: "park", caption: "스팟 100m 안으로 가요" },
    { scene: "playground", caption: "체크인 버튼을 눌러요" },
    { scene: "blossom", caption: "스탬프를 모아요" },
  ],
  points: [
    { scene: "station", caption: "미션으로 포인트를 모아요" },
    { scene: "coffee", caption: "모바일 쿠폰으로 바꿔요" },
    { scene: "gift", caption: "배지 굿즈로도 바꿀 수 있어요" },
  ],
};

/** Short films, drawn, in the place of those that a film host would frame. */
export const films = new Hono<ServiceEnv>().get("/:name", (call) => {
  const film = shots[call.req.param("name")];
  if (!film) throw notFound();
  // Negative delays start the figures partway through the loop. With three shots they are -12s,
  // -8s and -4s: the first begins at its visible start, the second comes round after 4 seconds,
  // the third after 8. With reduced motion the animation is off and only the first figure keeps
  // its opacity of 1. The drawing goes through `raw` because `html` would otherwise escape its
  // markup.
  return call.html(
    html`<!doctype html>
      <html lang="ko">
        <meta charset="utf-8" />
        <title>${film[0].caption}</title>
        <style>
          body {
            margin: 0;
            background: #222;
          }
          figure {
            position: fixed;
            inset: 0;
            margin: 0;
            opacity: 0;
            animation: shot ${film.length * SHOT_SECONDS}s infinite;
          }
          figure:first-child {
            opacity: 1;
          }
          svg {
            width: 100%;
            height: 100%;
          }
          figcaption {
            position: absolute;
            inset: auto 0 0;
            padding: 8px;
            font: 14px/1.4 sans-serif;
            text-align: center;
            color: #fff;
            background: #000a;
          }
          @keyframes shot {
            0%,
            30% {
              opacity: 1;
            }
            36%,
            94% {
              opacity: 0;
            }
            100% {
              opacity: 1;
            }
          }
          @media (prefers-reduced-motion) {
            figure {
              animation: none;
            }
          }
        </style>
        <body>
          ${film.map(
            ({ scene, caption }, index) =>
              html`<figure style="animation-delay: ${(index - film.length) * SHOT_SECONDS}s">
                ${raw(drawScene(scene, index).replace("<svg", `<svg preserveAspectRatio="xMidYMax slice"`))}
                <figcaption>${caption}</figcaption>
              </figure>`,
          )}
        </body>
      </html>`,
  );
});
