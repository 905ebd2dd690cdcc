/*
 * Puts the licence notice together as one HTML string with its style inside. `noticePage` sorts
 * the components into table rows, gathers the licences they name, and adds the attributions and
 * then each licence's text from the licences folder. A licence's name ties the parts together: it
 * is the link in a row, the id of a section and, with hyphens, the name of a text file.
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";

import type { Component } from "./components";

/**
 * `pre-wrap` keeps the line breaks of the licence texts, which come without markup. The caption is
 * clipped rather than hidden, so that screen readers still find it.
 */
const style = `
body { margin: 0; font: 12px/1.5 Arial, sans-serif; color: #464C53; background: #FFFFFF; overflow-wrap: break-word; }
a { color: inherit; }
h2 { margin: 0; padding: 12px; overflow: hidden; font-size: 14px; color: #FFFFFF; background: #905DF6; }
h2 b { float: left; }
h2 sup { float: right; font-weight: normal; font-size: 10px; }
p { margin: 12px; }
.components { max-width: 800px; padding: 10px; box-sizing: border-box; }
table { width: 100%; border-collapse: collapse; }
caption { position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%); }
th, td { padding: 6px; border: 1px solid #DCDEE0; text-align: left; vertical-align: top; }
td:last-child { overflow-wrap: anywhere; }
th { background: #F3F4F5; }
@media (max-width: 600px) { th { width: auto; } th:last-child { width: 100%; } }
section { margin: 0 12px; padding: 24px 0; border-top: 1px solid #DCDEE0; white-space: pre-wrap; }
`;

/**
 * The ampersand goes first; otherwise the `&lt;` made from `<` would turn into `&amp;lt;`. Quotes
 * matter because `home` stands in an attribute.
 */
const escape = (text: string) =>
  text.replace(/&/g, "&amp;").replace(/</g, "&lt;").replace(/>/g, "&gt;").replace(/"/g, "&quot;");

const row = ({ name, version, home, licences, rights }: Component) => `<tr>
<td><a href="${escape(home)}">${escape(name).replace("/", "/<wbr>")}  ${escape(version)}</a></td>
<td>${licences.map((licence) => `<a href="#${licence}">${licence}</a>`).join("<br>")}</td>
<td>${rights.map(escape).join("<br>")}</td>
</tr>`;

/**
 * `heading` is taken as markup, so callers escape what they put in it; `text` is escaped here.
 */
const section = (heading: string, text: string) => `<section>${heading}\n\n${escape(text.trim())}</section>`;

/**
 * "Some License 2.0" is read from `Some-License-2.0.txt`, while the id keeps its spaces to match
 * the links. A licence without a file throws, so no page is made with a link that leads nowhere.
 */
const licenceSection = (licence: string) =>
  section(
    `<b id="${licence}">${licence}</b>`,
    readFileSync(join(__dirname, "licences", `${licence.replaceAll(" ", "-")}.txt`), "utf8"),
  );

type Notice = { id: string; components: Component[]; attributions: { title: string; text: string }[] };

/** The whole notice page; it shows without a connection. */
export const noticePage = ({ id, components, attributions }: Notice): string => {
  // Lower case, so that capitals don't sort ahead of all small letters.
  const key = ({ name, version }: Component) => `${name.toLowerCase()} ${version}`;
  const rows = [...components].sort((a, b) => (key(a) < key(b) ? -1 : 1));
  // A licence gets one section, however many components share it.
  const licences = [...new Set(rows.flatMap((component) => component.licences))].sort();
  const caption = "Open source software in this app";
  return `<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Type" content="text/html; charset=utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<title>Open Source Software Notice</title>
<style>${style}</style>
</head>
<body>
<div>
<h2><b>Open Source Software Notice</b><sup>${id}</sup></h2>
<p>This app contains the open source software listed in the table below.</p>
<p>The licence texts that follow the table give the terms under which it may be used.</p>
<div class="components">
<table aria-label="${caption}">
<caption>${caption}</caption>
<tr><th width="182">Open Source</th><th width="159">License</th><th width="443">Copyright</th></tr>
${rows.map(row).join("\n")}
</table>
</div>
${attributions.map(({ title, text }) => section(`<b>${escape(title)}</b>`, text)).join("\n")}
${licences.map(licenceSection).join("\n")}
</div>
</body>
</html>
`;
};
