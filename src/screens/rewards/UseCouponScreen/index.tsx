/*
 * Takes a four-digit password for one coupon, sends it, and on success moves on to the coupon box.
 * The typed text passes `changePassword`, which alone decides what gets into the state; the button
 * then starts `complete`, which ends in one of three ways: leaving, a message under the field, or
 * an error passed on to `send`.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";

import { AppError, requestFetchDownloadedCoupon, requestUseCoupon } from "@/api";
import {
  BottomButton,
  type InputMessageValue,
  InputView,
  KeyboardSpacer,
  SafeAreaView,
  Typography,
} from "@/components";
import { colors } from "@/constants";
import { useCreateOnce, useFocusOnArrival, useSending } from "@/hooks";
import type { DownloadedCouponRow } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { FormPage } from "@/platform/formPage";
import { dismissKeyboard } from "@/platform/keyboard";
import { downloadedCouponQuery, invalidate, showCouponUsed } from "@/query";
import { useSnackBarStore } from "@/stores";

/**
 * Used for both bounds: longer input is refused, and the button stays disabled below it, so
 * exactly four digits are sent.
 */
const PASSWORD_LENGTH = 4;
const WRONG_PASSWORD = 401;

const DEFAULT: InputMessageValue = { type: "plain", message: "쿠폰 비밀번호 4자리를 입력해 주세요." };
const PASSWORD_FAIL: InputMessageValue = {
  type: "error",
  message: "비밀번호가 올바르지 않습니다. 다시 확인해 주세요.",
};

/** The store's staff takes a coupon in by typing the store's password on the customer's phone. */
export default function UseCouponScreen() {
  const { id } = useScreenRoute<"UseCoupon">().params;
  const navigation = useScreenNavigation();
  const field = useFocusOnArrival();
  const [password, setPassword] = useState("");
  const [message, setMessage] = useState<InputMessageValue | null>(null);
  const { isSending, send } = useSending();
  const doOnce = useCreateOnce<DownloadedCouponRow>();

  // Refuses a change as a whole instead of trimming it: after "12", typing a letter leaves "12",
  // and pasting "12345" into an empty field leaves it empty. The empty text passes the pattern, so
  // the field can be cleared.
  const changePassword = (text: string) => {
    if (!/^\d*$/.test(text) || text.length > PASSWORD_LENGTH) return;
    setPassword(text);
    // Any accepted change also replaces the error of the last attempt; an emptied field shows no
    // message, as its placeholder says the same.
    setMessage(text ? DEFAULT : null);
  };

  // Runs only once the coupon counts as used. The cached coupon is updated before the navigation,
  // and `tabIndex` 1 counts from zero, so it means the second tab.
  const leaveForCouponBox = () => {
    showCouponUsed(id);
    useSnackBarStore.getState().show({ label: "쿠폰사용이 완료되었습니다", position: "top" });
    dismissKeyboard();
    navigation.openOverTabs("Coupons", { tabIndex: 1 });
  };

  const complete = () =>
    send(async () => {
      // The catch surrounds only the request, so a failure in `leaveForCouponBox` is never taken
      // for a failed use.
      try {
        await doOnce({
          contents: password,
          // `deed` is passed on with the request, and only the row of the answer is kept, the same
          // type that `find` returns.
          create: async (deed) => (await requestUseCoupon({ id, couponPassword: password }, deed)).row,
          // One that was used before isn't used again.
          find: async (isNew) => {
            // The coupon exists long before it is used, so `usedAt` stands in for the creation
            // time when judging whether this attempt is the one that went through.
            const { row } = await requestFetchDownloadedCoupon(id);
            return isNew({ createdAt: row.usedAt }) ? row : undefined;
          },
          // Whatever was typed then, the coupon is used.
          correct: async (used) => used,
        });
      } catch (failure) {
        // Returning here ends the callback without an error and without leaving, so the staff can
        // correct the password on the same screen.
        if (AppError.from(failure).statusCode === WRONG_PASSWORD) return setMessage(PASSWORD_FAIL);
        // After any other failure it's open what became of the coupon, so its cached copy is
        // marked as outdated before the error goes on to `send`.
        void invalidate(downloadedCouponQuery(id).key);
        throw failure;
      }
      leaveForCouponBox();
    });

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <FormPage contentContainerStyle={styles.contents}>
        <Typography variant="H7_M" color="GRAY11" mb={8}>
          쿠폰 비밀번호
        </Typography>
        <InputView
          ref={field}
          secureTextEntry
          keyboardType="number-pad"
          placeholder="쿠폰 비밀번호 4자리를 입력해 주세요"
          value={password}
          onChangeText={changePassword}
          inputMessage={message}
        />
      </FormPage>
      <BottomButton
        label="완료"
        disabled={password.length < PASSWORD_LENGTH}
        isLoading={isSending}
        onPress={complete}
      />
      <KeyboardSpacer offsetBottom={0} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ contents: { paddingHorizontal: 20, paddingTop: 24, paddingBottom: 20 } });
