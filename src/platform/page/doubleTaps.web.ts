/** Fingers that tap twice rarely hit the same point. */
const SLIP = 24;

let last = { x: 0, y: 0, control: null as Element | null };

const controlAt = ({ target }: MouseEvent) =>
  target instanceof Element ? (target.closest("button, a, input, [role]") ?? target) : null;

/**
 * Whoever taps twice means what the first tap hit. A browser changes screens at once, where a phone slides them in, so
 * the second tap would press whatever has just appeared under the finger.
 */
window.addEventListener(
  "click",
  (event) => {
    const control = controlAt(event);
    const isSamePoint = Math.hypot(event.clientX - last.x, event.clientY - last.y) < SLIP;
    if (event.detail > 1 && isSamePoint && control !== last.control) {
      event.preventDefault();
      event.stopImmediatePropagation();
    }
    last = { x: event.clientX, y: event.clientY, control };
  },
  { capture: true },
);
