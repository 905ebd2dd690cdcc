/*
 * Lists the permissions with their reasons and, at the press of the button, asks for location and
 * push before going on to the home tab. The question about tracking runs apart from the button, in
 * an effect that follows the app's state. Leaving the screen records in the initialization store
 * that this step is done.
 */
import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { BottomBar, Button, SafeAreaView, Typo } from "@/components";
import { colors, strings } from "@/constants";
import { useAppState, useOnLeave, usePermission } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { appPlatform } from "@/platform/app";
import { requestTracking } from "@/platform/tracking";
import { useInitializationStore } from "@/stores";

import { UsesPermissionItem } from "./components/UsesPermissionItem";

/**
 * The titles serve as React keys below, so no two may be the same.
 */
const guides = [
  { title: strings.ACCESS_PERMISSION_GUIDE, text: strings.ACCESS_PERMISSION_DESCRIPTION },
  { title: strings.CHANGING_ACCESS_PERMISSION_GUIDE, text: strings.CHANGING_ACCESS_PERMISSION_DESCRIPTION },
];

/** Explains on the first start what the app needs of the phone, and asks for position and notifications. */
export default function AccessPermissionScreen() {
  const navigation = useScreenNavigation();
  const appState = useAppState();

  const goOn = () => navigation.navigate("MainTab", { screen: "Home" });
  // Success and failure lead to the same place: a refused permission must not keep anybody out of
  // the app. The list below also explains the camera, but only these two are asked for here.
  const { requestPermissions } = usePermission(["location", "push"], { onSuccess: goOn, onError: goOn });

  // Tied to leaving the screen and not to the outcome of the request, so a refusal counts as done
  // too.
  useOnLeave(() => useInitializationStore.getState().setPermissionInitialized(true));

  // Runs after the first render and after each change of appState, but asks only on iOS while the
  // app is active. A failure is swallowed, since nothing on this screen waits for the answer.
  useEffect(() => {
    // Under another dialog of the system, iOS drops the question; so it is asked again when the app is back.
    if (appPlatform === "ios" && appState === "active") void requestTracking().catch(() => {});
  }, [appState]);

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <ScrollView contentContainerStyle={styles.contents}>
        <Typo type="H2_M" style={styles.title}>
          {strings.ACCESS_PERMISSION_TITLE}
        </Typo>
        <UsesPermissionItem permissionType={strings.LOCATION} required description={strings.LOCATION_DESCRIPTION} />
        <UsesPermissionItem permissionType={strings.ALERT} description={strings.ALERT_DESCRIPTION} />
        <UsesPermissionItem permissionType={strings.IMAGE_CAMERA} description={strings.CAMERA_DESCRIPTION} />
        <View style={styles.guides}>
          {guides.map(({ title, text }) => (
            <View key={title} style={styles.guide}>
              <Typo type="H9_M" style={styles.guideTitle}>
                {title}
              </Typo>
              <Typo type="BODY8" style={styles.guideText}>
                {text}
              </Typo>
            </View>
          ))}
        </View>
      </ScrollView>
      <BottomBar>
        <Button label={strings.SUBMIT} onPress={requestPermissions} />
      </BottomBar>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  contents: { gap: 28, paddingHorizontal: 20, paddingTop: 24, paddingBottom: 32 },
  title: { color: colors.GRAY11, marginBottom: 8 },
  guides: { gap: 16, padding: 20, borderRadius: 12, backgroundColor: colors.GRAY1 },
  guide: { gap: 4 },
  guideTitle: { color: colors.GRAY9 },
  guideText: { color: colors.GRAY7 },
});
