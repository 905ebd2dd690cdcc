/**
 * The screens are made for fingers. A mouse that is held and moved does what a finger would: it turns what scrolls
 * sideways, and presses nothing when it is let go.
 */

/** How far a press may slip. */
const SLIP = 8;
/** How far a page has to be pulled to turn. */
const PULL = 30;
const TURN_TIME = 400;

type List = { element: HTMLElement; startLeft: number; hasPages: boolean };
type Drag = { x: number; y: number; hasMoved: boolean; list?: List };
let drag: Drag | undefined;
let isClickLeft = false;

const sidewaysListAt = (target: EventTarget | null): List | undefined => {
  for (let element = target as Element | null; element; element = element.parentElement) {
    if (!(element instanceof HTMLElement) || element.scrollWidth <= element.clientWidth) continue;
    const { overflowX, scrollSnapType } = getComputedStyle(element);
    if (!/auto|scroll/.test(overflowX)) continue;
    // Between two quick drags it is still switched off.
    const hasPages = scrollSnapType !== "none" || element.style.scrollSnapType === "none";
    return { element, startLeft: element.scrollLeft, hasPages };
  }
  return undefined;
};

const capture = { capture: true };

window.addEventListener(
  "pointerdown",
  ({ pointerType, button, clientX: x, clientY: y }) => {
    drag = pointerType === "mouse" && button === 0 ? { x, y, hasMoved: false } : undefined;
  },
  capture,
);

window.addEventListener(
  "pointermove",
  ({ clientX, clientY, target }) => {
    if (!drag) return;
    const [right, down] = [clientX - drag.x, clientY - drag.y];
    if (!drag.hasMoved) {
      if (Math.hypot(right, down) < SLIP) return;
      drag.hasMoved = true;
      drag.list = Math.abs(right) > Math.abs(down) ? sidewaysListAt(target) : undefined;
      // Else each step would snap back to the page.
      if (drag.list?.hasPages) drag.list.element.style.scrollSnapType = "none";
    }
    if (drag.list) drag.list.element.scrollLeft = drag.list.startLeft - right;
  },
  capture,
);

/** Turns to the next page, or back to where it was; lists without pages stay where they were left. */
const letGo = ({ element, startLeft, hasPages }: List) => {
  if (!hasPages) return;
  const pulled = element.scrollLeft - startLeft;
  const turn = Math.abs(pulled) > PULL ? Math.sign(pulled) : 0;
  const width = element.clientWidth;
  // Not `scrollTo`, which lists have in a form of their own.
  const left = (Math.round(startLeft / width) + turn) * width;
  element.scroll({ left, behavior: "smooth" });
  setTimeout(() => {
    if (drag?.list?.element === element) return;
    element.style.scrollSnapType = "";
    // Snapping may choose another page when it comes back on.
    element.scroll({ left, behavior: "instant" });
  }, TURN_TIME);
};

const end = () => {
  if (drag?.hasMoved) {
    isClickLeft = true;
    // The browser's click follows at once, if it comes at all.
    setTimeout(() => (isClickLeft = false));
    if (drag.list) letGo(drag.list);
  }
  drag = undefined;
};
window.addEventListener("pointerup", end, capture);
window.addEventListener("pointercancel", end, capture);

window.addEventListener(
  "click",
  (event) => {
    if (!isClickLeft) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  },
  capture,
);

// The browser would carry a picture or link away.
window.addEventListener("dragstart", (event) => event.preventDefault(), capture);
