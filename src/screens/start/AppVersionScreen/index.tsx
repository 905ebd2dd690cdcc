/*
 * Shows the version of the running app and offers the market when that isn't the latest. The
 * version number and the update label are read from the platform, while the comparison comes from
 * the version query, whose failure is told in an alert.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Button, Icon, SafeAreaView, Typo } from "@/components";
import { colors, versionState } from "@/constants";
import { useDialog, useVersionQuery } from "@/hooks";
import { appVersion } from "@/platform/app";
import { runningUpdateLabel } from "@/platform/updates";
import { navigateToMarket } from "@/utils";

export default function AppVersionScreen() {
  // Kept in state, so the label stays that of the first render for as long as the screen is open.
  // With version 1.2.0 and a label of 7 the text reads 1.2.0-7; without a label it is 1.2.0 alone.
  const [label] = useState(runningUpdateLabel);
  const { alert } = useDialog();
  const { appVersionState } = useVersionQuery({ onError: ({ message }) => void alert(message) });
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <View style={styles.box}>
        <Icon name="APP_LOGO_BACKGROUND" size={58} />
        <View style={styles.texts}>
          <Typo type="BODY8" style={styles.caption}>
            현재 버전
          </Typo>
          <Typo type="H6_M" style={styles.version}>
            {label ? `${appVersion()}-${label}` : appVersion()}
          </Typo>
        </View>
        {appVersionState !== versionState.LATEST && (
          <Button type="outline-purple" size="H_32" label="업데이트" onPress={navigateToMarket} />
        )}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    margin: 20,
    padding: 20,
    borderRadius: 12,
    backgroundColor: colors.GRAY1,
  },
  texts: { flex: 1, gap: 2 },
  caption: { color: colors.GRAY7 },
  version: { color: colors.GRAY11 },
});
