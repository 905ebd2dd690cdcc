/*
 * Draws a button with an animation and a count for each entry of emotionCounts, and changes the
 * viewer's emotion on a press. The service holds one emotion per viewer, so switching takes a
 * deletion and then a creation. Each accepted step is passed to onReact, and the parent's new post
 * brings back the counts and the highlight.
 */
import { useRef } from "react";
import { StyleSheet, View } from "react-native";

import { customRenewalCommunityEventCategories as events, sendClick } from "@/analytics";
import { requestCreatePostEmotion, requestDeletePostEmotion } from "@/api";
import { lotties } from "@/assets";
import { emotionCounts, Pressable, Typography } from "@/components";
import type { PostLikeType } from "@/constants";
import { useDialog, useSingleFlight } from "@/hooks";
import { getFormattedMaximumCount, type Post } from "@/models";
import { Animation, type AnimationHandle } from "@/platform/animation";
import { invalidate, queryKeys } from "@/query";
import { isMember } from "@/stores";

/**
 * Taken from emotionCounts, so a type added there fails to compile until looks has an entry for
 * it.
 */
type Emotion = (typeof emotionCounts)[number]["type"];

/** The animations have names of their own. */
const looks: Record<Emotion, { animation: keyof typeof lotties; label: string }> = {
  LOVE: { animation: "EMOTION_JOY", label: "좋아요" },
  FUN: { animation: "EMOTION_HYPE", label: "재밌어요" },
  SAD: { animation: "EMOTION_SADNESS", label: "슬퍼요" },
  SURPRISE: { animation: "EMOTION_SURPRISE", label: "놀라워요" },
  HYPE: { animation: "EMOTION_COOL", label: "멋져요" },
};

type Props = {
  post: Post;
  /** After the service has taken a change; without a type the viewer has no emotion any more. */
  onReact: (postId: number, type: PostLikeType | null) => void;
};

/** The five emotions of a post, of which each viewer has one. */
export const EmotionList = ({ post, onReact }: Props) => {
  // change compares with the emotion of this render: the value doesn't turn null when onReact
  // reports the deletion halfway.
  const { id: postId, myLike } = post;
  const { tellFailure } = useDialog();
  const change = useSingleFlight(async (type: Emotion) => {
    if (!isMember()) return;
    try {
      // From LOVE, a press on FUN deletes, reports null, creates and reports FUN. A press on LOVE
      // again stops after the deletion, and with no emotion yet only the creation runs.
      if (myLike) {
        await requestDeletePostEmotion({ postId });
        // Reported before the second request, so that if the creation fails the parent already
        // knows that the old emotion is gone.
        onReact(postId, null);
      }
      if (myLike?.type !== type) {
        await requestCreatePostEmotion({ postId, type });
        onReact(postId, type);
      }
      // Recorded once the requests have succeeded, for taking an emotion back as well as for
      // giving one.
      sendClick(events.COMM_POST_DETAIL_EMOJI_BTN);
    } catch (failure) {
      tellFailure(failure);
      // What the service refuses may have gone.
      void invalidate(queryKeys.post);
    }
  });
  return (
    <View style={styles.row}>
      {emotionCounts.map(({ type, countKey }) => (
        <EmotionButton
          key={type}
          type={type}
          count={post[countKey]}
          isMine={myLike?.type === type}
          onPress={() => change(type)}
        />
      ))}
    </View>
  );
};

/**
 * The unknown return type lets a handler return a promise, which the button doesn't wait for.
 */
type ButtonProps = { type: Emotion; count: number; isMine: boolean; onPress: () => unknown };

const EmotionButton = ({ type, count, isMine, onPress }: ButtonProps) => {
  const animation = useRef<AnimationHandle>(null);
  return (
    <Pressable
      hitSlop={0}
      accessibilityLabel={`${looks[type].label} ${count}`}
      accessibilityState={{ selected: isMine }}
      onPress={() => {
        onPress();
        // Plays at each press without waiting for the service, so it also runs when the change is
        // refused or the viewer isn't a member.
        animation.current?.play();
      }}
      style={styles.emotion}
    >
      <Animation ref={animation} source={lotties[looks[type].animation]} style={styles.picture} />
      <Typography variant="H9_M" color={isMine ? "MAIN5" : "GRAY8"}>
        {getFormattedMaximumCount(count)}
      </Typography>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-between", marginTop: 24 },
  emotion: { flex: 1, alignItems: "center", gap: 4, paddingVertical: 4 },
  picture: { width: 40, height: 40 },
});
