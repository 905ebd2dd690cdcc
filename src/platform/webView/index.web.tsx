import { useEffect, useId, useImperativeHandle, useRef } from "react";
import { View } from "react-native";

import { useEvent } from "../useEvent";
import { openOtherApp } from "./otherApps";
import type { WebSource, WebViewProps } from "./types";
import { withoutScripts } from "./withoutScripts";

export type { WebSource, WebViewHandle } from "./types";

type Page = Window & { ReactNativeWebView?: { postMessage: (data: string) => void } };

/** A frame shows pages of every origin, but lets the app see only into its own. */
const pageOf = (frame: HTMLIFrameElement | null): Page | undefined => {
  try {
    return frame?.contentWindow?.document ? frame.contentWindow : undefined;
  } catch {
    return undefined;
  }
};

const post = (uri: string, body: string, target: string) => {
  const form = Object.assign(document.createElement("form"), { method: "post", action: uri, target, hidden: true });
  for (const [name, value] of new URLSearchParams(body)) {
    form.append(Object.assign(document.createElement("input"), { name, value }));
  }
  document.body.append(form);
  form.submit();
  form.remove();
};

const show = (frame: HTMLIFrameElement, source: WebSource) => {
  if ("html" in source) frame.srcdoc = withoutScripts(source.html);
  else if (source.body === undefined) frame.src = source.uri;
  else post(source.uri, source.body, frame.name);
};

export const WebView = ({
  ref,
  source,
  injectedScript,
  onMessage,
  onShouldStartLoadWithRequest,
  onNavigationStateChange,
  onLoadStart,
  onLoadEnd,
  onLoadFailed,
  title,
  style,
}: WebViewProps) => {
  const name = useId();
  const element = useRef<HTMLIFrameElement>(null);
  /** How many pages lie behind the one on show, and how the load under way changes that. */
  const depth = useRef(0);
  const step = useRef(0);

  /** Links ask the app first, and never replace the app's own page. */
  const handleLink = useEvent((event: MouseEvent) => {
    const link = (event.target as Element).closest?.("a");
    const address = link?.getAttribute("href");
    if (!link || !address) return;
    if (address.startsWith("#")) {
      event.preventDefault();
      link.ownerDocument.getElementById(decodeURIComponent(address.slice(1)))?.scrollIntoView();
    } else if (onShouldStartLoadWithRequest?.({ url: link.href }) === false || openOtherApp(link.href)) {
      event.preventDefault();
    } else if (link.target === "_top" || link.target === "_parent") {
      link.target = "_self";
    }
  });
  const leave = useEvent(() => onLoadStart?.());
  const receive = useEvent((data: string, url: string) => onMessage?.({ data, url }));

  const equipped = useRef<Document>(undefined);
  /** What a phone's web view gives to every page, given to the one that has just loaded. */
  const equip = (page: Page) => {
    if (equipped.current === page.document) return;
    equipped.current = page.document;
    const { href } = page.location;
    page.ReactNativeWebView = { postMessage: (data) => receive(data, href) };
    page.document.addEventListener("click", handleLink);
    page.addEventListener("pagehide", leave);
    page.addEventListener("keydown", ({ key }) => {
      if (key === "Escape") window.dispatchEvent(new KeyboardEvent("keydown", { key }));
    });
    if (!injectedScript || "html" in source) return;
    const script = page.document.createElement("script");
    script.textContent = injectedScript;
    page.document.head.append(script);
  };

  /** A text's links are there before its pictures and films. */
  const equipOnceRead = (frame: HTMLIFrameElement, last?: Document) => {
    const page = pageOf(frame);
    if (!page || frame !== element.current) return;
    const isRead = page.document !== last && page.document.readyState !== "loading";
    if (isRead) equip(page);
    else setTimeout(() => equipOnceRead(frame, last), 50);
  };

  const open = useEvent(() => {
    if (!element.current) return;
    depth.current = 0;
    step.current = 0;
    onLoadStart?.();
    show(element.current, source);
    if ("html" in source) equipOnceRead(element.current, pageOf(element.current)?.document);
  });

  const sourceKey = JSON.stringify(source);
  useEffect(() => open(), [open, sourceKey]);

  useImperativeHandle(ref, () => ({
    reload: () => {
      const page = pageOf(element.current);
      if (!page || depth.current === 0) return open();
      step.current = 0;
      page.location.reload();
    },
    goBack: () => {
      if (depth.current === 0) return;
      step.current = -1;
      const page = pageOf(element.current);
      if (page) return page.history.back();
      // Out of the app's sight, as the browser's own page about a lost connection; the window's history goes by frames, too.
      onLoadStart?.();
      window.history.back();
    },
  }));

  const handleLoad = () => {
    const page = pageOf(element.current);
    if (page?.location.href === "about:blank") return;
    depth.current += step.current;
    step.current = 1;
    if (page) equip(page);
    onLoadEnd?.();
    onNavigationStateChange?.({ url: page?.location.href ?? "", canGoBack: depth.current > 0 });

    const [navigation] = (page?.performance.getEntriesByType("navigation") ?? []) as PerformanceNavigationTiming[];
    // The browser's own page about a lost connection is out of the app's sight, as no page of the service is.
    const isUnreachable = !page && "uri" in source && new URL(source.uri, location.href).origin === location.origin;
    if (isUnreachable) onLoadFailed?.({});
    else if (navigation?.responseStatus >= 400) onLoadFailed?.({ statusCode: navigation.responseStatus });
  };

  // Pages that speak while they load, before they have been equipped, do so by the browser's own messages.
  useEffect(() => {
    const handleMessage = ({ source: sender, data, origin }: MessageEvent) => {
      if (!element.current || sender !== element.current.contentWindow || typeof data !== "string") return;
      receive(data, pageOf(element.current)?.location.href ?? origin);
    };
    window.addEventListener("message", handleMessage);
    return () => window.removeEventListener("message", handleMessage);
  }, [receive]);

  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        ref={element}
        name={name}
        title={title ?? "웹 페이지"}
        onLoad={handleLoad}
        // Everything but to replace the app's own page.
        sandbox="allow-same-origin allow-scripts allow-forms allow-popups allow-modals allow-presentation"
        allowFullScreen
        style={{ position: "absolute", inset: 0, width: "100%", height: "100%", border: 0 }}
      />
    </View>
  );
};
