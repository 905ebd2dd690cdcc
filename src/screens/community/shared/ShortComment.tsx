/*
 * Lays out an avatar beside a line with the writer, the age of the comment and a menu button, and
 * puts the children it is given below that line. What the menu does is left to onPressMore.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Avatar, IconButton, Typography } from "@/components";
import { strings } from "@/constants";
import { useAsOfNow } from "@/hooks";
import { getSomeTimeAgo, joinWithDots } from "@/utils";

type Props = {
  /** None for one who has left. */
  writer?: { nick?: string };
  pictureUrl?: string;
  createdAt: string;
  onPressMore: () => void;
  /** The text. */
  children: ReactNode;
};

/** A comment that is nothing but its writer and a text. */
export const ShortComment = ({ writer, pictureUrl, createdAt, onPressMore, children }: Props) => {
  // The hook gets a function and not a finished text, so the age can be worked out again later.
  const writtenAgo = useAsOfNow(() => getSomeTimeAgo(createdAt));
  return (
    <View style={styles.row}>
      <Avatar url={pictureUrl} size={32} />
      <View style={styles.column}>
        <View style={styles.heading}>
          <Typography variant="BODY8" color="GRAY8" numberOfLines={1} style={styles.writer}>
            {joinWithDots(writer?.nick || strings.EXIT_USER, writtenAgo)}
          </Typography>
          <IconButton name="MORE" label="더보기 메뉴" onPress={onPressMore} />
        </View>
        {children}
      </View>
    </View>
  );
};

/**
 * The writer's text may shrink and is cut to one line, so a long name leaves room for the button.
 * The heading is at least as high as the avatar, 32.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 8, padding: 20 },
  column: { flex: 1, gap: 4 },
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8, minHeight: 32 },
  writer: { flexShrink: 1 },
});
