import { URL_SHORT_LINKS } from "@/constants";
import { navigationRef } from "@/navigation/navigationRef";
import { openUrl } from "@/platform/links";
import { renderHtml } from "@/utils";

import { WebView } from "../primitives/WebView";

const SHORT_LINK_HOST = URL_SHORT_LINKS.replace(/^https?:\/\//, "");
const launchLinks = ["launch", "dev_launch"].map((path) => `${SHORT_LINK_HOST}/${path}`);

/** The service's own link leads to the map, web pages open outside the app; the contents stay in both cases. */
const followLink = ({ url, isTopFrame = true }: { url: string; isTopFrame?: boolean }): boolean => {
  if (!isTopFrame) return true;
  if (launchLinks.some((link) => url.includes(link))) {
    navigationRef.navigate("MainTab", { screen: "Mission" });
    return false;
  }
  if (!/^https?:\/\//i.test(url)) return true;
  void openUrl(url).catch(() => {});
  return false;
};

type Props = {
  /** As the service keeps it: HTML without a page around it. */
  body?: string;
  title?: string;
};

/** The text of a notice or an event. It shows at once, whatever its pictures and films still load. */
export const HtmlContents = ({ body, title }: Props) => (
  <WebView source={{ html: renderHtml(body ?? "") }} title={title} onShouldStartLoadWithRequest={followLink} />
);
