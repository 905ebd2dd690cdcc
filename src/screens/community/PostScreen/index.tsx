/*
 * Shows one post as a list: the post as header, its comments and replies as rows, a footer, and
 * the writing bar below. usePost supplies the data, useAnswer the draft and sending, and
 * useScrollToEntry the way to a row. The childPostId route param ties them together: a push or a
 * sent answer sets it, one effect then reads the post anew, and another scrolls to the entry and
 * clears the param.
 */
import { useEffect, useLayoutEffect, useRef, useState } from "react";
import { FlatList, Image, StyleSheet, type TextInput, View } from "react-native";

import { customRenewalCommunityEventCategories as events, sendClick } from "@/analytics";
import { AppError } from "@/api";
import { images } from "@/assets";
import {
  BusyCover,
  ErrorBoundary,
  IconButton,
  type ImageZoomHandle,
  ImageZoomModal,
  KeyboardSpacer,
  LoadingOrFailure,
  Placeholder,
  RefreshControl,
  SafeAreaView,
  SectionBoundary,
  Typography,
  useBackArrow,
} from "@/components";
import { colors } from "@/constants";
import { useEvent, useRefreshControl } from "@/hooks";
import { Post } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { readAnew } from "@/query";
import { isMember } from "@/stores";

import { ActionSheet, type ActionSheetHandle } from "./components/ActionSheet";
import { Comment } from "./components/Comment";
import { Footer } from "./components/Footer";
import { Header } from "./components/Header";
import { InputBar } from "./components/InputBar";
import { useAnswer } from "./useAnswer";
import { usePost } from "./usePost";
import { usePostActions } from "./usePostActions";
import { useScrollToEntry } from "./useScrollToEntry";

/** About as many comments as the screen has room for. */
const FIRST_ROWS = 8;

/** A post with its comments, and the field to add one. */
export default function PostScreen() {
  const navigation = useScreenNavigation();
  const { id, childPostId, isFromSpotGroup } = useScreenRoute<"Post">().params;
  // Shared by useAnswer, which focuses the input and checks its focus, and InputBar, which
  // attaches it.
  const field = useRef<TextInput>(null);
  const sheet = useRef<ActionSheetHandle>(null);

  const { post, comments, error, updatedAt, refetch, showReaction } = usePost(id);
  // Puts each comment right before its replies: A with replies a1 and a2, then B, gives A, a1, a2,
  // B. The scroll hook and the list both work on this order, and its length is the total shown in
  // the header.
  const entries = comments.flatMap((comment) => [comment, ...comment.childPosts]);
  const answer = useAnswer(field, {
    post,
    comments,
    updatedAt,
    // A sent answer takes the same path as a push: the param starts the read and the scroll below.
    onSent: (entryId) => navigation.setParams({ childPostId: entryId }),
  });
  const act = usePostActions();
  const { list, frame, keepRow, onScroll, onScrollToIndexFailed, scrollTo } = useScrollToEntry(entries);
  const refreshControl = useRefreshControl(refetch);

  // A push may name a comment that was written after the last read.
  useEffect(() => {
    // Clearing the param runs this effect again, and the check keeps that run from reading once
    // more.
    if (childPostId !== undefined) readAnew(refetch);
  }, [childPostId, refetch]);
  useEffect(() => {
    // The param is cleared only when scrollTo reports success. Until then it stays, and the effect
    // tries again when the comments change, so an entry that hasn't been read yet is found after
    // the next read.
    if (childPostId !== undefined && scrollTo(childPostId)) navigation.setParams({ childPostId: undefined });
  }, [childPostId, comments, navigation, scrollTo]);

  // Serves the post and its comments alike. The sheet is told to close before the action starts,
  // so that what the action shows doesn't have to share the screen with an open menu.
  const openMenu = useEvent((entry: Post | Post.ChildPost) => {
    if (!isMember()) return;
    const onAction = (action: Parameters<typeof act>[1]) => {
      sheet.current?.close();
      void act(entry, action);
    };
    sheet.current?.present({ post: entry, onAction });
  });
  const isGone = AppError.from(error).statusCode === 404;
  // After a 404 a post read earlier may still be held, so having a post isn't enough to offer its
  // menu.
  const isLoaded = post !== undefined && !isGone;
  const openPostMenu = useEvent(() => post && openMenu(post));
  useBackArrow({ event: events.COMM_POST_DETAIL_BACK_BTN, tintColor: colors.GRAY10 });
  // The header belongs to the navigator, so its button is set through options. As a layout effect
  // this runs before the screen is painted, and it runs again when isLoaded changes.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => isLoaded && <IconButton name="MORE" label="더보기 메뉴" size={32} onPress={openPostMenu} />,
    });
  }, [isLoaded, navigation, openPostMenu]);

  // One viewer serves the post and all comments; it gets the pictures of whichever was pressed
  // last.
  const [pictures, setPictures] = useState<string[]>([]);
  const viewer = useRef<ImageZoomHandle>(null);
  const showPicture = useEvent((urls: string[], index: number) => {
    setPictures(urls);
    viewer.current?.present(index);
  });
  // The press is counted for guests too, while writing begins for members only.
  const addComment = useEvent(() => {
    sendClick(events.COMM_POST_COMMENT_BTN);
    if (isMember()) answer.writeTo();
  });
  // Choosing the comment also focuses the field. The scroll to that comment starts 300 ms later
  // rather than together with the focus, and its result isn't needed, as no route param waits for
  // it.
  const reply = useEvent((comment: Post.ChildPost) => {
    if (!isMember()) return;
    answer.writeTo(comment);
    setTimeout(() => scrollTo(comment.id), 300);
  });

  // Has to come before the check for a missing post: a 404 on the first read leaves no post
  // either, and would otherwise offer a retry.
  if (isGone) return <Placeholder replace="앗! 존재하지 않는 게시글이에요." />;
  // Covers the first read as well as its failure. Once a post is held, a later error other than
  // 404 leaves it on show.
  if (!post) return <LoadingOrFailure failure={error} onRetry={refetch} style={styles.wait} />;
  // A line is drawn between neighbours of the same type, so comment, reply, reply, comment gets a
  // single one, between the replies; the first row has no neighbour before it and gets none. Each
  // comment has its own error boundary with nothing as fallback, so one that fails to render
  // leaves the others standing. The cover at the end lies over the screen while an answer is being
  // sent.
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <View ref={frame} style={styles.frame}>
        <FlatList
          ref={list}
          data={entries}
          // A push finds its comment at once, wherever it stands.
          initialNumToRender={childPostId === undefined ? FIRST_ROWS : entries.length}
          windowSize={5}
          onScrollToIndexFailed={onScrollToIndexFailed}
          onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
          scrollEventThrottle={50}
          keyExtractor={({ depth, id: entryId }) => `${depth}_${entryId}`}
          renderItem={({ item, index }) => (
            <View ref={(row) => keepRow(item.id, row)}>
              {entries[index - 1]?.type === item.type && (
                <View style={[styles.line, item.type === "REPLY" && styles.replyLine]} />
              )}
              <ErrorBoundary subject={item} fallback={null}>
                <Comment
                  entry={item}
                  post={post}
                  onReact={showReaction}
                  onPressMore={openMenu}
                  onPressReply={reply}
                  onPressPicture={showPicture}
                />
              </ErrorBoundary>
            </View>
          )}
          ListHeaderComponent={
            <Header
              post={post}
              commentTotalCount={entries.length}
              onReact={showReaction}
              onPressAddComment={addComment}
              onPressPicture={showPicture}
            />
          }
          ListEmptyComponent={
            <View style={styles.empty}>
              <Image source={images.MAIN_CHARACTER_PLACEHOLDER} style={styles.character} />
              <Typography variant="BODY5" color="GRAY7" mt={12}>
                첫번째 댓글을 남겨 보세요
              </Typography>
            </View>
          }
          ListFooterComponent={
            <SectionBoundary subject={post}>
              <Footer post={post} isFromSpotGroup={isFromSpotGroup} />
            </SectionBoundary>
          }
          keyboardShouldPersistTaps="handled"
          refreshControl={<RefreshControl {...refreshControl} />}
        />
      </View>
      <InputBar field={field} answer={answer} />
      <KeyboardSpacer offsetBottom={0} />
      <ActionSheet ref={sheet} />
      <ImageZoomModal ref={viewer} images={pictures} />
      {answer.isSending && <BusyCover />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  wait: { flex: 1, justifyContent: "center", backgroundColor: colors.WHITE },
  line: { height: 1, backgroundColor: colors.GRAY3 },
  /** Begins where the replies do; left of it their ground goes on. */
  replyLine: { borderLeftWidth: 50, borderLeftColor: colors.GRAY1 },
  empty: { alignItems: "center", paddingVertical: 40 },
  character: { width: 100, height: 100 },
});
