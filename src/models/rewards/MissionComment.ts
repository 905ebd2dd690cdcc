import type { FieldsOf } from "../model";
import type { CustomerRecord, Media, MediaEntry } from "../records";

export type MissionCommentReply = {
  id: number;
  /** None for a writer who has left. */
  customer?: CustomerRecord | null;
  body: string;
  createdAt: string;
  isMyComment?: boolean | null;
};

export type MissionCommentRow = {
  id: number;
  /** None for a writer who has left. */
  nick?: string | null;
  profileMedia?: Media | null;
  body: string;
  createdAt: string;
  heartCnt: number;
  hasHeart?: boolean | null;
  isMyComment?: boolean | null;
  isParentMissionComment?: boolean | null;
  childMissionCommentsCount: number;
  childMissionComments?: MissionCommentReply[] | null;
  missionCommentMedias?: MediaEntry[] | null;
};

/**
 * A post of the mission community. Its replies stay plain records: the editor tells the two apart by
 * that, since only a post has pictures.
 */
export class MissionComment {
  static fields(row: MissionCommentRow) {
    return {
      id: row.id,
      nick: row.nick,
      profileMedia: row.profileMedia,
      body: row.body,
      createdAt: row.createdAt,
      heartCnt: row.heartCnt,
      hasHeart: row.hasHeart ?? false,
      isMyComment: row.isMyComment ?? false,
      isParentMissionComment: row.isParentMissionComment ?? false,
      childMissionCommentsCount: row.childMissionCommentsCount,
      childMissionComments: row.childMissionComments ?? [],
      missionCommentMedias: row.missionCommentMedias ?? [],
    };
  }
}

export interface MissionComment extends FieldsOf<typeof MissionComment> {}
