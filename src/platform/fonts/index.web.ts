import bold from "spoqa-han-sans/Subset/SpoqaHanSansNeo/SpoqaHanSansNeo-Bold.woff2";
import medium from "spoqa-han-sans/Subset/SpoqaHanSansNeo/SpoqaHanSansNeo-Medium.woff2";
import regular from "spoqa-han-sans/Subset/SpoqaHanSansNeo/SpoqaHanSansNeo-Regular.woff2";

const faces = {
  "SpoqaHanSansNeo-Regular": regular,
  "SpoqaHanSansNeo-Medium": medium,
  "SpoqaHanSansNeo-Bold": bold,
};

const loadFace = async ([family, address]: [string, string]) => {
  document.fonts.add(await new FontFace(family, `url("${address}")`).load());
};

/** Waits for the faces, since texts drawn in another one would jump; without them the app starts all the same. */
export const startWithFonts = (start: () => void): void => {
  // Korean reads better when its words stay whole at the end of a line.
  document.body.style.wordBreak = "keep-all";
  void Promise.allSettled(Object.entries(faces).map(loadFace)).then(start);
};
