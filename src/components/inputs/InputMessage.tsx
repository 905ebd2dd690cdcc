/*
 * Shows a message with an icon and colour chosen by its type, and hands it to `useAnnouncement`
 * unless it is a plain hint.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { colors } from "@/constants";
import { useAnnouncement } from "@/hooks/useAnnouncement";

import { Icon } from "../primitives/Icon";
import { Typo } from "../primitives/Typo";

export type InputMessageValue = { type: "plain" | "verified" | "error"; message: string };

/**
 * `type` indexes this directly, so each type of `InputMessageValue` needs an entry. `as const`
 * keeps the icon names literal, as a plain string would be too wide a type for `Icon`.
 */
const looks = {
  plain: { icon: "INFO_CIRCLE", color: colors.GRAY8 },
  verified: { icon: "VERIFIED_CIRCLE", color: colors.MAIN5 },
  error: { icon: "ERROR_CIRCLE", color: colors.ERROR },
} as const;

/** An error may say the same as the hint before it. */
const ERROR = "오류";

type Props = { inputMessage?: InputMessageValue | null; style?: StyleProp<ViewStyle> };

/** The line under a field that says what is right or wrong with it. */
export const InputMessage = ({ inputMessage, style }: Props) => {
  // Null and undefined both end up as a plain type without a message, which draws nothing.
  const { type = "plain", message } = inputMessage ?? {};
  const label = type === "error" ? ERROR : undefined;
  // Comes before the early return, as hooks must run on every render. An error is announced with
  // its label in front; for a verified message the missing label joins as an empty string.
  useAnnouncement(type !== "plain" && [label, message].join(" "));
  if (!message) return null;
  const { icon, color } = looks[type];
  return (
    <View style={[styles.row, style]} accessible>
      <Icon name={icon} size={14} label={label} />
      <Typo type="LABEL3" style={[styles.message, { color }]}>
        {message}
      </Typo>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start" },
  message: { flex: 1, marginLeft: 8 },
});
