/*
 * Draws the head of a story or review: avatar, name and age, then whatever the caller puts in,
 * then the menu's button. A writer who is missing or has an empty nick gets the name in
 * strings.EXIT_USER.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import type { NeighborhoodRow } from "@/api";
import { Avatar, IconButton, Typography } from "@/components";
import { strings } from "@/constants";
import { useAsOfNow } from "@/hooks";
import { getSomeTimeAgo } from "@/utils";

type Props = Pick<NeighborhoodRow, "customer" | "createdAt"> & {
  onPressMore: () => void;
  /** Stands before the menu's button. */
  children?: ReactNode;
};

/** Who wrote a story or review, and when, with the button of its menu. */
export const Writer = ({ customer, createdAt, onPressMore, children }: Props) => {
  // The age depends on the current time as well as on createdAt, so it is passed as a function
  // that can be run again.
  const writtenAgo = useAsOfNow(() => getSomeTimeAgo(createdAt));
  return (
    <View style={styles.row}>
      <Avatar url={customer?.profileMedia?.largeFullUrl} size={38} />
      <View style={styles.column}>
        <Typography variant="H10_B" color="GRAY11" numberOfLines={1}>
          {customer?.nick || strings.EXIT_USER}
        </Typography>
        <Typography variant="BODY9" color="GRAY6">
          {writtenAgo}
        </Typography>
      </View>
      {children}
      <IconButton name="MORE" label="더보기 메뉴" onPress={onPressMore} />
    </View>
  );
};

/**
 * The column takes the free width, which pushes the children and the menu to the end of the row
 * and makes a long nick end in one line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  column: { flex: 1, gap: 2 },
});
