import type { FieldsOf } from "../model";
import type { CustomerRecord, Media, MediaEntry } from "../records";

export type MissionCommentReply = {
  id: number;
  /** None for a writer who has left. */
  customer?: CustomerRecord;
  body: string;
  createdAt: string;
  isMyComment?: boolean;
};

export type MissionCommentRow = {
  id: number;
  /** None for a writer who has left. */
  nick?: string;
  profileMedia?: Media;
  body: string;
  createdAt: string;
  heartCnt: number;
  hasHeart?: boolean;
  isMyComment?: boolean;
  isParentMissionComment?: boolean;
  childMissionCommentsCount: number;
  childMissionComments?: MissionCommentReply[];
  missionCommentMedias?: MediaEntry[];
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
