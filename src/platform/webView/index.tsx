import { useImperativeHandle, useRef, useState } from "react";
import { WebView as SystemWebView } from "react-native-webview";

import { appPlatform } from "../app";
import { config } from "../config";
import { openOtherApp } from "./otherApps";
import type { WebSource, WebViewProps } from "./types";
import { withoutScripts } from "./withoutScripts";

export type { WebSource, WebViewHandle } from "./types";

/**
 * Framed films refuse to play in a page without an address. The service's site has no such page, so every link in a text
 * leads away from it.
 */
const TEXT_ADDRESS = config.WEB_SITE_URL ? `${config.WEB_SITE_URL}/in-app` : undefined;

const toSystemSource = (source: WebSource) => {
  if ("html" in source) return { html: withoutScripts(source.html), baseUrl: TEXT_ADDRESS };
  if (source.body === undefined) return source;
  // Android names the content type of a posted form by itself, and takes no headers with it.
  const headers = appPlatform === "ios" ? { "Content-Type": "application/x-www-form-urlencoded" } : undefined;
  return { ...source, method: "POST", headers };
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
  onPageEnded,
  setSupportMultipleWindows,
  allowsMixedContent,
  title,
  style,
}: WebViewProps) => {
  const view = useRef<SystemWebView>(null);
  const [lostViews, setLostViews] = useState(0);
  const mountAnew = () => setLostViews((count) => count + 1);
  /** An iPhone's view loads addresses again, but no texts. */
  const reload = () => ("html" in source ? mountAnew() : view.current?.reload());
  useImperativeHandle(ref, () => ({
    reload,
    goBack: () => view.current?.goBack(),
  }));

  /** iOS asks also for the text itself, and for its own headings. */
  const mayLoad = (request: { url: string; isTopFrame?: boolean }) =>
    request.url.split("#")[0] === TEXT_ADDRESS ||
    ((onShouldStartLoadWithRequest?.(request) ?? true) && !openOtherApp(request.url));

  /** The way back to a page that was posted for leads through the cache only. */
  const isPosted = "uri" in source && source.body !== undefined;

  return (
    <SystemWebView
      key={lostViews}
      ref={view}
      source={toSystemSource(source)}
      originWhitelist={["*"]}
      cacheEnabled={isPosted}
      cacheMode={isPosted ? "LOAD_DEFAULT" : "LOAD_NO_CACHE"}
      javaScriptCanOpenWindowsAutomatically
      // Else a text's link that asks for a window of its own never reaches the app.
      setSupportMultipleWindows={"html" in source ? false : setSupportMultipleWindows}
      mixedContentMode={allowsMixedContent ? "always" : "never"}
      injectedJavaScriptBeforeContentLoaded={injectedScript}
      onMessage={({ nativeEvent: { data, url } }) => onMessage?.({ data, url })}
      onShouldStartLoadWithRequest={mayLoad}
      onNavigationStateChange={onNavigationStateChange}
      onLoadStart={onLoadStart}
      onLoadEnd={onLoadEnd}
      onError={() => onLoadFailed?.({})}
      onHttpError={({ nativeEvent: { statusCode } }) => onLoadFailed?.({ statusCode })}
      onContentProcessDidTerminate={onPageEnded ?? reload}
      // Android's view is of no more use then.
      onRenderProcessGone={() => {
        mountAnew();
        onPageEnded?.();
      }}
      accessibilityLabel={title}
      style={style}
    />
  );
};
