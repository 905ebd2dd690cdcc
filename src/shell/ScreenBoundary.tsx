import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { AppError } from "@/api/AppError";
import { Button, ErrorBoundary, SafeAreaView, Typo } from "@/components";
import { colors } from "@/constants";
import { navigationRef } from "@/navigation/navigationRef";

type Props = {
  /** What the screen was opened with. */
  params?: object;
  /** The tabs have their bar; every other screen may have come without a header and its arrow. */
  isTab?: boolean;
  children: ReactNode;
};

/** Around every screen: one that can't be drawn goes alone, and the rest of the app stays. */
export const ScreenBoundary = ({ params, isTab = false, children }: Props) => (
  <ErrorBoundary
    subject={params}
    fallback={({ failure, onRetry }) => (
      <SafeAreaView backgroundColor={colors.WHITE}>
        <View style={styles.page}>
          <Typo type="H5_M" style={styles.title} accessibilityRole="header">
            화면을 보여 드리지 못했어요
          </Typo>
          <Typo type="BODY6" style={styles.text}>
            {failure instanceof AppError ? failure.message : "잠시 후 다시 시도해 주세요."}
          </Typo>
          <View style={styles.buttons}>
            <Button size="H_48" label="다시 시도" onPress={onRetry} />
            {!isTab && navigationRef.canGoBack() && (
              <Button type="solid-light-gray" size="H_48" label="돌아가기" onPress={navigationRef.goBack} />
            )}
          </View>
        </View>
      </SafeAreaView>
    )}
  >
    {children}
  </ErrorBoundary>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: 8, padding: 20 },
  title: { color: colors.GRAY11, textAlign: "center" },
  text: { color: colors.GRAY8, textAlign: "center" },
  buttons: { width: 200, gap: 8, marginTop: 16 },
});
