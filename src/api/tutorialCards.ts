import type { Media, TutorialCardKey } from "@/models";

import { requestBody, requestList } from "./request";

/** A guide to one feature, which pays points when it is first completed. */
export type TutorialCardRow = {
  id: number;
  key: TutorialCardKey;
  isSuccess: boolean;
  isPointAvailable: boolean;
  description: string;
  subDescription: string;
  tutorialCardIconMedia: Media;
};

export const requestFetchTutorialCards = async (): Promise<TutorialCardRow[]> => {
  const { rows } = await requestList<TutorialCardRow>("/customers/me/tutorial-cards");
  return rows;
};

export const requestCreateTutorialComplete = async (id: number): Promise<{ isWatchedAllTutorials: boolean }> => {
  const { row } = await requestBody<{ row: { isWatchedAllTutorials: boolean } }>({
    method: "post",
    url: `/customers/me/tutorial-cards/${id}`,
  });
  return row;
};
