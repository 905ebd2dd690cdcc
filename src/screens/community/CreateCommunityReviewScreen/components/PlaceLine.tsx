import { StyleSheet, TextInput, View } from "react-native";

import type { IconName } from "@/assets";
import { Icon, Typography } from "@/components";
import { colors, typoPresets } from "@/constants";
import { cutText } from "@/utils";

const MAX_LENGTH = 30;

type Props = {
  icon: IconName;
  text: string;
  /** Without it the text stands as it is. */
  onChange?: (text: string) => void;
  placeholder?: string;
};

/** What the reviewed place is called, or where in its building it is. */
export const PlaceLine = ({ icon, text, onChange, placeholder }: Props) => (
  <View style={styles.line}>
    <Icon name={icon} />
    {onChange ? (
      <TextInput
        allowFontScaling={false}
        value={text}
        onChangeText={(written) => onChange(cutText(written, MAX_LENGTH))}
        placeholder={placeholder}
        placeholderTextColor={colors.GRAY5}
        accessibilityLabel={placeholder}
        style={styles.field}
      />
    ) : (
      <Typography variant="H7_M" color="GRAY11" numberOfLines={1} flex={1}>
        {text}
      </Typography>
    )}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 56, paddingHorizontal: 20 },
  field: { ...typoPresets.H7_M, flex: 1, minWidth: 0, minHeight: 44, padding: 0, color: colors.GRAY11 },
});
