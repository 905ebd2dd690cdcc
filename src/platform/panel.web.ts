/**
 * What the system or another app draws over this one on a phone: a dialog of the page itself, in front of everything.
 */
type PanelChoice<Value> = { label: string; note?: string; value: Value };

type Panel<Value> = {
  title?: string;
  message?: string;
  /** Rows to pick from, one under another. */
  choices?: PanelChoice<Value>[];
  /** Buttons at the bottom, side by side. */
  buttons?: PanelChoice<Value>[];
  /** Pressing beside the panel, or Escape, closes it without a choice. */
  dismissable?: boolean;
  accent?: { background: string; text: string };
};

const style = `
  .panel { border: 0; padding: 0; width: min(340px, calc(100vw - 40px)); max-height: calc(100vh - 64px);
    border-radius: 20px; overflow: auto; background: #fff; color: #1f2329; box-shadow: 0 18px 60px rgba(0, 0, 0, .28);
    font: 15px/1.45 "SpoqaHanSansNeo-Regular", system-ui, sans-serif; }
  .panel::backdrop { background: rgba(0, 0, 0, .45); }
  .panel h2 { margin: 0; padding: 20px 20px 4px; font-size: 17px; line-height: 1.4; }
  .panel h2.accent { padding: 16px 20px; }
  .panel p { margin: 0; padding: 4px 20px 0; color: #5e656e; white-space: pre-line; }
  .panel h2.accent + p { padding-top: 14px; }
  .panel ul { list-style: none; margin: 8px 0 0; padding: 0 8px; }
  .panel button { font: inherit; color: inherit; border: 0; background: none; cursor: pointer; border-radius: 12px; }
  .panel button:hover, .panel button:focus-visible { background: #f3f4f6; outline: none; }
  .panel li button { display: flex; align-items: center; gap: 12px; width: 100%; min-height: 56px; padding: 8px 12px;
    text-align: left; }
  .panel li i { flex: none; width: 36px; height: 36px; border-radius: 18px; background: #eef0f3; color: #5e656e;
    font-style: normal; line-height: 36px; text-align: center; }
  .panel li small { display: block; color: #868e96; font-size: 13px; }
  .panel footer { display: flex; justify-content: flex-end; gap: 4px; padding: 12px; }
  .panel footer button { min-height: 44px; padding: 0 16px; font-weight: 600; color: #6b46e5; }
`;

const element = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text = "", ...children: Node[]) => {
  const made = document.createElement(tag);
  made.append(...(text ? [text] : []), ...children);
  return made;
};

/** Gives the value that was chosen, nothing when the panel was closed without a choice. */
export const showPanel = <Value>({
  title,
  message,
  choices = [],
  buttons = [],
  dismissable = true,
  accent,
}: Panel<Value>) =>
  new Promise<Value | undefined>((resolve) => {
    const dialog = element("dialog", "", element("style", style));
    dialog.className = "panel";

    const close = (value?: Value) => {
      dialog.remove();
      resolve(value);
    };
    const buttonFor = ({ value }: PanelChoice<Value>, ...children: Node[]) => {
      const button = element("button", "", ...children);
      button.type = "button";
      button.onclick = () => close(value);
      return button;
    };

    if (title) {
      const heading = element("h2", title);
      dialog.setAttribute("aria-label", title);
      if (accent) {
        heading.className = "accent";
        Object.assign(heading.style, { background: accent.background, color: accent.text });
      }
      dialog.append(heading);
    }
    if (message) dialog.append(element("p", message));
    if (choices.length) {
      const rows = choices.map((choice) => {
        const initial = element("i", choice.label.slice(0, 1));
        initial.ariaHidden = "true";
        const texts = element("span", choice.label, ...(choice.note ? [element("small", choice.note)] : []));
        return element("li", "", buttonFor(choice, initial, texts));
      });
      dialog.append(element("ul", "", ...rows));
    }
    if (buttons.length) {
      const row = buttons.map((button) => buttonFor(button, document.createTextNode(button.label)));
      dialog.append(element("footer", "", ...row));
    }

    dialog.oncancel = (event) => {
      event.preventDefault();
      if (dismissable) close();
    };
    dialog.onclick = (event) => {
      if (dismissable && event.target === dialog) close();
    };
    // The keys belong to the panel while it is open: Escape is no back press of the app behind it.
    dialog.onkeydown = (event) => event.stopPropagation();

    document.body.append(dialog);
    dialog.showModal();
  });
