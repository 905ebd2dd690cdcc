/*
 * Runs the identity check in a web view and decides from its result where the sign-up goes. A
 * message from the page is first read, then the age is tested, and only then is the server asked
 * whether the person already has an account or once had one. The outcome is the nickname step, the
 * age notice, or a dialog and the way back. A result whose handling failed uncertainly is kept in
 * the shared progress, so that the next visit takes it up without showing the page.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { AppError, requestHasLeft, requestUserDuplication, type SignUpParams } from "@/api";
import { Loading, SafeAreaView, WebView } from "@/components";
import { colors, errors, SERVICE_AGE_LIMIT, strings } from "@/constants";
import { useSingleFlight } from "@/hooks";
import { navigationRef, useScreenNavigation, useScreenRoute, useWhenInFront } from "@/navigation";
import type { WebViewHandle } from "@/platform/webView";
import { tellAnywhere, useBottomSheetModalStore } from "@/stores";
import { calculateAge } from "@/utils";

import { useSignUpProgress } from "../shared/signUpProgress";
import { cancelScript, FIRST_PAGE, readMessage } from "./identityPage";

/** After the tabs have come, so that the sheet rises over them. */
const SIGN_IN_DELAY = 500;

/**
 * Partial on purpose: a provider that isn't listed gives undefined, and the caller has to fall
 * back.
 */
const socialNames: Partial<Record<string, string>> = {
  kakao: strings.KAKAO,
  naver: strings.NAVER,
  google: strings.GOOGLE,
  apple: strings.APPLE,
};

const goToSignIn = () => {
  navigationRef.closeOverTabs();
  // The function is taken from the store now and called half a second later, without regard to
  // whether this screen still exists.
  setTimeout(useBottomSheetModalStore.getState().showSignInModal, SIGN_IN_DELAY);
};

/** The identity check, on a page of the service, and what follows from who the person is. */
export default function AuthenticationScreen() {
  const navigation = useScreenNavigation();
  const whenInFront = useWhenInFront();
  const { params } = useScreenRoute<"Authentication">();
  const page = useRef<WebViewHandle>(null);
  const [isPageShown, setIsPageShown] = useState(false);
  // Read once, at the first render. Clearing the store later doesn't change it, so the page stays
  // hidden for the whole visit and the loading sign stays up.
  const [passed] = useState(() => useSignUpProgress.getState().passed);

  /** The check goes with its screen: it says nothing to whoever begins anew, who may be somebody else. */
  const end = (title: string, onPress?: () => void) =>
    whenInFront(() => {
      tellAnywhere({ title, actions: [{ label: strings.SUBMIT, onPress }] });
      navigation.goBack();
    });

  const goOn = useSingleFlight(async (authResult: SignUpParams["authResult"]) => {
    // Used up before the requests start; only an uncertain failure below puts it back. Otherwise a
    // result that was clearly refused would be tried again on every visit.
    useSignUpProgress.setState({ passed: undefined });
    try {
      const { row } = await requestUserDuplication("NICE_RESSEQ", authResult.resSeq);
      if (row.conflicted) {
        const provider = row.customer?.account?.providers?.[0]?.provider;
        // The account exists already, so the person is told which provider it belongs to and is
        // led to sign in instead of signing up twice.
        end(strings.TEMPLATE_USER_SOCIAL_DUPLICATION(socialNames[provider ?? ""] ?? ""), goToSignIn);
        return;
      }
      const isReSignUp = await requestHasLeft(authResult.resSeq);
      whenInFront(() => {
        // Stored as well as passed on: whoever goes back to the terms from the nickname needn't
        // take the check again.
        useSignUpProgress.setState({ identity: { authResult, isReSignUp } });
        navigation.replace("InputNickname", { signUpParams: { ...params.signUpParams, authResult }, isReSignUp });
      });
    } catch (failure) {
      // A 401 gets the text for a failed authentication; any other failure speaks with its own
      // message.
      const { statusCode, message, isUncertain } = AppError.from(failure);
      whenInFront(() => {
        // The next try goes on from here.
        if (isUncertain) useSignUpProgress.setState({ passed: authResult });
        end(statusCode === 401 ? errors.AUTHENTICATE_FAIL : message);
      });
    }
  });

  useEffect(() => {
    // Takes up the kept result without any press. As passed is fixed for the visit, this runs
    // again only if goOn itself changes.
    if (passed) void goOn(passed);
  }, [passed, goOn]);

  const receive = (sent: { data: string; url: string }) => {
    const message = readMessage(sent);
    if (message?.kind === "reload") page.current?.reload();
    if (message?.kind !== "result") return;
    const { birth, resSeq } = message.result;
    // A date that can't be read proves no age.
    const isOldEnough = calculateAge(birth) >= SERVICE_AGE_LIMIT;
    // Replaces this screen, so going back from the notice doesn't lead into the check again.
    // Somebody old enough but without a resSeq gets no further, since the requests need it.
    if (!isOldEnough) navigation.replace("AgeLimit");
    else if (resSeq) goOn(message.result);
  };

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      {!passed && (
        <WebView
          ref={page}
          source={{ uri: FIRST_PAGE }}
          title="본인인증"
          injectedScript={cancelScript}
          onMessage={receive}
          onLoadEnd={() => setIsPageShown(true)}
          setSupportMultipleWindows={false}
        />
      )}
      {!isPageShown && (
        <View style={styles.loading} pointerEvents="none">
          <Loading />
        </View>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  loading: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});
