import type { ReactNode } from "react";
import { KeyboardAvoidingView, StyleSheet } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";

import { appPlatform } from "../app";

/**
 * Android used to make the window smaller by its keyboard, and the screens count on it there, but it doesn't where
 * apps draw behind the system's bars. On iOS each screen makes room by itself.
 */
export const KeyboardRoom = ({ children }: { children: ReactNode }) => {
  if (appPlatform === "ios") return children;
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.window}>
      {/* Over the open keyboard there is no navigation bar to keep clear of. */}
      <SafeAreaProvider>{children}</SafeAreaProvider>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({ window: { flex: 1 } });
