/** Those that the connection was missing for, until it is back. */
const lost = new Set<HTMLImageElement>();

window.addEventListener("online", () => {
  for (const picture of lost) {
    picture.style.visibility = "";
    picture.setAttribute("src", picture.src);
  }
  lost.clear();
});

/**
 * A browser asks for a picture once. Who drew one isn't told of a missing connection: a photo would be taken off the page
 * for good. Until it is there nothing shows, where the browser would put its sign for a broken picture.
 */
window.addEventListener(
  "error",
  (event) => {
    const { target } = event;
    if (!(target instanceof HTMLImageElement) || navigator.onLine) return;
    target.style.visibility = "hidden";
    lost.add(target);
    event.stopImmediatePropagation();
  },
  { capture: true },
);

/** Icons are loaded beside the page first. They are drawn whenever that has worked, also after a failure. */
window.Image = class extends Image {
  constructor(width?: number, height?: number) {
    super(width, height);
    this.addEventListener("error", () => lost.add(this));
  }
};
