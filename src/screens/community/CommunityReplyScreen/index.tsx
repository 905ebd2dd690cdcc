/*
 * Shows one mission comment with its replies and a bar to write another. The comment comes from a
 * query keyed by its id; useReply sends what is written, and showReply then puts it into the
 * cached comment. The list redraws from that cache, and the growth of its content triggers the
 * scroll to the new reply. The menu and the photos are opened through one ref to
 * MissionCommentTools, which serves the comment and its replies alike.
 */
import { useRef } from "react";
import { ScrollView, StyleSheet } from "react-native";

import { requestCreateMissionComment, requestFetchMissionComment, requestUpdateMissionComment } from "@/api";
import {
  KeyboardSpacer,
  LoadingOrFailure,
  MissionCommentItem,
  MissionCommentTools,
  type MissionCommentToolsHandle,
  ReadMoreTypography,
  ReplyBar,
  SafeAreaView,
} from "@/components";
import { colors } from "@/constants";
import { useOnLeave, useReloadOnFocus, useReply } from "@/hooks";
import { changed } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { dismissKeyboard } from "@/platform/keyboard";
import { queryKeys, useServerQuery } from "@/query";

import { ShortComment } from "../shared/ShortComment";
import { showReply } from "./showReply";

/**
 * Counted in characters of the reply, and passed to useReply as its limit.
 */
const MAX_REPLY = 500;

/** A mission comment with its replies, and the field to add one. */
export default function CommunityReplyScreen() {
  const navigation = useScreenNavigation();
  const { id } = useScreenRoute<"CommunityReply">().params;
  const {
    data: comment,
    error,
    refetch,
  } = useServerQuery({
    key: [queryKeys.missionComment, id],
    queryFn: () => requestFetchMissionComment(id),
    retry: false,
  });
  useReloadOnFocus(refetch);
  useOnLeave(dismissKeyboard);
  // isGone is also true while the comment is still loading, as there is nothing to answer yet.
  // readOwn fetches the comment afresh instead of using the cached one, and keeps only the user's
  // own replies.
  const reply = useReply({
    isGone: !comment,
    maxLength: MAX_REPLY,
    create: (body, deed) => requestCreateMissionComment({ body, parentMissionCommentId: id }, deed),
    readOwn: async () => (await requestFetchMissionComment(id)).childMissionComments.filter((own) => own.isMyComment),
    edit: requestUpdateMissionComment,
    onSent: (sent) => showReply(id, sent),
  });
  const tools = useRef<MissionCommentToolsHandle>(null);

  const page = useRef<ScrollView>(null);
  const replyCount = comment?.childMissionComments.length;
  // Holds the count at the last change of the content's size. It is undefined if the comment
  // wasn't there on the first render.
  const lastCount = useRef(replyCount);
  /** The newest reply stands last. */
  const showNewReply = () => {
    // Going from undefined to 5 is the first load and doesn't scroll; 5 to 6 does. From 6 to 5 a
    // reply has gone, and the page stays put. Opening a long text changes the size but not the
    // count, so it doesn't scroll either.
    const isNew = replyCount !== undefined && lastCount.current !== undefined && replyCount > lastCount.current;
    // Stored even without a scroll, so that after a deletion the next reply is measured against
    // the lower count.
    lastCount.current = replyCount;
    if (isNew) page.current?.scrollToEnd();
  };

  if (!comment) {
    // Stands below the hooks, which must run in the same order on each render, with or without a
    // comment. It covers both waiting and failure.
    return <LoadingOrFailure failure={error} onRetry={refetch} style={styles.wait} />;
  }
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <ScrollView ref={page} keyboardShouldPersistTaps="handled" onContentSizeChange={showNewReply} style={styles.page}>
        <MissionCommentItem
          comment={changed(comment, { childMissionCommentsCount: replyCount })}
          onPressMore={() => tools.current?.openMenu(comment)}
          onPressMedia={(mediaId) => tools.current?.openPhotos(comment, mediaId)}
          style={styles.comment}
        />
        {comment.childMissionComments.map((child) => (
          <ShortComment
            key={child.id}
            writer={child.customer ?? undefined}
            pictureUrl={child.customer?.profileMedia?.mediumFullUrl}
            createdAt={child.createdAt}
            onPressMore={() => tools.current?.openMenu(child)}
          >
            <ReadMoreTypography variant="BODY6" color="GRAY11" line={2} linkColor="GRAY6">
              {child.body}
            </ReadMoreTypography>
          </ShortComment>
        ))}
      </ScrollView>
      <ReplyBar reply={reply} placeholder="댓글을 입력해주세요." sendsOnEnter style={styles.bar} />
      <KeyboardSpacer offsetBottom={0} />
      <MissionCommentTools
        ref={tools}
        onDelete={(entry) => entry.id === id && navigation.goBack()}
        deletedMessage="삭제되었습니다."
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  wait: { flex: 1, justifyContent: "center", backgroundColor: colors.WHITE },
  page: { flex: 1 },
  comment: { backgroundColor: colors.GRAY1 },
  bar: { borderTopWidth: 1, borderTopColor: colors.GRAY3 },
});
