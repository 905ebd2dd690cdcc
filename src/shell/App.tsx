import { NavigationContainer } from "@react-navigation/native";
import { QueryClientProvider } from "@tanstack/react-query";
import { useEffect, useRef } from "react";
import { StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";

import { LayerHost } from "@/components";
import { themes } from "@/constants";
import { container, navigationRef } from "@/navigation/navigationRef";
import { logScreenView } from "@/platform/appAnalytics";
import { setBackFallback } from "@/platform/backPress";
import { noteTouch, queryClient } from "@/query";

import { AppContents } from "./AppContents";
import { useAccessCode } from "./useAccessCode";

const goBack = () => {
  if (!navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
};

/** Asked of every touch before anybody takes it. */
const hearTouch = () => {
  noteTouch();
  return false;
};

/** What the platform mounts: the providers that every screen needs, around the app's contents. */
export const App = () => {
  const isWaitingForAccessCode = useAccessCode();
  const lastScreen = useRef<string>(undefined);

  // Again once the container is there, which otherwise would hear of a press before the screens do.
  useEffect(() => setBackFallback(goBack), [isWaitingForAccessCode]);

  const logScreen = async () => {
    const name = navigationRef.currentRouteName();
    if (!name || name === lastScreen.current) return;
    // Before the report has gone out: a sign-out changes the state twice at once.
    lastScreen.current = name;
    await logScreenView(name);
  };

  if (isWaitingForAccessCode) return null;
  return (
    <QueryClientProvider client={queryClient}>
      {/* What the phone knows of its edges at once, so that the first picture needn't wait for them. */}
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <GestureHandlerRootView style={styles.root} onStartShouldSetResponderCapture={hearTouch}>
          <NavigationContainer
            ref={container}
            theme={themes.app}
            documentTitle={{ enabled: false }}
            onStateChange={() => void logScreen().catch(() => {})}
          >
            <LayerHost>
              <AppContents />
            </LayerHost>
          </NavigationContainer>
        </GestureHandlerRootView>
      </SafeAreaProvider>
    </QueryClientProvider>
  );
};

const styles = StyleSheet.create({ root: { flex: 1 } });
