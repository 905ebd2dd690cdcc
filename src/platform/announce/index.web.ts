import type { Announce } from "./types";

/** Milliseconds that a text stays to be read. */
const STAY = 3000;

let region: HTMLElement | undefined;

/** In a tree of its own, so that each text stands in the page once. A region is heard only if it was there before its text. */
const openRegion = () => {
  const host = document.body.appendChild(document.createElement("div"));
  host.style.cssText = "position:fixed;width:1px;height:1px;overflow:hidden;clip-path:inset(50%);pointer-events:none";
  const opened = document.createElement("div");
  opened.setAttribute("aria-live", "polite");
  host.attachShadow({ mode: "closed" }).append(opened);
  return opened;
};

export const announce: Announce = (text) => {
  const live = (region ??= openRegion());
  setTimeout(() => {
    const line = live.appendChild(document.createElement("p"));
    line.textContent = text;
    setTimeout(() => line.remove(), STAY);
  }, 100);
};
