import { type ComponentProps, type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";

import { onBackPress } from "@/platform/backPress";
import { useEvent } from "@/platform/useEvent";
import { WebView as PlatformWebView, type WebViewHandle } from "@/platform/webView";

type Props = Omit<ComponentProps<typeof PlatformWebView>, "ref"> & { ref?: Ref<Pick<WebViewHandle, "reload">> };

/** A web page in the app; the back button goes back in the page's own history first. */
export const WebView = ({ ref, onNavigationStateChange, ...props }: Props) => {
  const view = useRef<WebViewHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);
  useImperativeHandle(ref, () => ({ reload: () => view.current?.reload() }));

  const handleBackPress = useEvent(() => {
    if (canGoBack) view.current?.goBack();
    return canGoBack;
  });
  useEffect(() => onBackPress(handleBackPress), [handleBackPress]);

  return (
    <PlatformWebView
      ref={view}
      onNavigationStateChange={(state) => {
        setCanGoBack(state.canGoBack);
        onNavigationStateChange?.(state);
      }}
      {...props}
    />
  );
};
