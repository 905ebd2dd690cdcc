/**
 * What screen readers are told to pass by, such as the pages beside the one on show, is nothing for the keyboard either:
 * a browser would scroll to it, and leave the screen askew.
 */
window.addEventListener(
  "keydown",
  ({ key }) => {
    if (key !== "Tab") return;
    const hidden = [...document.querySelectorAll<HTMLElement>('[aria-hidden="true"]')].filter(({ inert }) => !inert);
    for (const element of hidden) element.inert = true;
    // By then the browser has moved the focus.
    setTimeout(() => {
      for (const element of hidden) element.inert = false;
    });
  },
  { capture: true },
);
