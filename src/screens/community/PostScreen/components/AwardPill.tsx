/*
 * Decides between three outcomes for a comment under a post with a bounty: the paid mark, a button
 * to award it, or nothing. The button starts the flow in useAward.
 */
import { StyleSheet } from "react-native";

import { Icon, Pressable, Typography } from "@/components";
import { colors } from "@/constants";
import type { Post } from "@/models";
import { useUserStore } from "@/stores";

import { PaidPill } from "../../shared/PaidPill";
import { useAward } from "./useAward";

type Props = { comment: Post.ChildPost; post: Post; bounty: Post.PostPoint };

/** Tells whose comment has got the bounty; before that the post's writer gives it away here. */
export const AwardPill = ({ comment, post, bounty }: Props) => {
  const userId = useUserStore(({ user }) => user?.id);
  // Called ahead of the early returns, as hooks must run in the same order on each render.
  const award = useAward({ comment, post, bounty });
  const isReceiver = bounty.receivedPostId === comment.id;
  // A comment written exactly at pointEndedAt is too late, as isBefore is strict; without an end
  // date any time will do.
  const canAward =
    userId !== undefined &&
    userId === post.customerId &&
    !comment.isMine(userId) &&
    comment.customer.id !== undefined &&
    !comment.isBlindedOrReported &&
    !bounty.isPointClosed &&
    (!bounty.pointEndedAt || comment.createdAt.isBefore(bounty.pointEndedAt));
  // Comes before the canAward check, so that every viewer sees the mark, not just the post's
  // writer.
  if (isReceiver) return <PaidPill point={bounty.point} />;
  if (!canAward) return null;
  return (
    <Pressable onPress={() => award()} hitSlop={8} style={styles.pill}>
      <Icon name="POINT_COIN" label="포인트" size={16} />
      <Typography variant="H10_M" color="GRAY10">{`${bounty.point} 지급할래요`}</Typography>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    height: 32,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.GRAY4,
    borderRadius: 16,
    backgroundColor: colors.WHITE,
  },
});
