import { StyleSheet, type TextInputProps, View } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";

import { Icon, Pressable, typoPresets } from "@/components";
import { colors, radii } from "@/constants";
import { SheetTextInput } from "@/platform/sheetTextInput";

type Props = TextInputProps & { onClear?: () => void };

/** A round search field with a button that empties it. */
export const SearchInput = ({
  onClear,
  placeholder = "동네 검색",
  value,
  placeholderTextColor = colors.GRAY6,
  autoCapitalize = "none",
  style,
  ...props
}: Props) => {
  const isFilled = !!value;
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(isFilled ? 1 : 0) }));
  return (
    <View style={styles.field}>
      <SheetTextInput
        allowFontScaling={false}
        placeholder={placeholder}
        value={value}
        placeholderTextColor={placeholderTextColor}
        autoCapitalize={autoCapitalize}
        accessibilityLabel={placeholder}
        style={[styles.text, style]}
        {...props}
      />
      <Animated.View style={fade} pointerEvents={isFilled ? "auto" : "none"} aria-hidden={!isFilled}>
        <Pressable onPress={onClear} hitSlop={13} disabled={!isFilled} accessibilityLabel="지우기" style={styles.clear}>
          <Icon name="CLOSE_BASIC" size={12} color="WHITE" />
        </Pressable>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  field: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    height: 40,
    paddingHorizontal: 16,
    borderRadius: radii.full,
    backgroundColor: colors.GRAY1,
  },
  text: { ...typoPresets.LABEL2, flex: 1, minWidth: 0, height: 40, padding: 0, color: colors.GRAY11 },
  clear: {
    alignItems: "center",
    justifyContent: "center",
    width: 18,
    height: 18,
    borderRadius: 9,
    backgroundColor: colors.GRAY8,
  },
});
