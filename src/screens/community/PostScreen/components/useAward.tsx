/*
 * Carries out the award of a post's bounty to one comment, from the question to the closing
 * notice. The action reads the balance, asks the writer, makes the award through createOnce, and
 * then marks the cached post as paid before it shows the result and refreshes the user. Failures
 * all end in one catch, where too small a balance gets its own notice and the rest go to
 * tellFailure. The small components at the end draw the contents of these dialogs.
 */
import type { ReactElement, ReactNode } from "react";
import { Image, StyleSheet, View } from "react-native";

import { AppError, requestCreateReceivedPost, requestFetchUser } from "@/api";
import { images } from "@/assets";
import { Icon, Typography } from "@/components";
import { colors, postPointStatus } from "@/constants";
import { useCreateOnce, useDialog, useOutcome, useSingleFlight } from "@/hooks";
import type { Post, PostRow } from "@/models";
import { changeWriting } from "@/query";
import { useUserStore } from "@/stores";
import { formatCurrency } from "@/utils";

import { fetchPost } from "../../shared/reading";

/**
 * Compared with the errorCode of a failure to tell a lack of points from any other trouble.
 */
const TOO_POOR = "ERROR_POINTS_TO_BE_GIVEN_EXCEED_CURRENT_POINTS";

/**
 * A user row without a total counts as 0 points.
 */
const fetchBalance = async (): Promise<number> => (await requestFetchUser()).row.totalPoint ?? 0;

type Award = { awardedPoints: number; remainingPoints: number };
type Options = { comment: Post.ChildPost; post: Post; bounty: Post.PostPoint };

/** Gives a post's bounty to a comment, once its writer has confirmed it. */
export const useAward = ({ comment, post, bounty: { point } }: Options) => {
  const { confirm, tellFailure } = useDialog();
  const { alert } = useOutcome();
  // The alert isn't awaited, so whatever follows a notice runs while it is still open.
  const tell = (notice: ReactElement) => void alert("", notice);
  const createOnce = useCreateOnce<Award>();

  // Looks up on the server whether this award has been made: the post must name this very comment
  // as the receiver, and another receiver or none gives undefined. The result takes the same shape
  // as the create request's answer, with the bounty's point and a freshly read balance.
  const find = async (): Promise<Award | undefined> => {
    const { row } = await fetchPost({ postId: post.id });
    if (row.postPoint?.receivedPostId !== comment.id) return undefined;
    return { awardedPoints: point, remainingPoints: await fetchBalance() };
  };

  return useSingleFlight(async () => {
    try {
      // Stands in when the balance can't be read, so a failed read doesn't stop the award. A known
      // 0 is used too, since ?? passes over only null and undefined; with nothing known the
      // failure goes on to the catch below.
      const known = useUserStore.getState().user?.totalPoint;
      const balance = await fetchBalance().catch((failure) => known ?? Promise.reject(failure));
      const question = <Question nick={comment.customer.nick} point={point} balance={balance} />;
      // Nothing has been created up to here, so declining leaves no trace.
      if (!(await confirm("", question, { altOK: "지급할래요", altCancel: "취소" }))) return;
      const { awardedPoints, remainingPoints } = await createOnce({
        contents: comment.id,
        create: (deed) => requestCreateReceivedPost(comment.id, deed),
        find,
      });
      // Writes the outcome into the cached post without reading it again: the status becomes PAID,
      // by which PointStatusGuide picks its text, and the comment becomes the receiver. A row
      // without a bounty keeps its empty postPoint.
      changeWriting<PostRow>("post", post.id, ({ postPoint, ...row }) => ({
        ...row,
        description: postPointStatus.PAID,
        postPoint: postPoint && { ...postPoint, receivedPostId: comment.id },
      }));
      tell(
        <Notice title={`${formatCurrency(awardedPoints)}P를 지급했어요!`}>
          <Amount label="지급한 포인트" value={awardedPoints} />
          <Amount label="지급 후 남은 포인트" value={remainingPoints} />
        </Notice>,
      );
      // Brings the stored user up to date after the award; the action doesn't wait for it.
      void useUserStore.getState().refetchUser();
    } catch (failure) {
      if (AppError.from(failure).errorCode !== TOO_POOR) return tellFailure(failure);
      // The balance is read anew because the one in the question may have been the stored figure.
      // Should this read fail as well, the first failure is told and not the second.
      try {
        const balance = await fetchBalance();
        tell(
          <Notice title="아쉽지만 포인트가 부족해요" description="포인트를 획득한 후 지급해주세요">
            <Amount label="지급할 포인트" value={point} />
            <Amount label="보유한 포인트" value={balance} />
          </Notice>,
        );
      } catch {
        tellFailure(failure);
      }
    }
  });
};

/**
 * The body of the confirm dialog. It warns that an award can't be taken back, which is why the
 * balance is fetched before asking.
 */
const Question = ({ nick, point, balance }: { nick: string; point: number; balance: number }) => (
  <View style={styles.question}>
    <Typography variant="H5_M" color="GRAY11" textAlign="center">{`${nick}님에게`}</Typography>
    <View style={styles.offer}>
      <Icon name="POINT_COIN" />
      <Typography variant="H5_M" color="GRAY11">{`${point} 지급할래요`}</Typography>
    </View>
    <Image source={images.POINT_GUIDE1} resizeMode="contain" style={styles.picture} />
    <View style={styles.box}>
      <Typography variant="H9_M" color="GRAY10" textAlign="center">
        {`현재 보유 포인트: ${formatCurrency(balance)}P`}
      </Typography>
      <Typography variant="BODY7" color="GRAY7" textAlign="center">
        한번 포인트를 지급하면 취소할 수 없어요.
      </Typography>
    </View>
  </View>
);

type NoticeProps = { title: string; description?: string; children: ReactNode };

/**
 * Shared by the success notice and the one for too few points; the amounts come in as children.
 */
const Notice = ({ title, description, children }: NoticeProps) => (
  <>
    <Typography variant="H5_M" color="GRAY11" textAlign="center">
      {title}
    </Typography>
    {description && (
      <Typography variant="BODY6" color="GRAY8" textAlign="center" mt={8}>
        {description}
      </Typography>
    )}
    <View style={styles.box}>{children}</View>
  </>
);

const Amount = ({ label, value }: { label: string; value: number }) => (
  <View style={styles.amount}>
    <Typography variant="BODY6" color="GRAY8">
      {label}
    </Typography>
    <Typography variant="H8_B" color="GRAY11">
      {`${formatCurrency(value)}P`}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  question: { alignItems: "center" },
  offer: { flexDirection: "row", alignItems: "center", gap: 4, marginTop: 2 },
  picture: { width: "50%", height: "auto", aspectRatio: 171 / 221, marginTop: 16 },
  box: {
    alignSelf: "stretch",
    gap: 8,
    marginTop: 20,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.GRAY1,
  },
  amount: { flexDirection: "row", justifyContent: "space-between" },
});
