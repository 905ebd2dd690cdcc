/*
 * Shows one address as a pressable block: the postal code on top, then the `street` and `zibun`
 * texts, each behind a framed tag.
 */
import { StyleSheet, View } from "react-native";

import type { AddressRow } from "@/api";
import { colors, strings } from "@/constants";

import { Pressable } from "../primitives/Pressable";
import { Typography } from "../primitives/Typography";

export const AddressItem = ({ address, onPress }: { address: AddressRow; onPress: () => void }) => (
  <Pressable onPress={onPress} style={styles.block}>
    <Typography variant="H6_M" color="MAIN5">
      {address.zipCode}
    </Typography>
    <Line tag={strings.ADDRESS_STREET} text={address.street} />
    <Line tag={strings.ADDRESS_JIBUN} text={address.zibun} />
  </Pressable>
);

/**
 * `text` may be missing; the tag then still stands, with nothing beside it.
 */
const Line = ({ tag, text }: { tag: string; text?: string }) => (
  <View style={styles.line}>
    <View style={styles.tag}>
      <Typography variant="LABEL3" color="GRAY8">
        {tag}
      </Typography>
    </View>
    <Typography variant="LABEL3" color="GRAY11" flex={1} lineHeight={18}>
      {text}
    </Typography>
  </View>
);

/**
 * The fixed tag width makes both texts start at the same place, 50 points in from the padding (46
 * and a gap of 4), however long the tags are.
 */
const styles = StyleSheet.create({
  block: { padding: 20, backgroundColor: colors.WHITE },
  line: { flexDirection: "row", alignItems: "flex-start", gap: 4, marginTop: 6 },
  tag: {
    alignItems: "center",
    justifyContent: "center",
    width: 46,
    height: 20,
    borderWidth: 1,
    borderColor: colors.GRAY4,
    borderRadius: 4,
  },
});
