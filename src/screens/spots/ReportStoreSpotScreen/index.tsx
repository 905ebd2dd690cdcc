/*
 * A form that asks for a report type and a written reason about one store, both needed before the
 * button is enabled. On submit the keyboard goes down and the request runs through `useSending`,
 * which also drives the button's loading state. Once the request has succeeded, the screen goes
 * back and a snack bar confirms it.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { requestReportStoreSpot } from "@/api";
import {
  BottomButton,
  KeyboardSpacer,
  ReasonRadios,
  SafeAreaView,
  SectionTitle,
  TextBox,
  Typography,
} from "@/components";
import { colors } from "@/constants";
import { useLeaveQuestion, useSending } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { FormPage } from "@/platform/formPage";
import { dismissKeyboard } from "@/platform/keyboard";
import { useSnackBarStore } from "@/stores";

type ReportType = "WRONG_INFO" | "ETC";

/**
 * Typing `value` as `ReportType` lets the chosen radio go into the state and the request without a
 * cast.
 */
const reportTypes: { value: ReportType; label: string }[] = [
  { value: "WRONG_INFO", label: "잘못된 정보 (실제와 다른 위치, 업종 등)" },
  { value: "ETC", label: "기타" },
];

/** Reports what is wrong with a partner store. */
export default function ReportStoreSpotScreen() {
  const navigation = useScreenNavigation();
  const { id } = useScreenRoute<"ReportStoreSpot">().params;
  const [reportType, setReportType] = useState<ReportType>();
  const [reason, setReason] = useState("");
  const { isSending, send } = useSending();

  // Either field counts as a change. With no type chosen, text that is typed and then erased
  // leaves the form unchanged again.
  useLeaveQuestion({
    isChanged: !!reportType || reason !== "",
    title: "작성중인 신고 사유를 취소하시겠어요?",
    description: "지금까지 쓴 내용은 저장되지 않아요.",
  });

  const submit = () => {
    // Nothing is chosen at first; this also narrows the type, so that the request gets a definite
    // `reportType`.
    if (!reportType) return;
    dismissKeyboard();
    void send(async () => {
      await requestReportStoreSpot({ storeId: id, reportType, reportDetail: reason });
      // Reached only when the request has resolved: a failed one leaves the form and its text in
      // place.
      navigation.goBack();
      useSnackBarStore.getState().show({ label: "신고되었습니다", position: "top" });
    });
  };
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <FormPage contentContainerStyle={styles.form} style={styles.fill}>
        <View style={styles.notice}>
          <Typography variant="BODY7" color="GRAY8">
            매장 스팟 신고 유형과 사유를 필수로 입력해 주세요.
          </Typography>
        </View>
        <View>
          <SectionTitle isRequired>신고 유형</SectionTitle>
          <ReasonRadios reasons={reportTypes} chosen={reportType} onChoose={setReportType} />
        </View>
        <TextBox
          title="신고 사유"
          value={reason}
          onChangeText={setReason}
          limit={500}
          placeholder="500자까지 입력 가능해요"
        />
      </FormPage>
      <BottomButton label="신고하기" disabled={!reportType || !reason} isLoading={isSending} onPress={submit} />
      <KeyboardSpacer offsetBottom={0} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  form: { gap: 28, padding: 20 },
  notice: { padding: 14, borderRadius: 10, backgroundColor: colors.GRAY1 },
});
