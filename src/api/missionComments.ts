/*
 * Sends the requests for mission comments: reading a page or a single one, writing, changing,
 * deleting, liking and reporting. What is read passes through build and reaches the caller as
 * MissionComment objects; pages also go through pageOf, which works out whether another one
 * follows. Every write resolves to nothing, so a caller that wants the new state has to read
 * again.
 */
import { build, MissionComment, type MissionCommentRow } from "@/models";

import type { Deed } from "./client";
import { lastPage, orWhenMissing, type Page, pageOf } from "./page";
import type { Report } from "./reports";
import { requestBody, requestList, requestRemoval } from "./request";

type CommentPage = Promise<Page<MissionComment>>;

/**
 * The same page and pageSize go to the service and to pageOf, because isLast is judged by them.
 * With pageSize 10 and a count of 25, ten rows on page 2 give nextPage 3 and isLast false; five
 * rows on page 3 are fewer than 10 and 25 <= 30, so isLast is true.
 */
const fetchComments = async (url: string, query: { page: number; pageSize: number; customerId?: number }) => {
  const { rows, count } = await requestList<MissionCommentRow>(url, query);
  return pageOf({ rows: build(MissionComment, rows), count }, query.page, query.pageSize);
};

/**
 * A 404 is raised to the caller here, whereas the variant with customer info turns it into an
 * empty last page.
 */
export const requestFetchMissionComments = ({ page = 1, pageSize = 10 } = {}): CommentPage =>
  fetchComments("/mission-comments", { page, pageSize });

/** Also tells what the signed-in user wrote and liked; with `customerId`, only that user's comments. */
export const requestFetchMissionCommentsWithCustomer = ({
  page = 1,
  pageSize = 10,
  customerId,
}: { page?: number; pageSize?: number; customerId?: number } = {}): CommentPage =>
  orWhenMissing(fetchComments("/mission-comments-with-customer-info", { page, pageSize, customerId }), lastPage(page));

export const requestFetchMissionComment = async (id: number): Promise<MissionComment> => {
  const { row } = await requestBody<{ row: MissionCommentRow }>({ method: "get", url: `/mission-comments/${id}` });
  return build(MissionComment, row);
};

/** A comment has the ids of its pictures as text; a reply has the comment that it answers. */
export type MissionCommentDraft = {
  body: string;
  missionCommentMediaIds?: string[];
  parentMissionCommentId?: number;
};

export const requestCreateMissionComment = async (draft: MissionCommentDraft, deed?: Deed): Promise<void> => {
  await requestBody({ method: "post", url: "/mission-comments", requestBody: draft, deed });
};

export const requestUpdateMissionComment = async ({
  id,
  body,
  missionCommentMediaIds,
}: {
  id: number;
  body: string;
  missionCommentMediaIds?: string[];
}): Promise<void> => {
  await requestBody({
    method: "put",
    url: `/mission-comments/${id}`,
    requestBody: { body, missionCommentMediaIds },
  });
};

export const requestDeleteMissionComment = ({ id }: { id: number }): Promise<void> =>
  requestRemoval(`/mission-comments/${id}`);

/**
 * Giving and taking back a heart share one path, and both set isInPlace, which no other request
 * here does.
 */
export const requestCreateMissionCommentHeart = async ({ id }: { id: number }): Promise<void> => {
  await requestBody({ method: "post", url: `/mission-comments/${id}/hearts`, isInPlace: true });
};

export const requestDeleteMissionCommentHeart = ({ id }: { id: number }): Promise<void> =>
  requestRemoval(`/mission-comments/${id}/hearts`, { isInPlace: true });

/**
 * The id is split off for the path; the rest of the report is the body.
 */
export const requestUpdateMissionCommentReport = async ({ id, ...report }: Report): Promise<void> => {
  await requestBody({ method: "post", url: `/mission-comments/${id}/reports`, requestBody: report });
};
