/*
 * Draws one comment with its writer's picture, nick and age, and a button for more actions. It
 * holds no state: the press hands the whole comment to the parent, which decides what to offer.
 */
import { StyleSheet, View } from "react-native";

import type { NeighborhoodCommentRow } from "@/api";
import { Avatar, IconButton, Typography } from "@/components";
import { strings } from "@/constants";
import { getSomeTimeAgo } from "@/utils";

type Props = { comment: NeighborhoodCommentRow; onPressMoreButton: (comment: NeighborhoodCommentRow) => void };

export const CommentItem = ({ comment, onPressMoreButton }: Props) => {
  // The customer can be missing, hence the optional access below. An empty nick also falls back on
  // the text for users who have left, because || is used and not ??.
  const { customer, createdAt, description } = comment;
  return (
    <View style={styles.row}>
      <Avatar url={customer?.profileMedia?.largeFullUrl} size={32} />
      <View style={styles.column}>
        <View style={styles.heading}>
          <Typography variant="BODY8" color="GRAY8" numberOfLines={1} style={styles.writer}>
            {`${customer?.nick || strings.EXIT_USER} ${strings.CHAR_DOT} ${getSomeTimeAgo(createdAt)}`}
          </Typography>
          <IconButton name="MORE" label="더보기 메뉴" onPress={() => onPressMoreButton(comment)} />
        </View>
        <Typography variant="BODY6" color="GRAY11">
          {description}
        </Typography>
      </View>
    </View>
  );
};

/**
 * The writer's text may shrink, so a long nick is cut instead of pushing the button out of the
 * row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 8, padding: 20 },
  column: { flex: 1, gap: 4 },
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8, minHeight: 32 },
  writer: { flexShrink: 1 },
});
