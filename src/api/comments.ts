import type { Report } from "./reports";
import { requestBody } from "./request";

/** Writes a comment on a shared spot, or with `parentId` a reply to one. */
export const requestCreateSharedSpotComment = async ({
  spotId,
  body,
  medias,
  parentId,
}: {
  spotId: number;
  body: string;
  medias?: number[];
  parentId?: number;
}): Promise<void> => {
  await requestBody({
    method: "post",
    url: `/spot-groups/${spotId}/comments`,
    requestBody: { description: body, commentMediaIds: medias, parentCommentId: parentId },
  });
};

/** Writes a private note on a spot of one's own. */
export const requestCreatePersonalSpotComment = async ({
  spotId,
  body,
  medias,
}: {
  spotId: number;
  body: string;
  medias?: number[];
}): Promise<void> => {
  await requestBody({
    method: "post",
    url: `/personal-spots/${spotId}/comments`,
    requestBody: { description: body, commentMediaIds: medias },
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

export const requestDeleteComment = (id: number): Promise<object> =>
  requestBody({ method: "delete", url: `/comments/${id}` });

export const requestReportComment = async ({ id, ...report }: Report): Promise<void> => {
  await requestBody({ method: "post", url: `/comments/${id}/reports`, requestBody: report });
};

export const requestLikeComment = async (id: number): Promise<void> => {
  await requestBody({ method: "post", url: `/comments/${id}/likes` });
};

export const requestUnlikeComment = async (id: number): Promise<void> => {
  await requestBody({ method: "delete", url: `/comments/${id}/likes` });
};
