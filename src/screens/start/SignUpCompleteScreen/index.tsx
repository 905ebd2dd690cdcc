/*
 * Shows a check animation and a welcome, with the points received if the member was invited. Both
 * ways out, the timer and the back press, call closeOverTabs, so they lead to the same place. The
 * view event takes its category from the same flag that decides on the points text.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import { StyleSheet, View } from "react-native";

import { customOnboardingCategories, sendView } from "@/analytics";
import { lotties } from "@/assets";
import { SafeAreaView, Typography } from "@/components";
import { colors, INVITE_FRIEND_POINT, strings } from "@/constants";
import { useScreenBackPress } from "@/hooks";
import { navigationRef, useScreenRoute } from "@/navigation";
import { Animation } from "@/platform/animation";
import { formatCurrency } from "@/utils";

/**
 * In milliseconds, counted from the moment the screen gains focus.
 */
const STAY = 2000;

/** Welcomes the new member, and gives way by itself: to a text that was begun before the sign-up, or to the tabs. */
export default function SignUpCompleteScreen() {
  // Without the param the member counts as not invited: no points text, and SIGNUP_FINISH as the
  // event.
  const { receiveInviteReward = false } = useScreenRoute<"SignUpComplete">().params;

  // True marks the press as handled, so closeOverTabs takes the place of the usual step back.
  useScreenBackPress(() => {
    navigationRef.closeOverTabs();
    return true;
  });

  useEffect(() => {
    const { SIGNUP_INVITED_FINISH, SIGNUP_FINISH } = customOnboardingCategories;
    sendView(receiveInviteReward ? SIGNUP_INVITED_FINISH : SIGNUP_FINISH);
  }, [receiveInviteReward]);

  // Focus starts the timer, not the mount: when another screen covers this one the cleanup stops
  // it, and coming back starts the full time again. The callback must stay the same between
  // renders, since a new one would restart the timer.
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(navigationRef.closeOverTabs, STAY);
      return () => clearTimeout(timer);
    }, []),
  );

  return (
    <SafeAreaView backgroundColor={colors.WHITE}>
      <View style={styles.middle}>
        <Animation source={lotties.CHECK} autoPlay loop={false} style={styles.check} />
        <Typography variant="H2_M" color="GRAY11" textAlign="center" mt={20}>
          {strings.WELCOME_TITLE}
        </Typography>
        {receiveInviteReward && (
          <Typography variant="BODY5" color="GRAY8" textAlign="center" mt={12}>
            친구초대를 통한 가입완료{"\n"}
            <Typography inherit bold color="MAIN5">
              {formatCurrency(INVITE_FRIEND_POINT)}
            </Typography>
            포인트를 받았어요.
          </Typography>
        )}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 20, paddingBottom: 40 },
  check: { width: 100, height: 100 },
});
