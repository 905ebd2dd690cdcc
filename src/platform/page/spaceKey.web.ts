const CHOICES = '[role="checkbox"], [role="radio"], [role="switch"], [role="tab"]';

/** Choices are made with Space, too; the toolkit knows it for buttons only. */
window.addEventListener("keydown", (event) => {
  const { key, target } = event;
  if (key !== " " || !(target instanceof HTMLElement) || !target.matches(CHOICES)) return;
  event.preventDefault();
  target.click();
});
