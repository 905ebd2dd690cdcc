import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { customOnboardingCategories, sendView } from "@/analytics";
import { lotties } from "@/assets";
import { Gradient, Icon, Progress, SafeAreaView, Typo } from "@/components";
import { colors } from "@/constants";
import { useStoreHydrated } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { Animation, type AnimationHandle } from "@/platform/animation";
import {
  useCommunityStore,
  useGlobalConfigurationStore,
  useInitializationStore,
  useStatesStore,
} from "@/stores";

import { GREETINGS } from "./greetings";
import { useCodePush } from "./useCodePush";
import { useUserGate } from "./useUserGate";
import { useVersionGate } from "./useVersionGate";

const LOGO_DELAY = 500;

const firstScreen = () => {
  const { tutorialInitialized, permissionInitialized } = useInitializationStore.getState();
  if (!tutorialInitialized) return "Tutorial";
  return permissionInitialized ? "MainTab" : "AccessPermission";
};

/** Holds the user until the app is ready, then gives way to the first screen. */
export default function SplashScreen() {
  const navigation = useScreenNavigation();
  const logo = useRef<AnimationHandle>(null);
  const [isLogoShown, setIsLogoShown] = useState(false);
  const [greeting] = useState(() => GREETINGS[Math.floor(Math.random() * GREETINGS.length)]);
  const { codePushInitialized, progress } = useCodePush();
  const isVersionChecked = useVersionGate();
  const isUserKnown = useUserGate();
  const areFlagsRead = useStoreHydrated(useInitializationStore);

  useEffect(() => {
    void useGlobalConfigurationStore.getState().refetch();
    void useCommunityStore.getState().refetchSubjects();
    const timer = setTimeout(() => {
      sendView(customOnboardingCategories.SPLASH);
      logo.current?.play();
    }, LOGO_DELAY);
    return () => clearTimeout(timer);
  }, []);

  const isReady = isVersionChecked && isUserKnown && isLogoShown && codePushInitialized && areFlagsRead;
  const goOn = navigation.replace;
  useEffect(() => {
    if (!isReady) return;
    useStatesStore.getState().setSplashFinished(true);
    goOn(firstScreen());
  }, [goOn, isReady]);

  return (
    <Gradient degree={180} colors={colors.GRADIENT} locations={[0, 0.5, 1]} style={styles.screen}>
      <SafeAreaView>
        <Icon name="APP_TEXT_LOGO" style={styles.textLogo} />
        <View style={styles.middle}>
          <Animation
            ref={logo}
            source={lotties.SPLASH}
            autoPlay={false}
            loop={false}
            onFinish={() => setIsLogoShown(true)}
            style={styles.logo}
          />
          <Typo type="H1_B" style={styles.slogan}>
            <Typo style={styles.name}>오르베스타</Typo>에 가면,{"\n"}포인트가 쌓인다!
          </Typo>
        </View>
        <View style={styles.update}>
          {progress > 0 && (
            <>
              <Typo type="BODY9" style={styles.greeting}>
                {greeting}
              </Typo>
              <Progress percentage={Math.round(progress * 100)} thickness={2} width={230} barColor={colors.WHITE} />
            </>
          )}
        </View>
      </SafeAreaView>
    </Gradient>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  textLogo: { width: 120, height: 32, alignSelf: "center", marginTop: 16 },
  middle: { flex: 1, alignItems: "center", justifyContent: "center", gap: 24 },
  logo: { width: 90, height: 90 },
  slogan: { color: colors.WHITE, textAlign: "center" },
  name: { color: "#BBF244" },
  update: { height: 56, alignItems: "center", gap: 8 },
  greeting: { color: colors.WHITE, textAlign: "center" },
});
