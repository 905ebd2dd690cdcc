import { type ComponentProps, type Ref, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "@/constants";
import { useScreenBackPress } from "@/hooks/useScreenBackPress";
import { WebView as PlatformWebView, type WebViewHandle } from "@/platform/webView";

import { LoadFailure } from "../lists/LoadFailure";

type Props = Omit<ComponentProps<typeof PlatformWebView>, "ref"> & {
  ref?: Ref<WebViewHandle>;
  /** What another try after a failure does; loads the page again unless given. */
  onRetry?: () => void;
};

/** A web page in the app; the back button goes back in the page's own history first. */
export const WebView = ({
  ref,
  onRetry,
  onNavigationStateChange,
  onLoadStart,
  onLoadFailed,
  style,
  ...props
}: Props) => {
  const view = useRef<WebViewHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);
  const [failure, setFailure] = useState<{ statusCode?: number }>();
  const reload = () => view.current?.reload();
  const goBack = () => view.current?.goBack();
  useImperativeHandle(ref, () => ({ reload, goBack }));

  // A text of the app's own has no pages to go back to.
  const hasHistory = canGoBack && "uri" in props.source;
  useScreenBackPress(() => {
    if (hasHistory) goBack();
    return hasHistory;
  });

  return (
    <View style={[styles.frame, style]}>
      <PlatformWebView
        ref={view}
        onNavigationStateChange={(state) => {
          setCanGoBack(state.canGoBack);
          onNavigationStateChange?.(state);
        }}
        onLoadStart={() => {
          setFailure(undefined);
          onLoadStart?.();
        }}
        onLoadFailed={(reason) => {
          setFailure(reason);
          onLoadFailed?.(reason);
        }}
        {...props}
      />
      {failure && <LoadFailure failure={failure} onRetry={onRetry ?? reload} style={styles.failure} />}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1 },
  failure: { ...StyleSheet.absoluteFill, justifyContent: "center", backgroundColor: colors.WHITE },
});
