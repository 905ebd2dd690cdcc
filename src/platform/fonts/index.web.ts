import { loadAsync } from "expo-font";
import bold from "spoqa-han-sans/Subset/SpoqaHanSansNeo/SpoqaHanSansNeo-Bold.woff2";
import medium from "spoqa-han-sans/Subset/SpoqaHanSansNeo/SpoqaHanSansNeo-Medium.woff2";
import regular from "spoqa-han-sans/Subset/SpoqaHanSansNeo/SpoqaHanSansNeo-Regular.woff2";

/** Before the first text is drawn. */
export const loadFonts = (): Promise<void> =>
  loadAsync({
    "SpoqaHanSansNeo-Regular": regular,
    "SpoqaHanSansNeo-Medium": medium,
    "SpoqaHanSansNeo-Bold": bold,
  });
