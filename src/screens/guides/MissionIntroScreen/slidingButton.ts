type Scroll = { offset: number; lastOffset: number; isShown: boolean; viewHeight: number; contentHeight: number };

/** The button goes while the user scrolls down, and is back on the way up and near both ends of the page. */
export const followScroll = ({ offset, lastOffset, isShown, viewHeight, contentHeight }: Scroll) => {
  "worklet";
  if (viewHeight + offset >= contentHeight - 36 || offset < 30) return { isShown: true, lastOffset };
  return { isShown: offset === lastOffset ? isShown : offset < lastOffset, lastOffset: offset };
};
