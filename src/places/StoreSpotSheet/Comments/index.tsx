/*
 * Lists a store's reviews and leads to writing, editing and deleting them. The reviews and their
 * loading state come from the parent. A press on a review's menu runs change, which waits for the
 * choice in the shared menu sheet and then navigates or calls remove. Failures anywhere along that
 * path end in the one catch at the press, which tells the user.
 */
import { Fragment, useRef } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";

import { requestDeleteStoreSpotComment } from "@/api";
import { LoadFailure } from "@/components";
import { colors } from "@/constants";
import { useDialog } from "@/hooks";
import type { StoreSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { changeWriting } from "@/query";
import { useSnackBarStore } from "@/stores";

import { CommentMoreSheet, type CommentMoreSheetHandle } from "../../sections/comments";
import { EmptyRecords } from "../../sections/EmptyRecords";
import { PostSeparator, PostSkeleton, SectionHeader, WriteButton } from "../../sections/posts";
import { Comment } from "./Comment";

type Props = {
  spot: StoreSpot;
  /** None until they have loaded. */
  comments?: StoreSpot.Comment[];
  /** Why they couldn't be loaded. */
  failure: unknown;
  /**
   * Adds a spinner below the reviews already on show, apart from the first load, which has the
   * skeleton.
   */
  isFetchingNextPage: boolean;
  refetch: () => Promise<unknown>;
};

/** What visitors say about the store, and the way to say something. */
export const Comments = ({ spot, comments, failure, isFetchingNextPage, refetch }: Props) => {
  const navigation = useScreenNavigation();
  const { confirm, tellFailure } = useDialog();
  // One sheet serves the whole list, so show is given the review that it is for.
  const menu = useRef<CommentMoreSheetHandle>(null);

  const remove = async ({ id }: StoreSpot.Comment) => {
    const isSure = await confirm("매장 리뷰를 삭제할까요?", undefined, { altOK: "삭제하기", type: "Error" });
    if (!isSure) return;
    // The order matters: a rejected request leaves this method here, so the cached reviews stay as
    // they were and no success message appears.
    await requestDeleteStoreSpotComment(id);
    changeWriting("storeReview", id, () => undefined);
    useSnackBarStore.getState().show({ label: "삭제되었습니다", position: "top" });
  };
  const change = async (comment: StoreSpot.Comment) => {
    // Closing the menu without one of these two choices, or a sheet that isn't mounted, matches
    // neither branch and nothing happens.
    const action = await menu.current?.show(comment);
    if (action === "Edit") navigation.navigate("StoreSpotComment", { spot, comment });
    if (action === "Delete") await remove(comment);
  };

  // Failure and skeleton are tied to missing comments, so a failure that comes once a list is
  // there doesn't replace it. An empty list is different from a missing one: it gets the
  // invitation to write. Separators start at index 1, so three reviews have two.
  return (
    <View style={styles.section}>
      <SectionHeader title="매장 리뷰">
        <WriteButton label="리뷰 남기기" onPress={() => navigation.navigate("StoreSpotComment", { spot })} />
      </SectionHeader>
      {!comments && (failure ? <LoadFailure failure={failure} onRetry={refetch} /> : <PostSkeleton />)}
      {comments?.length === 0 && <EmptyRecords text="리뷰를 남겨보세요!" />}
      {comments?.map((comment, index) => (
        <Fragment key={comment.id}>
          {index > 0 && <PostSeparator />}
          <Comment comment={comment} onPressMore={() => change(comment).catch(tellFailure)} />
        </Fragment>
      ))}
      {isFetchingNextPage && <ActivityIndicator color={colors.MAIN5} style={styles.loading} />}
      <CommentMoreSheet ref={menu} />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { paddingVertical: 24, paddingHorizontal: 20 },
  loading: { paddingTop: 20 },
});
