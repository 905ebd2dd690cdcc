/*
 * Covers the start of the app while four things are settled side by side: the version, the user,
 * the code update and the stored flags. The logo plays on its own clock, and only when it has
 * finished and all four hold does the screen replace itself. While an update is coming in, a
 * greeting and a progress bar stand at the lower end.
 */
import { StackActions, useRoute } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { StyleSheet } from "react-native";

import { customOnboardingCategories, sendView } from "@/analytics";
import { lotties } from "@/assets";
import { Progress, Typo, useSafeAreaInsets } from "@/components";
import { colors } from "@/constants";
import { useGlobalConfigurationStore, useStoreHydrated } from "@/hooks";
import { type RouteName, useScreenNavigation } from "@/navigation";
import { Animation, type AnimationHandle } from "@/platform/animation";
import { firstPictureAge } from "@/platform/splash";
import { useCommunityStore, useInitializationStore } from "@/stores";

import { SplashPicture } from "./components/SplashPicture";
import { GREETINGS } from "./greetings";
import { useCodePush } from "./useCodePush";
import { useUserGate } from "./useUserGate";
import { useVersionGate } from "./useVersionGate";

/**
 * In milliseconds since the first picture, not since this mount: if the picture is 300 old the
 * logo waits another 200, and if it is 700 old the delay is negative and the timer fires as soon
 * as it can.
 */
const LOGO_DELAY = 500;

/**
 * Reads the store at the moment of the call. Before the stored flags are back it would see the
 * initial values, so both effects below call it only once isAppReady holds.
 */
const firstScreen = (): RouteName => {
  const { tutorialInitialized, permissionInitialized } = useInitializationStore.getState();
  if (!tutorialInitialized) return "Tutorial";
  return permissionInitialized ? "MainTab" : "AccessPermission";
};

/** Holds the user until the app is ready, then gives way to the first screen. */
export default function SplashScreen() {
  const navigation = useScreenNavigation();
  const insets = useSafeAreaInsets();
  const logo = useRef<AnimationHandle>(null);
  const [isLogoShown, setIsLogoShown] = useState(false);
  // Picked once in the initializer, so the greeting does not change each time the progress renders
  // the screen again.
  const [greeting] = useState(() => GREETINGS[Math.floor(Math.random() * GREETINGS.length)]);
  const { codePushInitialized, progress } = useCodePush();
  const isVersionChecked = useVersionGate();
  const isUserKnown = useUserGate();
  const areFlagsRead = useStoreHydrated(useInitializationStore);
  // Read here, so that no place waits for it.
  useGlobalConfigurationStore();

  // Nobody waits for the subjects, so a slow answer does not hold up the start. The view event and
  // the logo share one timer, which is cleared if the screen goes first.
  useEffect(() => {
    void useCommunityStore.getState().refetchSubjects();
    const timer = setTimeout(() => {
      sendView(customOnboardingCategories.SPLASH);
      logo.current?.play();
    }, LOGO_DELAY - firstPictureAge());
    return () => clearTimeout(timer);
  }, []);

  // codePushInitialized stays false while an update is downloaded and after it is installed, since
  // the app is then about to restart.
  const isAppReady = isVersionChecked && isUserKnown && codePushInitialized && areFlagsRead;
  const { preload, dispatch } = navigation;
  const { key } = useRoute();
  // The tabs read their contents while the logo still plays.
  useEffect(() => {
    if (isAppReady && firstScreen() === "MainTab") preload("MainTab");
  }, [isAppReady, preload]);

  // Waiting for onFinish keeps a quick start from cutting the logo off.
  const isDone = isAppReady && isLogoShown;
  useEffect(() => {
    if (!isDone) return;
    // The splash alone gives way, not a screen that has been opened over it.
    dispatch((state) => ({ ...StackActions.replace(firstScreen()), source: key, target: state.key }));
  }, [dispatch, isDone, key]);

  // The progress stays 0 unless an update is being downloaded, so a usual start shows no bar. A
  // share of 0.256 is shown as 26 percent.
  return (
    <SplashPicture
      insets={insets}
      logo={
        <Animation
          ref={logo}
          source={lotties.SPLASH}
          autoPlay={false}
          loop={false}
          onFinish={() => setIsLogoShown(true)}
        />
      }
    >
      {progress > 0 && (
        <>
          <Typo type="BODY9" style={styles.greeting}>
            {greeting}
          </Typo>
          <Progress percentage={Math.round(progress * 100)} thickness={2} width={230} barColor={colors.WHITE} />
        </>
      )}
    </SplashPicture>
  );
}

const styles = StyleSheet.create({
  greeting: { color: colors.WHITE, textAlign: "center" },
});
