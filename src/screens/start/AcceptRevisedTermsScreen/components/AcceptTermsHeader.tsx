/*
 * Draws the title, the explanation and the box for all terms at the top of the list. The box keeps
 * no tick of its own: the parent works out whether it is checked from the accepted ids, and a
 * press only reports the wanted state.
 */
import { StyleSheet, View } from "react-native";

import { Checkbox, Typography } from "@/components";
import { colors, strings } from "@/constants";

/**
 * Because checked is derived, ticking the last single item ticks this box too, and clearing any
 * item clears it.
 */
type Props = { checked: boolean; onCheckedChange: (checked: boolean) => void };

/** Why the terms come up again, and the box that agrees to all of them. */
export const AcceptTermsHeader = ({ checked, onCheckedChange }: Props) => (
  <View style={styles.header}>
    <Typography variant="H2_M" color="GRAY11">
      {strings.ACCEPT_REVISED_TERMS_TITLE}
    </Typography>
    <Typography variant="BODY8" color="GRAY7" mt={12}>
      {strings.ACCEPT_REVISED_TERMS_DESCRIPTION}
    </Typography>
    <Checkbox
      checked={checked}
      setChecked={onCheckedChange}
      accessibilityLabel={strings.ACCEPT_ALL_TERMS}
      style={styles.all}
    >
      <Typography variant="BODY5" color="GRAY11" ml={12}>
        {strings.ACCEPT_ALL_TERMS}
      </Typography>
    </Checkbox>
  </View>
);

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderBottomColor: colors.GRAY3 },
  all: { height: 56, marginTop: 20 },
});
