/*
 * Shows a comment as the header of a list of its replies, with a reply bar below and one menu
 * sheet for the comment and the replies alike. The spot and the comment come in as props, while
 * the begun reply, the glow and the fact of deletion are held here. A sent reply first marks the
 * list as expecting one and then enters the comment's replies; the size change that follows
 * scrolls the list to its end.
 */
import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from "react-native-reanimated";

import { requestDeleteComment } from "@/api";
import { images } from "@/assets";
import { Avatar, KeyboardSpacer, Photo, PlacePill, ReplyBar, SafeAreaView } from "@/components";
import { colors } from "@/constants";
import { SharedSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { Comment, CommentMoreSheet, type CommentMoreSheetHandle } from "@/places/sections/comments";
import { keyboardDismissMode } from "@/platform/keyboard";
import { cutText } from "@/utils";

import { GoneComment } from "../GoneComment";
import { useRemoveWriting } from "../useRemoveWriting";
import { useNewReply } from "./useNewReply";
import { useThreadReply } from "./useThreadReply";

type Props = {
  spotId: number;
  commentId: number;
  spot?: SharedSpot;
  comment?: SharedSpot.Comment;
  /** Shown while one of them is missing, as after the end of a session; a begun reply outlasts that. */
  instead?: ReactNode;
  /** The neighbourhood that is told beside each writer. */
  region?: string;
  /** The most characters of a reply. */
  replyLimit?: number;
  /** Draws the eye to the comment. */
  focus?: boolean;
};

/** A comment at a neighbourhood spot with its replies, and the field to add one. */
export const Thread = ({ spotId, commentId, spot, comment, instead, region, replyLimit, focus = false }: Props) => {
  const { navigate, setOptions } = useScreenNavigation();
  const menu = useRef<CommentMoreSheetHandle>(null);
  const { list, followLayout, followSize, expectReply } = useNewReply();
  const [isGone, setIsGone] = useState(false);
  // This hook and the others stand above the early returns: hooks must run in the same order on
  // each render, and the begun text has to survive renders without a spot or comment.
  const reply = useThreadReply({ spotId, commentId, isGone, onSent: expectReply });
  // The glow waits for the comment, so it isn't spent while there is nothing to light up.
  const glow = useGlow(focus && comment !== undefined);

  // Taken apart so that the header is set again when one of these three changes, not whenever
  // `spot` is a new object.
  const { name, owner, media } = spot ?? {};
  useLayoutEffect(() => {
    if (name !== undefined) setOptions({ headerTitle: () => <SpotPill name={name} owner={owner} media={media} /> });
  }, [setOptions, name, owner, media]);

  const remove = useRemoveWriting("spotComment", requestDeleteComment);
  const change = async (chosen: SharedSpot.CommentBase) => {
    const action = await menu.current?.show(chosen);
    // The order matters: nothing is removed unless Delete was chosen, and a failed removal yields
    // false and leaves the thread up. Removing a reply has another id than `commentId`, so the
    // thread stays open.
    if (action === "Delete" && (await remove(chosen)) && chosen.id === commentId) setIsGone(true);
    if (action === "Report") navigate("Report", { id: chosen.id });
    if (action === "Edit") {
      navigate("SharedSpotComment", { spotId, comment: chosen });
    }
  };

  // Checked before the missing props, because a deleted comment may also be missing from them, and
  // `instead` would then show in place of the notice.
  if (isGone) return <GoneComment />;
  if (!spot || !comment) return instead;
  // An extinct spot still shows its thread, but without the bar for replying.
  const isClosed = spot.status === SharedSpot.Status.EXTINCT;
  const rowOf = (shown: SharedSpot.CommentBase) => (
    <Comment comment={shown} region={region} isClosed={isClosed} onPressMore={() => change(shown)} />
  );
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <FlatList
        ref={list}
        data={comment.replies}
        keyExtractor={({ id }) => String(id)}
        ListHeaderComponent={<Animated.View style={[styles.top, glow]}>{rowOf(comment)}</Animated.View>}
        renderItem={({ item, index }) => <View style={[styles.reply, index > 0 && styles.next]}>{rowOf(item)}</View>}
        onLayout={followLayout}
        onContentSizeChange={followSize}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={keyboardDismissMode}
      />
      {!isClosed && <ReplyBar reply={reply} limit={replyLimit} />}
      <KeyboardSpacer offsetBottom={0} />
      <CommentMoreSheet ref={menu} />
    </SafeAreaView>
  );
};

/** Names longer than this are cut to their beginning. */
const LONGEST_NAME = 15;
/**
 * A name of 15 characters stays whole; one of 16 is cut with 12 as the limit and gets three dots.
 */
const shorten = (name = "") => (name.length > LONGEST_NAME ? `${cutText(name, 12)}...` : name);

/** Whose spot it is; while it is nobody's, the spot itself. */
const SpotPill = ({ name, owner, media }: Pick<SharedSpot, "name" | "owner" | "media">) =>
  owner ? (
    <PlacePill text={`${owner.nick}님의 스팟`} picture={<Avatar url={owner.profileMedia?.bufferFullUrl} size={24} />} />
  ) : (
    <PlacePill
      text={shorten(name)}
      picture={<Photo source={media?.bufferFullUrl || images.EMPTY_SHARED_SPOT} style={styles.picture} />}
    />
  );

/** A ground that lights up twice when the screen opens. */
const useGlow = (isWanted: boolean) => {
  const light = useSharedValue(0);
  useEffect(() => {
    if (!isWanted) return;
    // One flash takes 300 ms up, 500 ms of rest and 300 ms down, 1100 ms in all, so two take 2.2
    // seconds. Each ends at 0, which leaves the ground at GRAY1.
    const flash = withSequence(withTiming(1, { duration: 300 }), withDelay(500, withTiming(0, { duration: 300 })));
    light.set(withRepeat(flash, 2));
  }, [isWanted, light]);
  return useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(light.get(), [0, 1], [colors.GRAY1, colors.YELLOW1]),
  }));
};

const styles = StyleSheet.create({
  top: { padding: 20 },
  reply: { marginHorizontal: 20, paddingVertical: 20 },
  next: { borderTopWidth: 1, borderTopColor: colors.GRAY3 },
  picture: { width: 24, height: 24, borderRadius: 12 },
});
