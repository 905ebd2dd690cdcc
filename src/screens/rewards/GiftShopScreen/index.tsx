import { useLayoutEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { customEventCategories, sendView } from "@/analytics";
import { lotties } from "@/assets";
import { HeaderRight, SafeAreaView, useBackArrow, WebView } from "@/components";
import { colors, strings } from "@/constants";
import { useDialog, useEvent, useScreenBackPress } from "@/hooks";
import { useHeldScreen, useScreenNavigation } from "@/navigation";
import { Animation } from "@/platform/animation";
import { config } from "@/platform/config";
import type { WebViewHandle } from "@/platform/webView";
import { tellAnywhere } from "@/stores";
import { openLink } from "@/utils";

import { readMessage } from "./shopMessage";
import { useAuthorizationCode } from "./useAuthorizationCode";

/** The partner's shop, a web page where points become mobile coupons. */
export default function GiftShopScreen() {
  const navigation = useScreenNavigation();
  const { alert, tell } = useDialog();
  const { code, renew } = useAuthorizationCode();
  const page = useRef<WebViewHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  const [isBusy, setIsBusy] = useState(false);

  const askToClose = useEvent((close: () => void = navigation.goBack) => {
    tellAnywhere({
      title: strings.TEMPLATE_CONFIRM_CLOSE(strings.GIFT_SHOP),
      actions: [{ label: strings.SUBMIT, onPress: close }, { label: strings.CANCEL }],
    });
  });
  useLayoutEffect(
    () => navigation.setOptions({ headerRight: () => <HeaderRight onPress={() => askToClose()} /> }),
    [navigation, askToClose],
  );
  // Behind the shop's first page may be an order, or its receipt: nothing takes that away unseen.
  useHeldScreen(isBusy || canGoBack, askToClose);
  const goBack = () => {
    if (isBusy) askToClose();
    else if (canGoBack) page.current?.goBack();
    else navigation.goBack();
  };
  useBackArrow({ tintColor: colors.GRAY10, onPress: goBack });
  useScreenBackPress(() => {
    goBack();
    return true;
  });

  const receive = ({ data: text }: { data: string }) => {
    const message = readMessage(text);
    if (message?.type === "loadingDialog") setIsBusy(message.data);
    if (message?.type === "callCsCenter") {
      void openLink(`tel:${message.data}`, () => void alert(strings.MESSAGE_INVALID_ACCESS));
    }
  };

  /**
   * The page that failed, or that the system has ended, may have been an order, which loading it again would send again.
   * A code serves for one visit.
   */
  const openAnew = () => {
    setIsBusy(false);
    setCanGoBack(false);
    setIsOpen(false);
    renew();
  };
  const handleFailure = ({ statusCode }: { statusCode?: number }) => {
    // The page that would have said that it is ready won't come.
    setIsBusy(false);
    // Without an answer the web view itself offers another try.
    if (statusCode === undefined) return;
    sendView(customEventCategories.GIFTSHIP_WEBVIEW_LOAD_FAIL, { attributes: { errorStatusCode: statusCode } });
    tell({
      title: "모바일 쿠폰 화면을 불러오는 도중 문제가 발생했습니다. 다시 시도해 주세요.",
      actions: [{ label: strings.SUBMIT, onPress: openAnew }],
    });
  };

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      {code !== "" && (
        <WebView
          ref={page}
          source={{ uri: config.GIFT_SHOP_URL, body: `authorize_code=${encodeURIComponent(code)}` }}
          title={strings.GIFT_SHOP}
          allowsMixedContent
          onRetry={openAnew}
          onMessage={receive}
          onLoadEnd={() => setIsOpen(true)}
          onNavigationStateChange={(state) => setCanGoBack(state.canGoBack)}
          onLoadFailed={handleFailure}
          onPageEnded={openAnew}
        />
      )}
      {(isBusy || !isOpen) && (
        // Takes the touches that would send an order once more.
        <View style={styles.busy} accessible accessibilityLabel="불러오는 중">
          <Animation source={lotties.REFRESH_LOADING} autoPlay loop style={styles.animation} />
        </View>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  busy: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  animation: { width: 100, height: 100 },
});
