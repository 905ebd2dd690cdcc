/*
 * Draws a bar that is one link from edge to edge. A press first tells the caller and then opens
 * the chat.
 */
import { StyleSheet } from "react-native";

import { colors } from "@/constants";
import { openChat } from "@/stores/openChat";

import { Icon } from "../primitives/Icon";
import { Pressable } from "../primitives/Pressable";
import { Typography } from "../primitives/Typography";

/** Sends whoever has a question about a fault to people who answer. */
export const ChatBanner = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    onPress={() => {
      // Comes first, so the caller's own step has run by the time the chat is asked for.
      onPress();
      openChat();
    }}
    accessibilityRole="link"
    style={styles.bar}
  >
    <Typography variant="BODY7" color="GRAY8">
      {"오류 문의는 "}
      <Typography variant="H9_B" color="GRAY8">
        고객 문의
      </Typography>
      에 남겨주세요
    </Typography>
    <Icon name="CHEVRON_RIGHT" size={16} />
  </Pressable>
);

/**
 * The height is a minimum, so larger text can make the bar grow.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 20,
    backgroundColor: colors.GRAY1,
  },
});
