import { config } from "@/platform/config";

/** The service's pages for the identity check; the last one tells the app its result. */
export const FIRST_PAGE = `${config.BASE_URL}/nice-certification/checkplus-main`;
const LAST_PAGE = `${config.BASE_URL}/nice-certification/checkplus-success`;

const RELOAD = "__RELOAD";

/** The check can't be cancelled into anything: its cancel button starts it anew. */
export const cancelScript = `
(function () {
  function listen() {
    var cancel = document.querySelector(".btnCancle");
    if (cancel) cancel.addEventListener("click", function () {
      window.ReactNativeWebView.postMessage(${JSON.stringify(JSON.stringify({ type: RELOAD }))});
    });
  }
  if (document.readyState === "complete") listen();
  else window.addEventListener("load", listen);
})();
true;
`;

/** What the check found out; whatever else the page tells goes along. */
export type IdentityResult = { birth?: string; resSeq: string };

type PageMessage = { kind: "result"; result: IdentityResult } | { kind: "reload" };

/** Any page can ask to be loaded anew, but only the service's own last page tells a result. */
export const readMessage = ({ data, url }: { data: string; url: string }): PageMessage | undefined => {
  let message: unknown;
  try {
    message = JSON.parse(data);
  } catch {
    return undefined;
  }
  if (typeof message !== "object" || message === null) return undefined;
  if ("type" in message && message.type === RELOAD) return { kind: "reload" };
  return url === LAST_PAGE ? { kind: "result", result: message as IdentityResult } : undefined;
};
