import bold from "spoqa-han-sans/Subset/SpoqaHanSansNeo/SpoqaHanSansNeo-Bold.woff2";
import medium from "spoqa-han-sans/Subset/SpoqaHanSansNeo/SpoqaHanSansNeo-Medium.woff2";
import regular from "spoqa-han-sans/Subset/SpoqaHanSansNeo/SpoqaHanSansNeo-Regular.woff2";

const faces = {
  "SpoqaHanSansNeo-Regular": regular,
  "SpoqaHanSansNeo-Medium": medium,
  "SpoqaHanSansNeo-Bold": bold,
};

/** Before the first text is drawn. */
export const loadFonts = async (): Promise<void> => {
  const loads = Object.entries(faces).map(async ([family, address]) => {
    document.fonts.add(await new FontFace(family, `url("${address}")`).load());
  });
  // Without them the texts show in a face of the system.
  await Promise.allSettled(loads);
};
