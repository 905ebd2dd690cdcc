import { useState } from "react";
import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from "react-native";

import { colors, typoPresets } from "@/constants";

import { BusyCover } from "../overlays/BusyCover";
import { IconButton } from "../primitives/IconButton";

type Props = {
  reply: { text: string; setText: (text: string) => void; isSending: boolean; submit: () => unknown };
  placeholder?: string;
  /** The most characters; a change that would pass them isn't taken. */
  limit?: number;
  /** The keyboard's last key sends instead of beginning a line. */
  sendsOnEnter?: boolean;
  style?: StyleProp<ViewStyle>;
};

const LINE = 24;
/** Above and below the text; it belongs to the field, so that a thumb finds that. */
const ROOM = 10;
const LOWEST = LINE + 2 * ROOM;
const HIGHEST = 5 * LINE + 2 * ROOM;
const SEND_SIZE = 28;

/** Where a comment or a reply is written, below those that are there; it grows with the text. */
export const ReplyBar = ({
  reply: { text, setText, isSending, submit },
  placeholder = "댓글을 입력해주세요",
  limit = Infinity,
  sendsOnEnter = false,
  style,
}: Props) => {
  const canSend = text.trim() !== "" && !isSending;
  const [contentHeight, setContentHeight] = useState(LOWEST);
  const height = text ? Math.min(Math.max(contentHeight, LOWEST), HIGHEST) : LOWEST;
  return (
    <View style={[styles.bar, style]}>
      <View style={styles.box}>
        <TextInput
          multiline
          blurOnSubmit={sendsOnEnter}
          onSubmitEditing={sendsOnEnter && canSend ? submit : undefined}
          allowFontScaling={false}
          value={text}
          onChangeText={(changed) => changed.length <= limit && setText(changed)}
          placeholder={placeholder}
          placeholderTextColor={colors.GRAY6}
          accessibilityLabel={placeholder}
          onContentSizeChange={({ nativeEvent }) => setContentHeight(nativeEvent.contentSize.height)}
          style={[styles.field, { height }]}
        />
        <View style={styles.send}>
          <IconButton
            name="SEND"
            label="보내기"
            size={SEND_SIZE}
            color={text ? "MAIN5" : "GRAY4"}
            disabled={!canSend}
            accessibilityState={{ disabled: !canSend, busy: isSending }}
            onPress={submit}
          />
        </View>
      </View>
      {/* Whoever left now would never hear that it couldn't be sent. */}
      {isSending && <BusyCover />}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { paddingTop: 8, paddingHorizontal: 20, paddingBottom: 12, backgroundColor: colors.WHITE },
  box: {
    flexDirection: "row",
    alignItems: "flex-end",
    gap: 12,
    paddingRight: 16,
    borderRadius: 22,
    backgroundColor: colors.GRAY1,
  },
  field: {
    flex: 1,
    minWidth: 0,
    paddingVertical: ROOM,
    paddingLeft: 16,
    paddingRight: 0,
    fontFamily: typoPresets.BODY5.fontFamily,
    fontSize: 16,
    lineHeight: LINE,
    color: colors.GRAY11,
  },
  send: { paddingBottom: (LOWEST - SEND_SIZE) / 2 },
});
