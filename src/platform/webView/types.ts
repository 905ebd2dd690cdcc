import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/** The text of a page, whose own scripts don't run, or its address. */
export type WebSource =
  | { html: string }
  /** With a `body`, as forms send it, the page is posted for. */
  | { uri: string; body?: string };

export type WebViewHandle = {
  reload: () => void;
  /** One page back in the view's own history. */
  goBack: () => void;
};

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  source: WebSource;
  /**
   * Runs in every page: on phones before its contents are there, in a browser once they are, so it has to do with both.
   * It reaches the app by `window.ReactNativeWebView.postMessage(text)`.
   */
  injectedScript?: string;
  /** A text from a page, with the address of that page. */
  onMessage?: (message: { data: string; url: string }) => void;
  /**
   * Asked before the view goes to another address; false keeps it where it is. An address that is no web page's then
   * opens the app that it belongs to. iOS asks also for what a page frames, such as a video, and says so by
   * `isTopFrame` false.
   */
  onShouldStartLoadWithRequest?: (request: { url: string; isTopFrame?: boolean }) => boolean;
  onNavigationStateChange?: (state: { url: string; canGoBack: boolean }) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  /** The page couldn't be reached, or its service answered with a failure, whose HTTP status is then told. */
  onLoadFailed?: (failure: { statusCode?: number }) => void;
  /**
   * iOS or Android, short of memory, has ended the page, as behind the identity app. What it was loads again, unless this
   * sees to another one.
   */
  onPageEnded?: () => void;
  /** Whether pages may open windows of their own, which leave the app; on unless switched off. */
  setSupportMultipleWindows?: boolean;
  /** Whether a secure page may load insecure contents. */
  allowsMixedContent?: boolean;
  /** What the view shows, for those who can't see it. */
  title?: string;
  style?: StyleProp<ViewStyle>;
};
