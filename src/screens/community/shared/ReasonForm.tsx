import { useRef, useState } from "react";
import { ScrollView, StyleSheet, TextInput, View } from "react-native";

import type { Report } from "@/api";
import { BottomButton, Gradient, Icon, KeyboardSpacer, Pressable, SafeAreaView, Typography } from "@/components";
import { colors, strings, typoPresets } from "@/constants";
import { useSending } from "@/hooks";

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
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <ScrollView
        ref={list}
        // The field stands last, and stays in view while the keyboard opens.
        onLayout={() => isOther && list.current?.scrollToEnd({ animated: false })}
        contentContainerStyle={styles.list}
        keyboardShouldPersistTaps="handled"
      >
        <View accessibilityRole="radiogroup">
          {reasons.map((text) => (
            <Pressable
              key={text}
              accessibilityRole="radio"
              accessibilityState={{ checked: text === reason }}
              hitSlop={0}
              onPress={() => setReason(text)}
              style={styles.row}
            >
              <Icon name={text === reason ? "ACCEPTED_RADIO" : "RADIO"} />
              <Typography variant="BODY4" color="GRAY11" flex={1}>
                {text}
              </Typography>
            </Pressable>
          ))}
        </View>
        {isOther && (
          <TextInput
            multiline
            // On a small phone it comes up behind the button.
            onLayout={() => list.current?.scrollToEnd()}
            allowFontScaling={false}
            value={detail}
            onChangeText={setDetail}
            maxLength={limit}
            placeholder={strings.REQUEST_PLEASE_ENTER_REASON}
            placeholderTextColor={colors.GRAY6}
            accessibilityLabel={strings.REQUEST_PLEASE_ENTER_REASON}
            style={styles.field}
          />
        )}
      </ScrollView>
      <View>
        <Gradient colors={[colors.WHITE, "#FFFFFF00"]} style={styles.fade} />
        <BottomButton
          label={submitLabel}
          disabled={isOther && !detail}
          isLoading={isSending}
          onPress={() => send(() => onSubmit({ reason, reasonDetail: detail || undefined }))}
        />
      </View>
      <KeyboardSpacer offsetBottom={0} />
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  list: { padding: 20, paddingBottom: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 52 },
  field: {
    height: 160,
    marginTop: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.GRAY3,
    borderRadius: 10,
    fontFamily: typoPresets.BODY5.fontFamily,
    fontSize: 16,
    lineHeight: 24,
    color: colors.GRAY11,
    textAlignVertical: "top",
  },
  fade: { position: "absolute", top: -12, left: 0, right: 0, height: 12 },
});
