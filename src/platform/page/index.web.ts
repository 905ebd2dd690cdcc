import "./doubleTaps.web";
import "./fieldInSight.web";
import "./hiddenLayouts.web";
import "./mouse.web";
import "./spaceKey.web";
import "./tabKey.web";
import "./page.css";

const WIDE_WINDOW = 600;
const PHONE_WIDTH = 430;

/** The screens are made for phones: in a wide window they are told of a phone's width, which `page.css` gives them. */
const keepPhoneWidth = (viewport: VisualViewport) => {
  const widthOfWindow = Object.getOwnPropertyDescriptor(VisualViewport.prototype, "width");
  Object.defineProperty(viewport, "width", {
    get: () => {
      const width = widthOfWindow?.get?.call(viewport) as number;
      return width < WIDE_WINDOW ? width : PHONE_WIDTH;
    },
  });
};

if (window.visualViewport) keepPhoneWidth(window.visualViewport);
