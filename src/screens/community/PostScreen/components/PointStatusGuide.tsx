/*
 * Tells how a post's bounty stands, with a sentence chosen by the post's description, which here
 * carries a status code. For one of these statuses a second block leads to the screen where the
 * reason for not paying is entered.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";

import { Typography } from "@/components";
import { colors, postPointStatus } from "@/constants";
import type { Post } from "@/models";
import { useScreenNavigation } from "@/navigation";

/**
 * Shared by two statuses that read alike; the point goes in as it is, so 1500 reads "1500P"
 * without a separator.
 */
const unpaid = (point: number) => `댓글을 아직 선택하지 않았어요.\n댓글을 선택해서 ${point}P를 지급해주세요.`;

/**
 * The record is Partial so that a lookup with any other description is typed as possibly
 * undefined, and the component must check for it.
 */
const texts: Partial<Record<string, (point: number) => string>> = {
  [postPointStatus.PRE_PAID_WRITER]: unpaid,
  [postPointStatus.REASON_ENTERED]: unpaid,
  [postPointStatus.PRE_PAYMENT_OTHER_USER_QNA]: (point) =>
    `질문에 대한 답을 댓글로 남겨주세요.\n댓글이 선택되면 ${point}P를 받을 수 있어요.`,
  [postPointStatus.PRE_PAYMENT_OTHER_USER_PLEASE_DO]: (point) =>
    `요청사항을 수행 완료하고 댓글을 남겨주세요.\n댓글이 선택되면 ${point}P를 받을 수 있어요.`,
  [postPointStatus.PAID]: (point) => `댓글이 선택되어 ${point}P 지급됐어요.`,
  // Takes no point, unlike the others, though it is called with one all the same.
  [postPointStatus.EXPIRED]: () => "해주세요 댓글 선택 기간이 종료됐어요.",
};

/** How a post's bounty stands, and where its writer tells why nobody gets it. */
export const PointStatusGuide = ({ post }: { post: Post }) => {
  const navigation = useScreenNavigation();
  // A post without a description looks up the empty string, which is handled like any unlisted
  // status.
  const text = texts[post.description ?? ""];
  // Both are needed: a status without a bounty has no number to show, and a bounty with an
  // unlisted status has no sentence. A bounty of 0 points still shows, since the check is on the
  // object and not on its point.
  if (!post.postPoint || !text) return null;
  return (
    <View style={styles.block}>
      <View style={styles.state}>
        <Typography variant="H9_M" color="GRAY10" textAlign="center" lineHeight={22}>
          {text(post.postPoint.point)}
        </Typography>
      </View>
      {post.description === postPointStatus.REASON_ENTERED && (
        <TouchableOpacity
          activeOpacity={0.7}
          onPress={() => navigation.navigate("ReportUnpaidReason", { id: post.id })}
          accessibilityRole="button"
          style={styles.reason}
        >
          <Typography variant="H8_M" color="GRAY11" textAlign="center">
            포인트 지급이 어려운 경우 사유를 등록해주세요
          </Typography>
          <Typography variant="BODY7" color="GRAY7" textAlign="center" mt={4}>
            사유를 등록하지 않으면 패널티가 적용됩니다.
          </Typography>
          <View style={styles.pill}>
            <Typography variant="H10_M" color="WHITE">
              사유 등록하기
            </Typography>
          </View>
        </TouchableOpacity>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: 12, marginTop: 16 },
  state: {
    paddingVertical: 12,
    paddingHorizontal: 24,
    borderRadius: 9999,
    backgroundColor: colors.YELLOW1,
  },
  reason: { alignItems: "center", padding: 20, borderRadius: 14, backgroundColor: colors.GRAY1 },
  pill: {
    marginTop: 14,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 9999,
    backgroundColor: colors.GRAY6,
  },
});
