import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";

import { Icon, Pressable, Typography, UnorderedListItem } from "@/components";
import { colors, DOCK_ON_PLUS_TERMS } from "@/constants";
import { openChat } from "@/stores";

/** When points are paid and who may take part, folded away on demand. */
export const Terms = () => {
  const [isOpen, setIsOpen] = useState(true);
  const [{ title }] = DOCK_ON_PLUS_TERMS;
  return (
    <View style={styles.band}>
      <Pressable onPress={() => setIsOpen(!isOpen)} accessibilityState={{ expanded: isOpen }} style={styles.heading}>
        <Typography variant="H7_B" color="GRAY11">
          {title}
        </Typography>
        <Icon name={isOpen ? "CHEVRON_UP" : "CHEVRON_DOWN"} />
      </Pressable>
      {isOpen && (
        <Animated.View entering={FadeIn.duration(150)} style={styles.groups}>
          {DOCK_ON_PLUS_TERMS.map((group, index) => (
            <View key={group.title} style={styles.group}>
              {index > 0 && (
                <Typography variant="H7_B" color="GRAY11" mb={4}>
                  {group.title}
                </Typography>
              )}
              {group.labels.map((label) => (
                <UnorderedListItem key={label} listType="middot" label={label} labelStyle={styles.label} />
              ))}
            </View>
          ))}
          <Pressable onPress={openChat} accessibilityRole="link" style={styles.chat}>
            <Typography variant="H9_M" color="GRAY10">
              채팅 문의하기
            </Typography>
            <Icon name="CHEVRON_RIGHT" size={16} />
          </Pressable>
        </Animated.View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  band: { paddingVertical: 8, paddingHorizontal: 20, paddingBottom: 28, backgroundColor: colors.GRAY1 },
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 48 },
  groups: { gap: 24 },
  group: { gap: 4 },
  label: { color: colors.GRAY8 },
  chat: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: 2, minHeight: 44 },
});
