import { StyleSheet, View } from "react-native";

import { Button, SectionTitle, Typography } from "@/components";

/** Where the spot of a form stands, and the way to another place. */
export const ChosenPlace = ({ address, onChange }: { address: string; onChange: () => void }) => (
  <View>
    <SectionTitle>선택된 스팟 위치</SectionTitle>
    <View style={styles.row}>
      <Typography variant="BODY5" color="GRAY11" flex={1}>
        {address}
      </Typography>
      <Button type="solid-light-gray" size="H_32" label="변경하기" hitSlop={8} onPress={onChange} />
    </View>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center", gap: 12 } });
