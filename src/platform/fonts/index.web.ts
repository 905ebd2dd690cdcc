import bold from "spoqa-han-sans/Subset/SpoqaHanSansNeo/SpoqaHanSansNeo-Bold.woff2";
import medium from "spoqa-han-sans/Subset/SpoqaHanSansNeo/SpoqaHanSansNeo-Medium.woff2";
import regular from "spoqa-han-sans/Subset/SpoqaHanSansNeo/SpoqaHanSansNeo-Regular.woff2";

/** Phones have the faces in the installed app (see the plugins of `app.config.ts`). */
const faces = {
  "SpoqaHanSansNeo-Bold": bold,
  "SpoqaHanSansNeo-Medium": medium,
  "SpoqaHanSansNeo-Regular": regular,
};

const loadFace = ([family, address]: [string, string]) => {
  const face = new FontFace(family, `url("${address}")`);
  // Before it is loaded, so that a text in this face is drawn once it is there, and waits for no other.
  document.fonts.add(face);
  return face.load();
};

/** Done when all faces are there, or can't be had. */
export const loadFonts = () => Promise.allSettled(Object.entries(faces).map(loadFace));
