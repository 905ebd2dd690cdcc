/*
 * Takes a nickname for two purposes: with sign-up parameters it completes the registration,
 * without them it changes the name of the signed-in user. Each keystroke sets the name at once and
 * a debounced copy later; the copy drives the hint and the button, the name itself is what gets
 * checked and sent. Submitting goes to signUp or changeNickname, and both leave their failures to
 * submit. In the sign-up, the name and the proved identity live in the shared progress, so that
 * going back loses neither.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { customOnboardingCategories, reportNickname, reportSignUp, sendView } from "@/analytics";
import {
  AppError,
  type CustomerRow,
  requestIsInviteCode,
  requestModifyUser,
  requestSignIn,
  requestSignUp,
  type SignUpParams,
} from "@/api";
import {
  BottomButton,
  BusyCover,
  InputView,
  KeyboardSpacer,
  SafeAreaView,
  Typography,
  useBackArrow,
} from "@/components";
import { colors, strings } from "@/constants";
import { useDialog, useInputDebounce, useLeaveQuestion, useSingleFlight } from "@/hooks";
import { navigationRef, useScreenNavigation, useScreenRoute, useWhenInFront } from "@/navigation";
import { FormPage } from "@/platform/formPage";
import { dismissKeyboard } from "@/platform/keyboard";
import { changeUser, useSnackBarStore, useUserStore } from "@/stores";
import { sleep, validator } from "@/utils";

import { useSignUpProgress } from "../shared/signUpProgress";
import { useInviteCode } from "./useInviteCode";

/**
 * Here only the name was refused, so the identity check stays good and another name can be tried
 * straight away.
 */
const NICKNAME_TAKEN = "DUPLICATED_NICK";

/** The keyboard has gone by then. */
const CLOSING_TIME = 250;

/** The answer alone may have been lost: who can sign in after a failure has become a member all the same. */
const becomeMember = async (signUpParams: SignUpParams): Promise<CustomerRow> => {
  // If the sign-up reached the server but its answer was lost, signing in with the same parameters
  // finds the new member. If that fails as well, the first failure is thrown, because it tells why
  // the sign-up didn't work.
  try {
    return (await requestSignUp({ signUpParams })).row;
  } catch (failure) {
    const member = await requestSignIn(signUpParams).catch(() => undefined);
    if (!member) throw failure;
    return member.row;
  }
};

/** The last step of the sign-up; without its parameters the signed-in user changes the nickname here. */
export default function InputNicknameScreen() {
  const navigation = useScreenNavigation();
  const whenInFront = useWhenInFront();
  const { alert, tellFailure } = useDialog();
  // Without parameters this is the change of name, and isReSignUp is false.
  const { signUpParams, isReSignUp = false } = useScreenRoute<"InputNickname">().params ?? {};
  // Fixed at the first render: the name kept from an earlier visit in the sign-up, the user's
  // present one otherwise. Whether something has changed is measured against it.
  const [currentNickname] = useState(() =>
    signUpParams ? useSignUpProgress.getState().nickname : (useUserStore.getState().user?.nick ?? ""),
  );
  const [nickname, setNickname] = useState(currentNickname);
  const { state: restedNickname, setDebouncedState: letRest } = useInputDebounce(currentNickname);
  const { inviteCode, setInviteCode, endInvitation, isRefused } = useInviteCode();
  const [isSending, setIsSending] = useState(false);
  /** With the longest hint so far: what stands below stays where it is. */
  const [nicknameHeight, setNicknameHeight] = useState(0);

  // The hint judges the rested name, so it doesn't flicker while typing. isValid judges the
  // present one, because the button follows the hint and can lag behind: if a good name is spoilt
  // and the button pressed at once, submit still stops.
  const inputMessage = validator("nickname", restedNickname);
  const isValid = validator("nickname", nickname)?.type === "verified";

  useEffect(() => sendView(customOnboardingCategories.SIGNUP_INFO), []);

  // The sign-up keeps the name for whoever looks back at its terms.
  useLeaveQuestion({
    isChanged: !signUpParams && nickname !== currentNickname,
    title: "다음에 수정할까요?",
    description: "",
  });
  const closeKeyboard = () => {
    dismissKeyboard();
    // The promise lets callers wait until the keyboard is down before they leave the screen.
    return sleep(CLOSING_TIME);
  };
  const pressBack = useSingleFlight(async () => {
    await closeKeyboard();
    navigationRef.goBack();
  });
  useBackArrow({ onPress: pressBack });

  const signUp = async (gathered: NonNullable<typeof signUpParams>) => {
    // Not awaited here, so the check of the code runs alongside the sign-up. It is plain false,
    // without a request, for somebody who signs up again or gave no code.
    const isInvited = !isReSignUp && !!inviteCode && requestIsInviteCode(inviteCode);
    // The nickname and the code come after the spread, so they win over fields of the same name
    // gathered earlier.
    const user = await becomeMember({ ...gathered, nickname, inviteCode });
    // Reached only once the person is a member; a failed sign-up keeps the invitation for the next
    // try.
    endInvitation();
    useUserStore.getState().saveUser(user);
    reportSignUp(user);
    const receiveInviteReward = await isInvited;
    // The user is saved before this, so the screens opened now already find somebody signed in.
    whenInFront(() => navigation.openOverTabs("SignUpComplete", { user, receiveInviteReward }));
  };

  const changeNickname = async () => {
    // An unchanged name sends nothing and reports nothing; the screen just closes. If the request
    // fails, the lines after it are skipped and the screen stays open with the typed name.
    if (nickname !== currentNickname) {
      await changeUser(() => requestModifyUser({ nickname }));
      useSnackBarStore.getState().show({ label: strings.CHANGE_NICKNAME_SUCCESS_MESSAGE });
      reportNickname(nickname);
    }
    await closeKeyboard();
    navigation.goBack();
  };

  const submit = useSingleFlight(async () => {
    dismissKeyboard();
    // Needed although the button can be disabled: the keyboard's submit key comes here too,
    // without asking the button.
    if (!isValid) return;
    setIsSending(true);
    try {
      await (signUpParams ? signUp(signUpParams) : changeNickname());
    } catch (failure) {
      const { isUncertain, errorCode, message } = AppError.from(failure);
      // Whoever isn't taken as a member is told why, and not asked to sign in.
      if (signUpParams) void alert(message);
      else tellFailure(failure);
      // The check itself may be what was refused, or have grown too old: from the terms on, it is made anew.
      if (!isUncertain && errorCode !== NICKNAME_TAKEN) useSignUpProgress.setState({ identity: undefined });
    }
    // Reached after success and failure alike, since the catch throws nothing on.
    setIsSending(false);
  });

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <FormPage contentContainerStyle={styles.contents}>
        {signUpParams && (
          <Typography variant="H2_M" color="GRAY11" mb={12} accessibilityRole="header">
            {strings.SET_NICKNAME}
          </Typography>
        )}
        <View
          style={{ minHeight: nicknameHeight }}
          onLayout={({ nativeEvent }) => setNicknameHeight(nativeEvent.layout.height)}
        >
          <InputView
            autoFocus
            label={strings.NICKNAME}
            value={nickname}
            onChangeText={(text) => {
              setNickname(text);
              // Only the debounced copy waits; the field itself must show every letter at once.
              letRest(text);
              // Kept at every keystroke, so the name is there again if this screen is left for the
              // terms and reopened.
              if (signUpParams) useSignUpProgress.setState({ nickname: text });
            }}
            inputMessage={inputMessage}
            onSubmitEditing={signUpParams ? undefined : submit}
          />
        </View>
        {signUpParams && !isReSignUp && (
          <InputView
            label="친구초대 코드"
            placeholder="친구초대 코드(선택)"
            value={inviteCode}
            onChangeText={setInviteCode}
            inputMessage={
              isRefused ? { type: "error", message: "친구초대코드가 올바르지 않습니다 다시 확인해 주세요" } : null
            }
            onSubmitEditing={submit}
          />
        )}
      </FormPage>
      <BottomButton
        label={signUpParams ? strings.NEXT : strings.ACTION_CHANGE}
        disabled={inputMessage?.type !== "verified"}
        isLoading={isSending && !signUpParams}
        onPress={submit}
      />
      <KeyboardSpacer offsetBottom={0} />
      {isSending && signUpParams && <BusyCover />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  contents: { gap: 24, paddingHorizontal: 20, paddingTop: 24, paddingBottom: 20 },
});
