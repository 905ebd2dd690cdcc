/*
 * Shows a question about notifications whenever the store names a kind, and hides it when the
 * store says NONE. An effect turns that value into presenting or dismissing the sheet, so opening
 * and closing both go through the store. One kind also needs the marketing terms, which are
 * fetched on opening and must arrive before its buttons appear. Both buttons run their requests
 * through one sender, which reports failures and closes the sheet.
 */
import { useEffect, useRef, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";

import { customNotiReminderEventCategories, sendClick } from "@/analytics";
import { AppError, type MyTermsRow, requestModifyUser, requestMyTerms, requestUpdateMyTerms } from "@/api";
import { colors } from "@/constants";
import { useDialog } from "@/hooks/useDialog";
import { navigationRef } from "@/navigation/navigationRef";
import { useEvent } from "@/platform/useEvent";
import { changeCustomerJson, changeUser, useNotificationReminderSheetStore, useSnackBarStore } from "@/stores";
import { now } from "@/utils";

import { Checkbox } from "../inputs/Checkbox";
import { Button } from "../primitives/Button";
import { Typography } from "../primitives/Typography";
import { useBottomSpace } from "../primitives/useSafeAreaInsets";
import { BottomSheetModal, type SheetModalHandle } from "../sheets/BottomSheetModal";
import { type OpenReminderType, reminders } from "./reminders";

const noMarketingTerms = () => AppError.of({ message: "잘못된 개인정보 마케팅 활용 약관입니다." });

/** Asks to switch a kind of notification on again; opened by naming the kind in its store. */
export const NotificationReminderSheet = () => {
  const { reminderType, setReminderType } = useNotificationReminderSheetStore();
  const sheet = useRef<SheetModalHandle<OpenReminderType>>(null);
  const bottomSpace = useBottomSpace();
  // Kept here and not in the sheet's contents, so the choice outlasts a visit to the terms.
  const [isAgreed, setIsAgreed] = useState(true);
  const [terms, setTerms] = useState<MyTermsRow>();
  // A ref changes at once, while state would wait for the next render and let a quick second press
  // through.
  const isSending = useRef(false);
  const { tellFailure } = useDialog();

  // Only changes the store; the effect below then dismisses the sheet.
  const close = () => setReminderType("NONE");

  const loadTerms = useEvent(async () => {
    try {
      const { rows } = await requestMyTerms();
      const marketing = rows.find(({ isMarketing }) => isMarketing);
      // Lands in the catch below, so a missing document and a failed request are told in the same
      // words.
      if (!marketing) throw noMarketingTerms();
      setTerms(marketing);
    } catch {
      // The question can't be asked without the document, and nothing else would close the sheet.
      if (useNotificationReminderSheetStore.getState().reminderType !== "STORE_WITH_TERMS") return;
      // Reached only while the question that needs the terms is still the current one; a failure
      // that comes later stays silent.
      tellFailure(noMarketingTerms());
      close();
    }
  });

  useEffect(() => {
    if (reminderType === "NONE") return sheet.current?.dismiss();
    sheet.current?.present(reminderType);
    // The sheet is already up by now and shows a spinner until the terms arrive.
    if (reminderType === "STORE_WITH_TERMS") void loadTerms();
  }, [reminderType, loadTerms]);

  /** Both buttons: one request at a time, and the sheet closes however it ends. */
  const send = async (steps: () => Promise<void>) => {
    if (isSending.current) return;
    isSending.current = true;
    try {
      await steps();
    } catch (failure) {
      tellFailure(failure);
    }
    // Runs after success and failure alike, since the catch above takes the error. Without it,
    // later presses would be ignored.
    isSending.current = false;
    close();
  };

  const putOff = async (type: OpenReminderType) => {
    // Saves the moment under this kind's own key. The click is sent only after that has succeeded.
    await changeCustomerJson({ [reminders[type].seenKey]: now().format() });
    sendClick(reminders[type].laterEvent);
  };

  // Kinds with a consent entry in the reminders are switched on right here. The others are put
  // off, which notes the time, and lead to the notification settings.
  const consent = async (type: OpenReminderType) => {
    const { consent: granted, consentEvent } = reminders[type];
    if (granted) {
      if (type === "STORE_WITH_TERMS") {
        // The buttons wait for the terms, so this mostly satisfies the type; it also keeps a
        // consent without a document from being sent.
        if (!terms) throw noMarketingTerms();
        await requestUpdateMyTerms(terms.id, true);
      }
      // Comes after the terms, so if their update fails, the push setting is left alone and no
      // message shows.
      await changeUser(() => requestModifyUser({ [granted.push]: true }));
      useSnackBarStore.getState().show({ label: granted.message, position: "top" });
    } else {
      await putOff(type);
      navigationRef.navigate("SettingNotification");
    }
    // Not reached when a step above throws, so the click counts consents that went through.
    sendClick(consentEvent);
  };

  // The sheet has to make way for the terms screen. Leaving that screen names the kind in the
  // store again, which reopens the question and loads the terms anew.
  const readTerms = ({ id }: MyTermsRow) => {
    close();
    navigationRef.navigate("Terms", {
      id,
      withHistories: false,
      unMountedCallback: () => setReminderType("STORE_WITH_TERMS"),
    });
  };

  return (
    <BottomSheetModal<OpenReminderType>
      ref={sheet}
      backdrop="dim"
      dismissable={false}
      handleComponent={null}
      contentsContainerStyle={{ padding: 20, paddingTop: 28, paddingBottom: bottomSpace + 20 }}
    >
      {(type) => {
        const { heading, text, consentLabel } = reminders[type];
        const needsTerms = type === "STORE_WITH_TERMS";
        // Holds back the whole question, buttons included, so nobody can agree before the document
        // is known. Terms from an earlier opening are still in state and show without a wait.
        if (needsTerms && !terms) return <ActivityIndicator color={colors.MAIN5} style={styles.waiting} />;
        return (
          <>
            <Typography variant="H5_B" color="GRAY11">
              {heading}
            </Typography>
            <Typography variant="BODY6" color="GRAY8" mt={8}>
              {text}
            </Typography>
            {needsTerms && terms && (
              <Checkbox
                checked={isAgreed}
                accessibilityLabel={terms.title}
                setChecked={(checked) => {
                  // Sent when the box is ticked and when it is cleared.
                  sendClick(customNotiReminderEventCategories.PUSHPOPUP_MKT_TERM_CHECK_BTN);
                  setIsAgreed(checked);
                }}
                style={styles.terms}
              >
                <Typography
                  variant="BODY5"
                  color="GRAY11"
                  underline
                  ml={8}
                  onPress={() => readTerms(terms)}
                  accessibilityRole="link"
                >
                  {`${terms.title} (선택)`}
                </Typography>
              </Checkbox>
            )}
            <View style={styles.buttons}>
              <Button
                type="solid-light-gray"
                label="나중에"
                style={needsTerms ? styles.narrow : styles.wide}
                onPress={() => send(() => putOff(type))}
              />
              <Button
                label={consentLabel}
                disabled={needsTerms && !isAgreed}
                style={styles.wide}
                onPress={() => send(() => consent(type))}
              />
            </View>
          </>
        );
      }}
    </BottomSheetModal>
  );
};

/**
 * In the question with terms, the button for later is 120 wide and the other takes the rest;
 * otherwise the two share the row equally.
 */
const styles = StyleSheet.create({
  waiting: { height: 160 },
  terms: { marginTop: 20 },
  buttons: { flexDirection: "row", gap: 12, marginTop: 32 },
  wide: { flex: 1 },
  narrow: { width: 120 },
});
