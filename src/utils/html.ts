/**
 * Builds complete HTML documents as strings from a body fragment and one of two style sheets. Both
 * renderers go through the same page frame and share this font list, and differ in their styles
 * and in the wrapper that terms get. In the content style, pictures are 2rem wider than the text
 * and shifted left by 1rem, which cancels the body's margin on both sides; inside table cells that
 * is undone, so they stay within their cell.
 */
const FONTS = '돋음, Dotum, "Apple SD Gothic Neo", "Noto Sans KR", sans-serif';

/**
 * Both arguments are inserted as they are, so the body has to be markup already, not plain text.
 * The viewport line fixes the scale at 1 and turns zooming off.
 */
const page = (style: string, body: string) => `<!DOCTYPE html>
<html lang="ko">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no">
<style>${style}</style>
</head>
<body>${body}</body>
</html>`;

/** Events and notices. Their pictures fill the width of the screen whatever size the text gives them. */
const contentStyle = `
html, body, div, p, span, h1, h2, h3, h4, h5, h6, strong, em, a, ul, ol, li, blockquote,
table, thead, tbody, tr, th, td, figure, img { margin: 0; border: 0; text-align: start; }
body { margin: 1rem; font: 16px/1.2 ${FONTS}; color: #000000; word-break: keep-all; overflow-wrap: break-word; text-wrap: pretty; }
p, li { line-height: 1.6; }
a { color: #7542DB; text-underline-offset: 3px; }
figure { width: auto !important; }
figcaption { padding: 8px 0; font-size: 14px; line-height: 1.5; text-align: center; color: #5E656E; }
img { display: block; width: calc(100% + 2rem) !important; max-width: none; height: auto !important; margin-left: -1rem; }
h2, .text-huge { font-size: 2rem; }
h3, .text-big { font-size: 1.5rem; }
h4 { font-size: 1.3rem; }
.text-small { font-size: 0.7rem; }
.text-tiny { font-size: 0.5rem; }
ul, ol { margin-left: -1rem; }
figure.table { margin: 8px 0; overflow-x: auto; }
table { width: 100%; border-collapse: collapse; }
th, td { padding: 8px; border: 1px solid #DCDFE3; line-height: 1.5; }
th { background: #F7F8F9; }
:is(th, td) img { width: 100% !important; margin-left: 0; }
`;

/** A whole page around the text of an event or a notice. */
export const renderHtml = (body: string): string => page(contentStyle, body);

/**
 * The reset takes away the body's padding, so the space at the edges comes from .terms, the
 * wrapper that renderTermsHtml adds. List markers are off; dashedList draws its own dash. A list
 * nested in another loses its bottom margin, else the gaps would add up.
 */
const termsStyle = `
* { box-sizing: border-box; }
html, body, div, p, span, h1, h2, h3, h4, strong, a, dl, dt, dd, ul, ol, li,
table, thead, tbody, tr, th, td { margin: 0; padding: 0; border: 0; }
body { font: 16px/1.4 ${FONTS}; color: #000000; word-break: break-all; text-wrap: pretty; }
ul, ol { list-style: none; }
h1 { font-size: 1.4rem; }
h2 { font-size: 1.25rem; font-weight: bold; }
h3, h4 { font-size: 1rem; font-weight: bold; }
h1, h2, h3, h4, p { margin: 1rem 0; }
li, dd, p, strong { font-size: 1rem; color: #5E656E; }
dt { margin-top: 1rem; }
dl dt { font-weight: bold; }
dl, ul, ol { margin-bottom: 1rem; }
:is(dd, ul, ol) > :is(dl, ul, ol) { margin-bottom: 0; }
.dashedList > li::before, dl.dashedList > dd::before { content: " - "; }
table { border: 1px solid #000000; border-spacing: 0; }
th, td { border: 1px solid #000000; padding: 4px; }
.terms { padding: 1rem; }
`;

/** A whole page around the text of a terms document. */
export const renderTermsHtml = (body: string): string => page(termsStyle, `<div class="terms">${body}</div>`);
