import { useRef, useState } from "react";
import { type ScrollView, StyleSheet } from "react-native";

import type { Report } from "@/api";
import { BottomButton, KeyboardSpacer, ReasonField, ReasonRadios, SafeAreaView } from "@/components";
import { colors } from "@/constants";
import { useLeaveQuestion, useSending } from "@/hooks";
import { FormPage } from "@/platform/formPage";

/** The reason that needs words of one's own. */
const OTHER = "기타";

type Props = {
  reasons: readonly string[];
  submitLabel: string;
  /** Of the user's own words. */
  limit?: number;
  /** Sends the report, and leaves the screen; a failure is told here. */
  onSubmit: (report: Omit<Report, "id">) => Promise<void>;
};

/** Why something is reported: one reason of a list, or the user's own. */
export const ReasonForm = ({ reasons, submitLabel, limit, onSubmit }: Props) => {
  const list = useRef<ScrollView>(null);
  const [reason, setReason] = useState(reasons[0]);
  const [detail, setDetail] = useState("");
  const { isSending, send } = useSending();
  const isOther = reason === OTHER;
  useLeaveQuestion({ isChanged: isOther && detail !== "" });
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <FormPage ref={list} contentContainerStyle={styles.list}>
        <ReasonRadios
          reasons={reasons.map((text) => ({ value: text, label: text }))}
          chosen={reason}
          onChoose={setReason}
        />
        {isOther && (
          <ReasonField
            value={detail}
            onChangeText={setDetail}
            maxLength={limit}
            // On a small phone it comes up behind the button.
            onLayout={() => list.current?.scrollToEnd()}
          />
        )}
      </FormPage>
      <BottomButton
        label={submitLabel}
        disabled={isOther && !detail}
        isLoading={isSending}
        onPress={() => send(() => onSubmit({ reason, reasonDetail: detail || undefined }))}
      />
      <KeyboardSpacer offsetBottom={0} />
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  list: { gap: 8, padding: 20, paddingBottom: 12 },
});
