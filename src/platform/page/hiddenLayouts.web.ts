const isDrawn = ({ target }: ResizeObserverEntry) => target.getClientRects().length > 0;

/**
 * What lies under another screen has no size in a browser. Told so, lists would forget how long their rows are, and
 * sheets how high they stand; phones tell nothing of the kind.
 */
window.ResizeObserver = class extends ResizeObserver {
  constructor(tell: ResizeObserverCallback) {
    super((entries, observer) => {
      const drawn = entries.filter(isDrawn);
      if (drawn.length > 0) tell(drawn, observer);
    });
  }
};
