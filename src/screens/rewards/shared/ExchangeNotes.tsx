/*
 * Shows two fixed notes from `strings` as a dotted list; it takes no props and keeps no state, so
 * a screen can place it anywhere without preparing anything.
 */
import { StyleSheet, View } from "react-native";

import { UnorderedListItem } from "@/components";
import { colors, strings } from "@/constants";

/** What to know about badges that are exchanged for goods. */
export const ExchangeNotes = () => (
  <View style={styles.notes}>
    <UnorderedListItem listType="middot" label={strings.EXCHANGED_BADGES_NOT_REFUND} labelStyle={styles.label} />
    <UnorderedListItem listType="middot" label={strings.HOW_TO_RECEIVE_WAYBILL_NUMBER} labelStyle={styles.label} />
  </View>
);

const styles = StyleSheet.create({ notes: { gap: 4 }, label: { color: colors.GRAY8 } });
