/*
 * Shows one permission as a name with a bracketed tag, essential or optional, and a description
 * below. It only displays what it is given and asks the system for nothing.
 */
import { StyleSheet, View } from "react-native";

import { Typo } from "@/components";
import { colors, strings } from "@/constants";

/**
 * Leaving out required marks the permission as optional. The flag changes the tag alone.
 */
type Props = { permissionType: string; required?: boolean; description: string };

export const UsesPermissionItem = ({ permissionType, required, description }: Props) => (
  <View style={styles.item}>
    <Typo type="H6_M" style={styles.name}>
      {permissionType}{" "}
      <Typo style={styles.tag}>
        {strings.TEMPLATE_LABEL_WITH_SQUARE_BRACKETS(required ? strings.PREFIX_ESSENTIAL : strings.PREFIX_OPTIONAL)}
      </Typo>
    </Typo>
    <Typo type="BODY7" style={styles.description}>
      {description}
    </Typo>
  </View>
);

const styles = StyleSheet.create({
  item: { gap: 4 },
  name: { color: colors.GRAY11 },
  tag: { color: colors.MAIN5 },
  description: { color: colors.GRAY8 },
});
