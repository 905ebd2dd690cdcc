/*
 * A form that picks what to report from a drop-down, then one reason from the list that belongs to
 * it, with a free text when the reason is `OTHER`. The drop-down holds an index into `categories`,
 * which yields both the `reportType` for the request and the reasons to show. Sending runs through
 * `useSending`, whose flag lays a cover over the page, and success leads back with a snack bar.
 */
import { useRef, useState } from "react";
import { type ScrollView, StyleSheet } from "react-native";

import { requestReportSharedSpot } from "@/api";
import {
  BottomButton,
  BusyCover,
  DropDown,
  KeyboardSpacer,
  ReasonField,
  ReasonRadios,
  SafeAreaView,
} from "@/components";
import { colors } from "@/constants";
import { useLeaveQuestion, useSending } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { FormPage } from "@/platform/formPage";
import { dismissKeyboard } from "@/platform/keyboard";
import { useSnackBarStore } from "@/stores";

/** The reason that the user may explain. */
const OTHER = "기타";

/**
 * The position counts: the drop-down gets the titles in this order and gives back an index. `as
 * const` keeps each `reportType` a literal instead of a plain string.
 */
const categories = [
  {
    title: "주인 한줄평 신고하기",
    reportType: "OWNER_DESC",
    reasons: [
      "스팸 / 도배글",
      "음란성 내용 및 링크",
      "불법광고",
      "저작권 등 권리 침해",
      "개인정보 노출",
      "욕설, 비방 등 폭력적인 내용",
      OTHER,
    ],
  },
  {
    title: "대표 이미지 신고하기",
    reportType: "SPOT_IMAGE",
    reasons: ["성인 이미지", "혐오 / 불쾌감을 주는 콘텐츠", "저작권 등 권리 침해", OTHER],
  },
] as const;

/** Reports what the owner of a neighbourhood spot has written, or the spot's picture. */
export default function ReportSharedSpotScreen() {
  const navigation = useScreenNavigation();
  const { id } = useScreenRoute<"ReportSharedSpot">().params;
  const [index, setIndex] = useState(0);
  const [reason, setReason] = useState<string>();
  const [detail, setDetail] = useState("");
  const form = useRef<ScrollView>(null);
  const { isSending, send } = useSending();
  const { reportType, reasons } = categories[index];
  // Only written text counts as a change; a chosen reason alone doesn't.
  useLeaveQuestion({
    isChanged: detail !== "",
    title: "작성중인 신고 사유를 취소하시겠어요?",
    description: "지금까지 쓴 내용은 저장되지 않아요.",
  });

  const submit = () => {
    if (!reason) return;
    dismissKeyboard();
    void send(async () => {
      // Text typed under `OTHER` stays in the state when another reason is chosen, so it is left
      // out here unless `OTHER` is the final choice. If the request throws, the two steps after it
      // don't run and the form stays open.
      await requestReportSharedSpot({
        spotGroupId: id,
        reportType,
        reportCategory: reason,
        reportDetail: reason === OTHER ? detail : undefined,
      });
      navigation.goBack();
      useSnackBarStore.getState().show({ label: "신고되었습니다", position: "top" });
    });
  };
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <FormPage ref={form} contentContainerStyle={styles.form} style={styles.fill}>
        <DropDown
          items={categories.map(({ title }) => title)}
          value={index}
          heading="신고 유형"
          onChange={(next) => {
            setIndex(next);
            // The two lists differ, so a reason from the old one might not exist in the new one.
            // Clearing it also disables the button until the user chooses again.
            setReason(undefined);
          }}
        />
        <ReasonRadios
          reasons={reasons.map((text) => ({ value: text, label: text }))}
          chosen={reason}
          onChoose={setReason}
        />
        {reason === OTHER && (
          <ReasonField
            value={detail}
            onChangeText={setDetail}
            // On a small phone it appears below the edge.
            onLayout={() => form.current?.scrollToEnd()}
          />
        )}
      </FormPage>
      <BottomButton label="신고하기" disabled={!reason} isLoading={false} onPress={submit} />
      <KeyboardSpacer offsetBottom={0} />
      {isSending && <BusyCover />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  form: { gap: 12, padding: 20 },
});
