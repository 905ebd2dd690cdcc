/*
 * Reads and writes the neighbourhood's stories and reviews, together with their topics, comments,
 * likes and reports. Each function makes one request from its arguments: the id of an entry goes
 * into the path, the other fields into the query or the body. Rows are handed on as plain data,
 * with no model built from them. No failure is caught here, so a 404 reaches the caller even from
 * a list.
 */
import type { CustomerRecord, MediaEntry } from "@/models";

import type { Deed } from "./client";
import type { Report } from "./reports";
import { requestBody, requestList, requestRemoval } from "./request";

/**
 * The same two values mark an entry, narrow the list and choose which topics are fetched.
 */
export type NeighborhoodType = "Story" | "Review";

/** A story of the neighbourhood, or a review of one of its places. */
export type NeighborhoodRow = {
  id: number;
  type: NeighborhoodType;
  topic: string;
  /** The reviewed place; stories have none. */
  title?: string;
  /** The reviewed place's address within its building. */
  detail?: string;
  description: string;
  lat: number;
  lng: number;
  regionDepth1: string;
  regionDepth2: string;
  regionDepth3: string;
  street: string;
  zibun: string;
  /** None for a user who has left. */
  customer?: CustomerRecord;
  createdAt: string;
  isLiked: boolean;
  totalCommentsCnt: number;
  /**
   * Reading gives whole media entries, while writing takes their ids as
   * neighborhoodCommunityMediaIds, so an editor has to convert between the two.
   */
  neighborhoodCommunityMedias: MediaEntry[];
};

export type NeighborhoodCommentRow = {
  id: number;
  description: string;
  createdAt: string;
  customer?: CustomerRecord;
};

/** What a writer sends: a story has neither `title` nor `detail`. */
export type NeighborhoodBody = Pick<
  NeighborhoodRow,
  | "type"
  | "description"
  | "lat"
  | "lng"
  | "regionDepth1"
  | "regionDepth2"
  | "regionDepth3"
  | "street"
  | "zibun"
  | "topic"
> & { title?: string; detail?: string; neighborhoodCommunityMediaIds: number[] };

/**
 * The query says latitude and longitude where rows and bodies say lat and lng; a position taken
 * from a row must be renamed. Without a type the list isn't narrowed to one kind.
 */
export const requestFetchNeighborhoodCommunities = (query: {
  type?: NeighborhoodType;
  latitude: number;
  longitude: number;
  zoomLevel: number;
}) => requestList<NeighborhoodRow>("/neighborhood-communities", query);

export const requestFetchNeighborhoodCommunity = (id: number) =>
  requestBody<{ row: NeighborhoodRow }>({ method: "get", url: `/neighborhood-communities/${id}` });

export const requestCreateNeighborhoodCommunity = (body: NeighborhoodBody, deed?: Deed) =>
  requestBody<{ row: NeighborhoodRow }>({ method: "post", url: "/neighborhood-communities", requestBody: body, deed });

/**
 * The type limits a change to topic, text and pictures; kind, position and address stay out of it.
 * None of the three is optional, so a caller that edits only the text passes the present topic and
 * media ids along.
 */
export const requestUpdateNeighborhoodCommunity = ({
  id,
  ...body
}: Pick<NeighborhoodBody, "topic" | "description" | "neighborhoodCommunityMediaIds"> & { id: number }) =>
  requestBody<{ row: NeighborhoodRow }>({
    method: "put",
    url: `/neighborhood-communities/${id}`,
    requestBody: body,
  });

export const requestDeleteNeighborhoodCommunity = (id: number): Promise<void> =>
  requestRemoval(`/neighborhood-communities/${id}`);

export const requestFetchNeighborhoodCommunityTopic = (type: NeighborhoodType) =>
  requestList<{ key: string }>("/neighborhood-communities/topics", { type });

/**
 * Liking needs no body, and like its removal it sets isInPlace.
 */
export const requestCreateNeighborhoodCommunityLike = (id: number) =>
  requestBody({ method: "post", url: `/neighborhood-communities/${id}/likes`, isInPlace: true });

export const requestDeleteNeighborhoodCommunityLike = (id: number): Promise<void> =>
  requestRemoval(`/neighborhood-communities/${id}/likes`, { isInPlace: true });

/**
 * Gives the plain list and not a Page, so the caller works out whether more follows: with a count
 * of 25 and the default size of 10, page 3 is the last.
 */
export const requestFetchNeighborhoodCommunityComment = ({
  id,
  page = 1,
  pageSize = 10,
}: {
  id: number;
  page?: number;
  pageSize?: number;
}) => requestList<NeighborhoodCommentRow>(`/neighborhood-communities/${id}/comments`, { page, pageSize });

export const requestCreateNeighborhoodCommunityComment = (
  { id, description }: { id: number; description: string },
  deed?: Deed,
) =>
  requestBody({ method: "post", url: `/neighborhood-communities/${id}/comments`, requestBody: { description }, deed });

/**
 * The id in the report is that of the reported entry; it goes into the path and is left out of the
 * body.
 */
export const requestCreateReportNeighborhoodCommunity = ({ id, ...report }: Report) =>
  requestBody({ method: "post", url: `/neighborhood-communities/${id}/reports`, requestBody: report });
