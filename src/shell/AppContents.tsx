/*
 * Starts the app-wide listeners and draws the navigator with everything that can lie over it. The
 * hooks run in this component, above its `ErrorBoundary`, so that boundary catches what fails
 * while drawing below it and not what a hook here throws. After the first commit two timers take
 * over from the native splash: one evaluates the Home tab, the other hides the splash.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";

import { Alert, ErrorBoundary, Layer, NotificationReminderSheet, SignInBottomSheetModal, SnackBar } from "@/components";
import { useDynamicLinks, useNotification } from "@/incoming";
import { useEndOfStart } from "@/incoming/useEndOfStart";
import { usePendingLink } from "@/incoming/usePendingLink";
import { navigationRef } from "@/navigation/navigationRef";
import { Animation } from "@/platform/animation";
import { onAppState } from "@/platform/appState";
import { dismissKeyboard } from "@/platform/keyboard";
import { KeyboardRoom } from "@/platform/keyboardRoom";
import { hideNativeSplash } from "@/platform/splash";
import { useGeneralStore } from "@/stores";

import { prepareFirstTab } from "./MainTab";
import { RootStackNavigator } from "./RootStack";
import { useFreshReturn } from "./useFreshReturn";
import { useMockLocationWatch } from "./useMockLocationWatch";

const NATIVE_SPLASH_TIME = 500;

/** Under the providers: what listens as long as the app lives, the screens, and what lies over all of them. */
export const AppContents = () => {
  const { visible, source, loop, offset } = useGeneralStore((state) => state.appLottie);
  useNotification();
  useEndOfStart();
  useDynamicLinks();
  usePendingLink();
  useMockLocationWatch();
  useFreshReturn();

  useEffect(() => {
    // The logo doesn't move yet, and would stumble over it.
    const preparation = setTimeout(prepareFirstTab);
    // Counted from the first commit. The preparation above has no delay and so comes first, while
    // the splash still covers the work.
    const timer = setTimeout(hideNativeSplash, NATIVE_SPLASH_TIME);
    return () => {
      clearTimeout(preparation);
      clearTimeout(timer);
    };
  }, []);

  // What `onAppState` returns is handed to React as the effect's cleanup, so the arrow must go on
  // returning it. The keyboard closes on "background" alone, not on a passing "inactive".
  useEffect(() => onAppState((state) => state === "background" && dismissKeyboard()), []);

  return (
    <ErrorBoundary>
      <KeyboardRoom>
        <RootStackNavigator />
      </KeyboardRoom>
      <SignInBottomSheetModal
        onSignUp={(socialParams) => navigationRef.navigate("SignUpIntro", { signUpParams: { socialParams } })}
      />
      <NotificationReminderSheet />
      {visible && source && (
        <Layer name="animation">
          <View style={[styles.overlay, offset]} pointerEvents="none">
            <Animation source={source} autoPlay loop={loop} style={styles.animation} />
          </View>
        </Layer>
      )}
      <Alert />
      <SnackBar />
    </ErrorBoundary>
  );
};

/**
 * The overlay has no bottom and is as high as its animation. `offset` comes after it in the style
 * array and can therefore move any of its edges. In a window 800 wide the animation stays at 480,
 * centred.
 */
const styles = StyleSheet.create({
  overlay: { position: "absolute", top: 0, left: 0, right: 0, alignItems: "center" },
  animation: { width: "100%", maxWidth: 480 },
});
