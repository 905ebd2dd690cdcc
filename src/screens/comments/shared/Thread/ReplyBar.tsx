/*
 * Draws a growing text field with a send button and keeps no state of its own. Text, sending state
 * and submit all come from the `reply` object, so whoever calls the hook decides how long a begun
 * text lives.
 */
import { StyleSheet, TextInput, View } from "react-native";

import { IconButton } from "@/components";
import { colors, typoPresets } from "@/constants";

import type { useReply } from "./useReply";

type Props = {
  reply: ReturnType<typeof useReply>;
  /** The most characters; a change that would pass them isn't taken. */
  limit?: number;
};

/** Where a reply is written. */
export const ReplyBar = ({ reply: { text, setText, isSending, submit }, limit = Infinity }: Props) => {
  // The button is disabled while sending, which stops a second press. Its colour follows the text
  // alone, so it doesn't turn grey during the request.
  const canSend = text !== "" && !isSending;
  return (
    <View style={styles.bar}>
      <View style={styles.box}>
        <TextInput
          multiline
          allowFontScaling={false}
          value={text}
          onChangeText={(changed) => changed.length <= limit && setText(changed)}
          placeholder="댓글을 입력해주세요"
          placeholderTextColor={colors.GRAY6}
          accessibilityLabel="댓글을 입력해주세요"
          style={styles.field}
        />
        <IconButton
          name="SEND"
          label="보내기"
          size={28}
          color={text ? "MAIN5" : "GRAY4"}
          disabled={!canSend}
          accessibilityState={{ disabled: !canSend, busy: isSending }}
          onPress={submit}
        />
      </View>
    </View>
  );
};

/**
 * One line makes the field 24 + 2 + 2 = 28 high, the same as the button, and the box 28 + 8 + 8 =
 * 44, so a radius of 22 gives round ends. At 120 the field has room for four full lines, and
 * longer text scrolls inside it.
 */
const styles = StyleSheet.create({
  bar: { paddingTop: 8, paddingHorizontal: 20, paddingBottom: 12, backgroundColor: colors.WHITE },
  box: {
    flexDirection: "row",
    alignItems: "flex-end",
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: colors.GRAY1,
  },
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: 28,
    maxHeight: 120,
    paddingVertical: 2,
    fontFamily: typoPresets.BODY5.fontFamily,
    fontSize: 16,
    lineHeight: 24,
    color: colors.GRAY11,
  },
});
