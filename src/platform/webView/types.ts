import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/** A page's text, or its address. */
export type WebSource = { html: string } | { uri: string; method?: "GET" | "POST"; body?: string; headers?: object };

export type WebViewHandle = {
  reload: () => void;
  /** One page back in the view's own history. */
  goBack: () => void;
};

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  source: WebSource;
  /** Runs in every page before its contents load. It talks to the app by `window.ReactNativeWebView.postMessage(text)`. */
  injectedJavaScriptBeforeContentLoaded?: string;
  /** A text from the page, with the address of the page that sent it. */
  onMessage?: (message: { data: string; url: string }) => void;
  /** Asked before anything loads, the page's text included (as "about:blank"); false keeps the view where it is. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  onNavigationStateChange?: (state: { url: string; canGoBack: boolean; loading: boolean }) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  /** The service answered the page's request with a failure. */
  onHttpError?: (failure: { statusCode: number }) => void;
  /** Whether pages may open further windows; on unless switched off. */
  setSupportMultipleWindows?: boolean;
  /** What the view shows, for those who can't see it. */
  title?: string;
  style?: StyleProp<ViewStyle>;
};
