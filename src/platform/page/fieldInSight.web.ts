import { showWhole } from "./tabKey.web";

/** When a keyboard takes its room, phones keep the field that is being written in sight; a browser leaves it where it was. */
window.addEventListener("resize", () => {
  const field = document.activeElement;
  // Once the screen has been laid out anew.
  if (field?.matches("input, textarea")) setTimeout(() => showWhole(field), 100);
});
