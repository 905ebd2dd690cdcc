/*
 * Builds the HTML page of guide films once, when the module loads, pairing the texts below with
 * addresses from the config by position.
 */
import { config } from "@/platform/config";

/**
 * The order must match that of the addresses. Titles also land inside a double-quoted attribute as
 * they are, so they can't contain double quotes.
 */
const videos = [
  { title: "오르베스타 통합 이용 방법", description: "오르베스타와 함께 만드는 새로운 마이크로 모빌리티 세상" },
  { title: "zuva 이용 방법", description: "오르베스타와 함께 킥보드 zuva 하기" },
  { title: "스팟 체크인하기 이용 방법", description: "오르베스타와 함께 전국 어디서나 스팟 체크인하기" },
  { title: "포인트 및 리워드 이용 방법", description: "오르베스타 포인트 및 리워드 받기" },
];

/**
 * Splits at any run of whitespace, so line breaks work as well as spaces.
 */
const addresses = config.GUIDE_VIDEO_URLS.split(/\s+/);

/**
 * The sections follow videos, so surplus addresses are ignored. The top padding of 56.25% keeps
 * frames at 16:9: 680 wide gives 382.5 high.
 */
export const videoPage = `<!doctype html>
<html lang="ko">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<style>
@import url("${config.GUIDE_FONT_URL}");
*:where(:not(html, iframe, canvas, img, svg, video, audio):not(svg *)) { all: unset; display: revert; }
* { box-sizing: border-box; }
ol, ul { list-style: none; }
main { display: flex; flex-direction: column; gap: 30px; width: 100%; max-width: 720px; padding: 20px; }
.frame { position: relative; display: block; padding-top: 56.25%; border-radius: 8px; overflow: hidden; }
iframe { position: absolute; inset: 0; width: 100%; height: 100%; border: 0; outline: 0; }
h2, p { display: block; color: #16191D; font-family: "Spoqa Han Sans", "Spoqa Han Sans JP", sans-serif; }
h2 { margin-top: 14px; font-size: 20px; font-weight: 700; line-height: 28px; }
p { margin-top: 2px; font-size: 14px; line-height: 20px; }
</style>
</head>
<body>
<main>
${videos
  .map(
    ({ title, description }, index) =>
      `<section><div class="frame"><iframe src="${addresses[index] ?? ""}" title="${title}" allowfullscreen></iframe></div><h2>${title}</h2><p>${description}</p></section>`,
  )
  .join("\n")}
</main>
</body>
</html>`;
