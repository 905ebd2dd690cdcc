import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Button, SafeAreaView, Typo } from "@/components";
import { colors } from "@/constants";
import { navigationRef } from "@/navigation/navigationRef";

type Props = {
  title: string;
  text: string;
  /** The tabs have their bar; every other screen may have come without a header and its arrow. */
  isTab?: boolean;
  testID?: string;
  /** A button above the way back. */
  children?: ReactNode;
};

/** Stands where a screen can't, and always lets the user go on. */
export const NoticePage = ({ title, text, isTab = false, testID, children }: Props) => (
  <SafeAreaView backgroundColor={colors.WHITE}>
    <View style={styles.page} testID={testID}>
      <Typo type="H5_M" style={styles.title} accessibilityRole="header">
        {title}
      </Typo>
      <Typo type="BODY6" style={styles.text}>
        {text}
      </Typo>
      <View style={styles.buttons}>
        {children}
        {!isTab && navigationRef.canGoBack() && (
          <Button type="solid-light-gray" size="H_48" label="돌아가기" onPress={navigationRef.goBack} />
        )}
      </View>
    </View>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: 8, padding: 20 },
  title: { color: colors.GRAY11, textAlign: "center" },
  text: { color: colors.GRAY8, textAlign: "center" },
  buttons: { width: 200, gap: 8, marginTop: 16 },
});
