/*
 * Fits a mission comment to the general comment row and adds what its heart does. A press on the
 * heart goes to the service first, and the stored comment changes once that has succeeded. The
 * promise is returned to the row, so it can learn of a failure.
 */
import type { StyleProp, ViewStyle } from "react-native";

import { requestCreateMissionCommentHeart, requestDeleteMissionCommentHeart } from "@/api/missionComments";
import { changed, type MissionComment } from "@/models";
import { changeWriting, isProvisional } from "@/query/writings";
import { isMember } from "@/stores";

import { CommentItem } from "../community/CommentItem";

type Props = {
  comment: MissionComment;
  onPressLike?: () => void;
  onPressMore: () => void;
  /** Without it the replies are only counted. */
  onPressReply?: () => void;
  onPressMedia: (mediaId: number) => void;
  style?: StyleProp<ViewStyle>;
};

/** Fails where no heart is given or taken back, which then shows. */
const giveHeart = async (comment: MissionComment, isGiven: boolean) => {
  // Thrown before any request; as the function is async, the row gets it as a rejected promise.
  if (!isMember()) throw new Error("Guests have no hearts to give");
  await (isGiven ? requestCreateMissionCommentHeart : requestDeleteMissionCommentHeart)(comment);
  // Counted from the comment as it was when pressed: 4 hearts become 5 when one is given and 3
  // when it is taken back.
  const heartCnt = comment.heartCnt + (isGiven ? 1 : -1);
  changeWriting<MissionComment>("missionComment", comment.id, (row) => changed(row, { hasHeart: isGiven, heartCnt }));
};

export const MissionCommentItem = ({ comment, onPressLike, onPressMore, onPressReply, onPressMedia, style }: Props) => (
  <CommentItem
    id={comment.id}
    nickname={comment.nick}
    profileMedia={comment.profileMedia}
    createdAt={comment.createdAt}
    body={comment.body}
    commentMedias={comment.missionCommentMedias}
    isLike={comment.hasHeart}
    likeCount={comment.heartCnt}
    commentChildCount={comment.childMissionCommentsCount}
    actionDisabled={isProvisional(comment.id)}
    onPressLike={(isGiven) => {
      // Told of each press, also one that then fails.
      onPressLike?.();
      return giveHeart(comment, isGiven);
    }}
    onPressMore={onPressMore}
    onPressReply={onPressReply}
    onPressMedia={({ mediaId }) => onPressMedia(mediaId)}
    style={style}
  />
);
