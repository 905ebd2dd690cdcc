import { build, PersonalSpot, type PersonalSpotCommentRow, SharedSpot, type SharedSpotCommentRow } from "@/models";

import type { Deed } from "./client";
import { type Page, pageUntilEmpty } from "./page";
import type { Report } from "./reports";
import { requestBody, requestList, requestRemoval } from "./request";

/** A comment on a shared spot with its replies. */
export const requestFetchSharedSpotComment = async (id: number): Promise<SharedSpot.Comment> => {
  const { row } = await requestBody<{ row: SharedSpotCommentRow }>({ method: "get", url: `/comments/${id}` });
  return build(SharedSpot.Comment, row);
};

const fetchOwn = <Row>(type: "spotGroup" | "personalSpot", page: number): Promise<Page<Row>> =>
  pageUntilEmpty(requestList<Row>("/customers/me/communities", { type, page }), page);

/** What the user has written at shared spots, the newest first. */
export const requestFetchMySharedSpotComments = async (page: number): Promise<Page<SharedSpot.Comment>> => {
  const { rows, ...rest } = await fetchOwn<SharedSpotCommentRow>("spotGroup", page);
  return { ...rest, rows: build(SharedSpot.Comment, rows) };
};

/** The user's notes at the own spots, the newest first. */
export const requestFetchMyPersonalSpotComments = async (page: number): Promise<Page<PersonalSpot.Comment>> => {
  const { rows, ...rest } = await fetchOwn<PersonalSpotCommentRow>("personalSpot", page);
  return { ...rest, rows: build(PersonalSpot.Comment, rows) };
};

/** Writes a comment on a shared spot, or with `parentId` a reply to one. */
export const requestCreateSharedSpotComment = async (
  { spotId, body, medias, parentId }: { spotId: number; body: string; medias?: number[]; parentId?: number },
  deed?: Deed,
): Promise<void> => {
  await requestBody({
    method: "post",
    url: `/spot-groups/${spotId}/comments`,
    requestBody: { description: body, commentMediaIds: medias, parentCommentId: parentId },
    deed,
  });
};

/** Writes a private note on a spot of one's own. */
export const requestCreatePersonalSpotComment = async (
  { spotId, body, medias }: { spotId: number; body: string; medias?: number[] },
  deed?: Deed,
): Promise<void> => {
  await requestBody({
    method: "post",
    url: `/personal-spots/${spotId}/comments`,
    requestBody: { description: body, commentMediaIds: medias },
    deed,
  });
};

// Comments on spots and on neighbourhood stories share these operations.

export const requestEditComment = ({
  commentId,
  body,
  medias,
}: {
  commentId: number;
  body: string;
  /** The ids of all pictures; left out, they stay as they are. */
  medias?: number[];
}): Promise<object> =>
  requestBody({
    method: "put",
    url: `/comments/${commentId}`,
    requestBody: { description: body, commentMediaIds: medias },
  });

export const requestDeleteComment = (id: number): Promise<void> => requestRemoval(`/comments/${id}`);

export const requestReportComment = async ({ id, ...report }: Report): Promise<void> => {
  await requestBody({ method: "post", url: `/comments/${id}/reports`, requestBody: report });
};

export const requestLikeComment = async (id: number): Promise<void> => {
  await requestBody({ method: "post", url: `/comments/${id}/likes`, isInPlace: true });
};

export const requestUnlikeComment = (id: number): Promise<void> =>
  requestRemoval(`/comments/${id}/likes`, { isInPlace: true });
