import { Image, type ImageProps } from "expo-image";

import type { PuzzleClaimRow } from "@/api";
import { AttendancePuzzleTemplate, build } from "@/models";
import { sleep } from "@/utils";

/** How long a dialog waits for its picture. */
const PATIENCE = 1500;

/** The new piece, or the badge of a finished puzzle, ready to be shown at once; one that takes long comes later. */
export const loadClaimPicture = async (claim: PuzzleClaimRow): Promise<ImageProps["source"]> => {
  const source = claim.isSuccess
    ? build(AttendancePuzzleTemplate, claim.attendancePuzzleTemplate).puzzleBoardImage
    : claim.attendancePuzzle.attendancePuzzleModalMedia?.largeFullUrl;
  if (!source) return undefined;
  return Promise.race([Image.loadAsync(source).catch(() => source), sleep(PATIENCE).then(() => source)]);
};
