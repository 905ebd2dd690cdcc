/*
 * Shows a sheet for signing in with a social provider and carries the attempt through to a saved
 * user. A flag in the modal store decides whether the sheet is up; closing goes through that store
 * too. A press runs provider authorization, then the service's sign-in, then the reading of the
 * user, who is saved before the sheet closes and the sign-in is reported. A 404 from the service
 * leads to the sign-up instead, and other failures end in an alert with the sheet still open.
 */
import { useEffect, useRef, useState } from "react";
import { ActivityIndicator, Image, StyleSheet, View } from "react-native";

import { customOnboardingCategories, reportSignIn, sendClick } from "@/analytics";
import { AppError, type CustomerRow, requestSignIn, requestSocialAuthorization, type SocialParams } from "@/api";
import { images } from "@/assets";
import { colors, type Social, socials, strings } from "@/constants";
import { useDialog } from "@/hooks/useDialog";
import { useSingleFlight } from "@/hooks/useSingleFlight";
import { useBottomSheetModalStore, useUserStore } from "@/stores";
import { fetchUserOfSession } from "@/stores/userStore";

import { Icon } from "../primitives/Icon";
import { Pressable } from "../primitives/Pressable";
import { Typo } from "../primitives/Typo";
import { useBottomSpace } from "../primitives/useSafeAreaInsets";
import { BottomSheetModal, type SheetModalHandle } from "../sheets/BottomSheetModal";
import { SocialButton } from "./SocialButton";

const SHEET_NAME = "SIGN_IN_BOTTOM_SHEET";

type Props = {
  /** The provider knows the person, the service doesn't yet. */
  onSignUp: (socialParams: SocialParams) => void;
};

/** The one place to sign in, opened from anywhere through its store. */
export const SignInBottomSheetModal = ({ onSignUp }: Props) => {
  const { signInModalVisible, dismissSignInModal } = useBottomSheetModalStore();
  const sheet = useRef<SheetModalHandle>(null);
  const bottomSpace = useBottomSpace();

  // The flag leads and the sheet follows. It runs on a change of the flag only, so a flag left
  // true after the sheet has gone would keep it from being presented again.
  useEffect(() => {
    if (signInModalVisible) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [signInModalVisible]);

  return (
    <BottomSheetModal
      ref={sheet}
      handleComponent={null}
      contentsContainerStyle={{ paddingBottom: bottomSpace }}
      onDismiss={() => {
        // Also reached after the store itself closed the sheet; the flag is false by then, and the
        // store isn't told twice.
        if (isSheetOpen()) dismissSignInModal(SHEET_NAME);
      }}
    >
      <Contents onSignUp={onSignUp} close={() => dismissSignInModal(SHEET_NAME)} />
    </BottomSheetModal>
  );
};

/**
 * Reads the store at the moment of the call, not at the last drawing, so that code going on after
 * an await sees a sheet closed meanwhile.
 */
const isSheetOpen = () => useBottomSheetModalStore.getState().signInModalVisible;

const Contents = ({ onSignUp, close }: Props & { close: () => void }) => {
  // Draws the spinner only; second presses are held off by `useSingleFlight`.
  const [isRunning, setIsRunning] = useState(false);
  const { alert } = useDialog();
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  /** What an attempt brings after its sheet was closed no longer concerns the user. */
  const isAwaited = () => isMounted.current && isSheetOpen();

  // Throws whatever should be shown to the user; `signIn` catches it.
  const enter = async (socialParams: SocialParams) => {
    let signedIn: CustomerRow;
    try {
      signedIn = (await requestSignIn({ socialParams, isAwaited })).row;
    } catch (failure) {
      // Only a 404 means that there is no account; the rest goes up to the alert.
      if (!(failure instanceof AppError && failure.statusCode === 404)) throw failure;
      if (!isAwaited()) return;
      close();
      onSignUp(socialParams);
      return;
    }
    if (!isAwaited()) return;
    const user = await fetchUserOfSession().catch((failure) => {
      // By now the user is signed in, and known by the sign-in's own answer.
      if (AppError.from(failure).isUncertain) return signedIn;
      // A definite failure leaves nobody signed in within the store, and the alert tells why.
      useUserStore.getState().clearUser();
      throw failure;
    });
    // The sheet may have been closed during the reading. The user is saved all the same, and just
    // the closing is left out.
    useUserStore.getState().saveUser(user);
    if (isAwaited()) close();
    reportSignIn(user);
  };

  const signIn = useSingleFlight(async (provider: Social) => {
    sendClick(customOnboardingCategories.LOGIN_MODAL_SOCIAL_BTN, { label: provider });
    setIsRunning(true);
    try {
      const { socialParams } = await requestSocialAuthorization(provider);
      // No `socialParams` means that the user turned back, which ends quietly. The await keeps
      // failures of `enter` inside this try and the spinner on until it is done.
      if (socialParams && isAwaited()) await enter(socialParams);
    } catch (failure) {
      // Not awaited, so the spinner goes off without waiting for the dialog.
      if (isAwaited()) void alert(failure instanceof Error ? failure.message : String(failure));
    }
    // Reached after a failure too, since the catch above doesn't throw again.
    setIsRunning(false);
  });

  const pressClose = () => {
    sendClick(customOnboardingCategories.LOGIN_MODAL_CLOSE_BTN);
    close();
  };

  return (
    <View style={styles.contents}>
      <Pressable onPress={pressClose} accessibilityLabel="닫기" style={styles.close}>
        <Icon name="CLOSE_BASIC" size={28} />
      </Pressable>
      <Image source={images.SIGN_IN_MODAL} style={styles.picture} />
      <Typo type="H5_B" style={styles.title}>
        {strings.SIGN_IN_TITLE}
      </Typo>
      <Typo type="BODY6" style={styles.description}>
        {strings.SIGN_IN_DESCRIPTION}
      </Typo>
      <View style={styles.providers}>
        {Object.values(socials).map((social) => (
          <SocialButton key={social} social={social} onPress={() => signIn(social)} />
        ))}
      </View>
      {isRunning && (
        <ActivityIndicator
          size="large"
          color={colors.MAIN5}
          style={StyleSheet.absoluteFill}
          pointerEvents="none"
          accessibilityLabel="로그인 중"
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  contents: { alignItems: "center", paddingHorizontal: 20, paddingTop: 16 },
  close: { alignSelf: "flex-end" },
  picture: { width: 96, height: 96 },
  title: { marginTop: 12, color: colors.GRAY11 },
  description: { marginTop: 8, color: colors.GRAY6 },
  providers: { alignSelf: "stretch", gap: 16, marginTop: 20 },
});
