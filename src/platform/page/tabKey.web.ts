const FOCUSABLE = 'a[href], button, input, textarea, [tabindex]:not([tabindex="-1"])';

/** Between the focus and the edges of a list: not under a header, nor behind what floats at the screen's lower edge. */
const ROOM = { above: 72, below: 200, beside: 20 };

const ancestorsOf = (element: Element): Element[] => {
  const { parentElement } = element;
  return parentElement ? [parentElement, ...ancestorsOf(parentElement)] : [];
};
const isList = (overflow: string) => overflow === "auto" || overflow === "scroll";
const scrolls = (element: Element) => {
  const { overflowX, overflowY } = getComputedStyle(element);
  const { scrollHeight, clientHeight, scrollWidth, clientWidth } = element;
  return (isList(overflowY) && scrollHeight > clientHeight) || (isList(overflowX) && scrollWidth > clientWidth);
};

/** The whole of what scrolls with the element, or else the element. */
const pageOf = (element: HTMLElement) => (ancestorsOf(element) as HTMLElement[]).findLast(scrolls) ?? element;

/** It lies outside of the window or under something else, such as a sheet. */
const isCovered = (page: HTMLElement) => {
  const { left, top, width, height } = page.getBoundingClientRect();
  const isOver = ([x, y]: number[]) => {
    const front = document.elementFromPoint(left + width * x, top + height * y);
    return !front || (!page.contains(front) && !front.contains(page));
  };
  return [0.1, 0.5, 0.9].flatMap((x) => [0.1, 0.5, 0.9].map((y) => [x, y])).every(isOver);
};

/** Browsers leave half of an element outside of its list, and scroll what nobody could scroll back. */
export const showWhole = (element: Element) => {
  for (const around of ancestorsOf(element)) {
    const { overflowX, overflowY } = getComputedStyle(around);
    const frame = around.getBoundingClientRect();
    const box = element.getBoundingClientRect();
    if (isList(overflowY)) {
      const above = box.top - ROOM.above - frame.top;
      const below = box.bottom + ROOM.below - frame.bottom;
      around.scrollTop += Math.min(above, Math.max(below, 0));
    } else around.scrollTop = 0;
    if (isList(overflowX)) {
      const left = box.left - ROOM.beside - frame.left;
      const right = box.right + ROOM.beside - frame.right;
      around.scrollLeft += Math.min(left, Math.max(right, 0));
    }
  }
};

/**
 * The Tab key passes by what nobody sees: what screen readers are told to pass by, such as the pages beside the one on
 * show, and what is covered.
 */
window.addEventListener(
  "keydown",
  ({ key }) => {
    if (key !== "Tab") return;
    const hidden = document.querySelectorAll<HTMLElement>('[aria-hidden="true"]');
    const pages = new Set([...document.querySelectorAll<HTMLElement>(FOCUSABLE)].map(pageOf));
    const passedBy = [...hidden, ...[...pages].filter(isCovered)].filter(({ inert }) => !inert);
    for (const element of passedBy) element.inert = true;
    // By then the browser has moved the focus.
    setTimeout(() => {
      for (const element of passedBy) element.inert = false;
      const { activeElement } = document;
      if (activeElement && activeElement !== document.body) showWhole(activeElement);
    });
  },
  { capture: true },
);
