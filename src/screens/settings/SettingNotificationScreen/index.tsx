/*
 * Lets the user choose which notices to receive, and leads on to the quiet window. The account,
 * the terms and the phone's permission are awaited first, behind a loader. A press sends the
 * opposite of the switch's state through changeUser, and the account then says how the switches
 * stand. Only the marketing choice is also held locally while its request runs. The terms decide
 * whether the marketing switch can be used at all.
 */
import { Fragment, useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";

import { customMoreEventCategories, sendClick } from "@/analytics";
import { requestModifyUser, requestMyTerms } from "@/api";
import { Icon, LabelToggleSwitchRow, Loading, Pressable, SafeAreaView, Typography, useBackArrow } from "@/components";
import { colors, strings, typoPresets } from "@/constants";
import { useDialog, useSingleFlight } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { checkPermission } from "@/platform/permissions";
import { queryKeys, useServerQuery } from "@/query";
import { changeUser, useSnackBarStore } from "@/stores";

import { useOwnUser } from "../shared/useOwnUser";
import { DeviceBanner } from "./components/DeviceBanner";
import { type Consent, marketingConsent, messageConsent, serviceConsents } from "./consents";

/** Whether the phone shows what the app sends; nothing until it has answered. */
const useDeviceAlerts = () => {
  // Undefined until the check has ended, which the screen needs to tell waiting from refused;
  // otherwise the banner would flash up on a phone that allows notifications.
  const [isAllowed, setIsAllowed] = useState<boolean>();
  useEffect(() => {
    // A check that fails counts as not allowed, so the loader ends and the banner shows.
    checkPermission("push").then(
      (status) => setIsAllowed(status === "granted"),
      () => setIsAllowed(false),
    );
  }, []);
  return isAllowed;
};

/** Which notices the user wants, and when. */
export default function SettingNotificationScreen() {
  const navigation = useScreenNavigation();
  const { tellFailure } = useDialog();
  const account = useOwnUser()?.account;
  const isDeviceAllowed = useDeviceAlerts();
  const { data: terms, isPending, failureCount } = useServerQuery({ key: queryKeys.myTerms, queryFn: requestMyTerms });
  // If no term is marked as marketing, or the terms aren't there, this is undefined and the
  // marketing switch stays disabled.
  const marketingTerm = terms?.rows.find(({ isMarketing }) => isMarketing);
  /** Shown before the service has taken it, since the row for text messages comes and goes with it. */
  const [newMarketing, setNewMarketing] = useState<boolean>();

  useBackArrow({ event: customMoreEventCategories.NOTIFICATIONSETTING_BACK_BTN });

  /** One at a time, whichever switch it is. */
  const handleToggleSwitch = useSingleFlight(async ({ field, allowed, refused }: Consent, isOn: boolean) => {
    // Only marketing is shown ahead; the other switches keep their state until the account
    // changes.
    if (field === marketingConsent.field) setNewMarketing(!isOn);
    try {
      // isOn is the state before the press. With checkInPushReceivable on, the request carries
      // false for it, and the refused text follows.
      await changeUser(() => requestModifyUser({ [field]: !isOn }));
      // Inside the try and after the await, so the message shows only if the change succeeded.
      useSnackBarStore.getState().show({ label: isOn ? refused : allowed });
    } catch (failure) {
      tellFailure(failure);
    }
    // Gives the word back to the account after success and failure alike, so a refused marketing
    // change falls back to its former state. It must come after the await, or the row would jump
    // back while the request is still running.
    setNewMarketing(undefined);
  });

  // A pending query may still be retrying. The first failure already ends the loader, so trouble
  // with the terms holds back only the marketing switch and not the whole screen.
  const isReading = isPending && failureCount === 0;
  if (!account || isReading || isDeviceAllowed === undefined) {
    return <Loading style={styles.loading} />;
  }

  // Builds the props that all the switch rows have in common. isOn serves both as what is shown
  // and as what a press reverses, so the two can't differ.
  const switchFor = (consent: Consent, isOn: boolean) => ({
    label: consent.label,
    description: consent.description,
    isOn,
    // The click is reported without waiting for the change, whatever its outcome.
    onToggle: () => {
      handleToggleSwitch(consent, isOn);
      sendClick(consent.event);
    },
  });
  // A local false must win over a true in the account, which ?? allows and || would not.
  const wantsMarketing = newMarketing ?? account.marketingPushReceivable;
  // Both ends are needed, the same rule by which the quiet window's own screen sets its switch.
  const isUndisturbed = !!account.disturbForbiddenHHMMStartAt && !!account.disturbForbiddenHHMMEndAt;

  // The row for the quiet window is there only while at least one service notice is on; marketing
  // alone doesn't bring it up.
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <ScrollView>
        {!isDeviceAllowed && <DeviceBanner />}
        <View style={styles.section}>
          {serviceConsents.map((consent, index) => (
            <Fragment key={consent.field}>
              {index > 0 && <View style={[styles.line, styles.lineBelowDescription]} />}
              <LabelToggleSwitchRow {...switchFor(consent, !!account[consent.field])} />
            </Fragment>
          ))}
        </View>
        <View style={styles.band} />
        <View style={styles.section}>
          <Typography variant="H7_M" color="GRAY11" accessibilityRole="header">
            마케팅 정보 수신
          </Typography>
          <Typography variant="BODY9" color="GRAY7" mt={6} mb={16}>
            서비스와 관련된 새로운 소식, 이벤트/프로모션, 고객혜택 등 다양한 정보를 문자 알림, 카카오알림톡, 앱 푸시,
            이메일로 수신하는데 동의합니다. ※마케팅 정보 수신의 경우 [개인정보 마케팅 활용] 약관에 에 동의한 상태에서만
            허용 설정이 가능합니다.
          </Typography>
          <LabelToggleSwitchRow
            labelStyle={typoPresets.H8_M}
            disabled={!marketingTerm?.isAgree}
            {...switchFor(marketingConsent, wantsMarketing)}
          />
          {wantsMarketing && (
            <>
              <View style={styles.line} />
              <LabelToggleSwitchRow
                labelStyle={typoPresets.H8_M}
                {...switchFor(messageConsent, account.messageReceivable)}
              />
            </>
          )}
        </View>
        {serviceConsents.some(({ field }) => account[field]) && (
          <Animated.View entering={FadeIn} exiting={FadeOut}>
            <View style={styles.band} />
            <Pressable
              hitSlop={0}
              onPress={() => {
                navigation.navigate("SettingDoNotDisturb");
                sendClick(customMoreEventCategories.NOTIFICATIONSETTING_DONOTDISTURB_BTN);
              }}
              style={styles.doNotDisturb}
            >
              <Typography variant="H7_M" color="GRAY11" flex={1}>
                {strings.DO_NOT_DISTURB}
              </Typography>
              <Typography variant="BODY6" color="GRAY7">
                {isUndisturbed ? "켬" : "끔"}
              </Typography>
              <Icon name="CHEVRON_RIGHT" />
            </Pressable>
          </Animated.View>
        )}
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * Below a description the line keeps its 14 underneath but only 2 above, since marginTop takes
 * precedence over marginVertical.
 */
const styles = StyleSheet.create({
  loading: { flex: 1, backgroundColor: colors.WHITE },
  section: { paddingHorizontal: 20, paddingVertical: 20 },
  line: { height: 1, marginVertical: 14, backgroundColor: colors.GRAY2 },
  lineBelowDescription: { marginTop: 2 },
  band: { height: 10, backgroundColor: colors.GRAY2 },
  doNotDisturb: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    minHeight: 64,
    paddingLeft: 20,
    paddingRight: 14,
  },
});
