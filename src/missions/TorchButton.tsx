import { StyleSheet, View } from "react-native";

import { Icon, Pressable } from "@/components";
import { colors, radii } from "@/constants";
import { hapticTick } from "@/platform/haptics";

export const TorchButton = ({ isOn, onPress }: { isOn: boolean; onPress: () => void }) => {
  const press = () => {
    hapticTick("medium");
    onPress();
  };
  return (
    <Pressable
      onPress={press}
      onLongPress={press}
      accessibilityRole="switch"
      accessibilityLabel="조명"
      accessibilityState={{ checked: isOn }}
    >
      <View style={[styles.button, isOn && styles.on]}>
        <Icon name="LIGHT" size={32} color={isOn ? "BLACK" : "WHITE"} />
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: {
    width: 72,
    height: 72,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.full,
    backgroundColor: colors.GRAY10,
  },
  on: { backgroundColor: colors.WHITE },
});
