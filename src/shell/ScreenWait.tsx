import { useEffect, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";

import { Typo } from "@/components";
import { colors } from "@/constants";

/** When the spinner comes, and when the words. */
const STEPS = [300, 5000];

/** In the place of a screen whose code is still on its way, which only a slow connection lets anybody see. */
export const ScreenWait = () => {
  const [step, setStep] = useState(0);
  useEffect(() => {
    const timers = STEPS.map((delay, index) => setTimeout(() => setStep(index + 1), delay));
    return () => timers.forEach(clearTimeout);
  }, []);
  return (
    <View style={styles.page}>
      {step > 0 && <ActivityIndicator size="large" color={colors.MAIN5} accessibilityLabel="불러오는 중" />}
      {step > 1 && (
        <Typo type="BODY6" style={styles.text}>
          {"연결이 느려요.\n이어지는 대로 바로 보여 드릴게요."}
        </Typo>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: 16, backgroundColor: colors.WHITE },
  text: { color: colors.GRAY8, textAlign: "center" },
});
