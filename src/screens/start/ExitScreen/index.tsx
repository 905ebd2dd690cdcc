/*
 * Lets the person end the account after ticking that the notes were read and confirming in a
 * dialog. The call to end it and the look-up behind it share one test for an account that is gone,
 * so a lost answer can still be recognised as success. Only after that are the local user cleared,
 * a sign-in sheet dismissed and the goodbye told. Taps along the way are reported to analytics,
 * each step with its own event.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { customMoreEventCategories, sendClick, sendView } from "@/analytics";
import { AppError, requestExit, requestFetchUser } from "@/api";
import { BottomBar, Button, Icon, Pressable, SafeAreaView, Typography, useBackArrow } from "@/components";
import { colors, strings } from "@/constants";
import { newCreateOnce, useDialog, useSingleFlight } from "@/hooks";
import { navigationRef } from "@/navigation";
import { tellAnywhere, useBottomSheetModalStore, useUserStore } from "@/stores";

/**
 * Leads to the home tab, since the account this screen was about no longer exists.
 */
const startAnew = () => {
  sendClick(customMoreEventCategories.ACCOUNT_RESIGN_DONE_POPUP_BTN);
  navigationRef.navigate("MainTab", { screen: "Home" });
};

const tellGoodbye = () => {
  sendView(customMoreEventCategories.ACCOUNT_RESIGN_DONE_POPUP);
  // It can't be dismissed, so the button is the way on, and with it comes the move to the home
  // tab.
  tellAnywhere({
    title: strings.EXIT_SUCCESS_MESSAGE,
    dismissable: false,
    actions: [{ label: strings.SUBMIT, onPress: startAnew }],
  });
};

/** Who has no account any more is nobody to the service. */
const isNobody = (failure: unknown) => {
  // Both conditions are needed. A 401 without an error code means nobody; a 401 with a code, or a
  // 500, is an ordinary failure and is passed on.
  const { statusCode, errorCode } = AppError.from(failure);
  return statusCode === 401 && errorCode === undefined;
};

/**
 * Turns the look-up round: a user who is found gives undefined, meaning not gone yet, and a
 * missing one gives true. Any other failure stays a failure, as it proves neither.
 */
const findGone = () =>
  requestFetchUser().then(
    () => undefined,
    (failure) => (isNobody(failure) ? true : Promise.reject(failure)),
  );

/** The session was good a moment ago: where the connection breaks, the system itself sends the call again. */
const exit = () => requestExit().catch((failure) => (isNobody(failure) ? undefined : Promise.reject(failure)));

/** Ends the account, after everything that goes with it has been read. */
export default function ExitScreen() {
  const [isAgreed, setIsAgreed] = useState(false);
  const [isSending, setIsSending] = useState(false);
  const { tell, tellFailure } = useDialog();

  useBackArrow({ event: customMoreEventCategories.ACCOUNT_RESIGN_BACK_BTN });

  // Runs once the dialog is confirmed. The first request must stay ahead of the exit: it fails
  // into the catch for a session that has run out, whereas exit would take the same 401 for
  // success.
  const leave = useSingleFlight(async () => {
    sendClick(customMoreEventCategories.ACCOUNT_RESIGN_ASK_POPUP_BTN);
    setIsSending(true);
    try {
      // At every try: a session that has run out since the last one would look like an account that has gone.
      await requestFetchUser();
      // create ends the account and find tells whether it is gone already. Both read a 401 without
      // a code as done, which holds only because the user was fetched just before.
      await newCreateOnce<unknown>()({ contents: "exit", create: exit, find: findGone });
      // Only now, as a failure above must leave the person signed in and able to try again.
      useUserStore.getState().clearUser();
      // Another call may have met the end of the account before, and have taken it for that of a session.
      useBottomSheetModalStore.getState().dismissSignInModal();
      tellGoodbye();
    } catch (failure) {
      tellFailure(failure);
      // Reset after a failure only. After success the button stays disabled, so nobody can send
      // the request again behind the goodbye.
      setIsSending(false);
    }
  });

  // The button doesn't end anything yet; it opens the question, and only its first action goes on
  // to leave.
  const ask = () => {
    sendClick(customMoreEventCategories.ACCOUNT_RESIGN_CONFIRM_BTN);
    tell({
      title: strings.EXIT_CONFIRM_MESSAGE,
      actions: [
        { label: strings.SUBMIT, onPress: leave },
        {
          label: strings.CANCEL,
          // Cancelling is only reported; the tick stays, so the person can press the button again.
          onPress: () => sendClick(customMoreEventCategories.ACCOUNT_RESIGN_ASK_POPUP_CANCEL_BTN),
        },
      ],
    });
  };

  const toggleAgreed = () => {
    sendClick(customMoreEventCategories.ACCOUNT_RESIGN_CHECK_BTN);
    setIsAgreed(!isAgreed);
  };

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <ScrollView contentContainerStyle={styles.contents}>
        <Typography variant="H2_M" color="GRAY11">
          {strings.EXIT_TITLE}
        </Typography>
        <Typography variant="BODY5" color="GRAY8" mt={12}>
          {strings.EXIT_SUB_TITLE}
        </Typography>
        <View style={styles.notes}>
          {strings.EXIT_TERMS.map((note, index) => (
            <View key={note} style={styles.note}>
              <Typography variant="BODY6" color="GRAY9">
                {index + 1}.{" "}
              </Typography>
              <Typography variant="BODY6" color="GRAY9" flex={1}>
                {note}
              </Typography>
            </View>
          ))}
        </View>
      </ScrollView>
      <BottomBar>
        <Pressable
          onPress={toggleAgreed}
          accessibilityRole="checkbox"
          accessibilityState={{ checked: isAgreed }}
          style={styles.agreement}
        >
          <Icon name={isAgreed ? "ACCEPTED_CHECK" : "CHECK"} />
          <Typography variant="H8_M" color="GRAY11" flex={1}>
            {strings.EXIT_TERMS_AGREE}
          </Typography>
        </Pressable>
        <Button label="탈퇴하기" disabled={!isAgreed || isSending} isLoading={isSending} onPress={ask} />
      </BottomBar>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  contents: { paddingHorizontal: 20, paddingTop: 24, paddingBottom: 20 },
  notes: { gap: 16, marginTop: 24, padding: 20, borderRadius: 12, backgroundColor: colors.GRAY1 },
  note: { flexDirection: "row" },
  agreement: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 56,
    borderTopWidth: 1,
    borderTopColor: colors.GRAY3,
  },
});
