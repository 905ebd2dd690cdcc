/*
 * Shows a full-screen notice whose single button leads on to the terms. The signUpParams of the
 * route are not used here, only handed on to AcceptTerms, so the sign-up can continue with what
 * the previous screen passed along.
 */
import { useEffect } from "react";
import { StyleSheet } from "react-native";

import { customOnboardingCategories, sendView } from "@/analytics";
import { images } from "@/assets";
import { FullScreenNotice, SafeAreaView } from "@/components";
import { colors, strings } from "@/constants";
import { useScreenNavigation, useScreenRoute } from "@/navigation";

/** Where a sign-in ends that found no account. */
export default function SignUpIntroScreen() {
  const navigation = useScreenNavigation();
  const { signUpParams } = useScreenRoute<"SignUpIntro">().params;

  // Sent once for each mount. What sendView returns becomes the cleanup of the effect, so it must
  // return nothing or a function.
  useEffect(() => sendView(customOnboardingCategories.SIGNUP_NOTYET), []);

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <FullScreenNotice
        title={strings.SIGN_UP_INTRO_TITLE}
        description={strings.SIGN_UP_INTRO_DESCRIPTION}
        logo={images.SIGN_UP_INTRO}
        button={strings.ACTION_SIGN_UP}
        onPress={() => navigation.navigate("AcceptTerms", { signUpParams })}
        style={styles.notice}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ notice: { paddingHorizontal: 20, paddingTop: 24, paddingBottom: 20 } });
