import { Fragment } from "react";
import { StyleSheet, View } from "react-native";

import type { SharedSpot } from "@/models";

import { EmptyRecords } from "../EmptyRecords";
import { PostSeparator } from "../posts";
import { Comment } from "./Comment";

type Props = {
  spot: SharedSpot;
  comments: SharedSpot.Comment[];
  onPressCommentMore: (comment: SharedSpot.Comment) => void;
};

/** What visitors wrote at a shared spot. */
export const Comments = ({ spot, comments, onPressCommentMore }: Props) => (
  <View style={styles.list}>
    {!comments.length && <EmptyRecords text="동네 스팟에 첫번째 글을 남겨 보세요." />}
    {comments.map((comment, index) => (
      <Fragment key={comment.id}>
        {index > 0 && <PostSeparator />}
        <Comment spot={spot} comment={comment} onPressMore={() => onPressCommentMore(comment)} />
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({ list: { paddingHorizontal: 20 } });
