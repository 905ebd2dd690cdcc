/*
 * Lists the comments of one shared spot in the order they come in, with a line between neighbours
 * and an invitation when there are none. A press on a comment opens its own page, which gets both
 * the spot and the comment.
 */
import { Fragment } from "react";
import { StyleSheet, View } from "react-native";

import { SharedSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";

import { EmptyRecords } from "../EmptyRecords";
import { PostSeparator } from "../posts";
import { Comment } from "./Comment";

type Props = {
  spot: SharedSpot;
  comments: SharedSpot.Comment[];
  /**
   * Gets the comment whose menu was pressed, so one sheet at the caller can serve the whole list.
   */
  onPressCommentMore: (comment: SharedSpot.Comment) => void;
};

/** What visitors wrote at a shared spot. */
export const Comments = ({ spot, comments, onPressCommentMore }: Props) => {
  const navigation = useScreenNavigation();
  return (
    <View style={styles.list}>
      {!comments.length && <EmptyRecords text="동네 스팟에 첫번째 글을 남겨 보세요." />}
      {comments.map((comment, index) => (
        <Fragment key={comment.id}>
          {index > 0 && <PostSeparator />}
          <Comment
            comment={comment}
            region={comment.region}
            isClosed={spot.status === SharedSpot.Status.EXTINCT}
            onPressMore={() => onPressCommentMore(comment)}
            onOpen={() => navigation.navigate("SharedSpotCommentDetail", { spot, comment })}
          />
        </Fragment>
      ))}
    </View>
  );
};

/**
 * 20 on both sides make the 40 that `Comment` subtracts for its photos. Change them together, or
 * the photos no longer fit their column.
 */
const styles = StyleSheet.create({ list: { paddingHorizontal: 20 } });
