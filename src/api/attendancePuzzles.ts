import type { AttendancePuzzleTemplateRow, CustomerAttendancePuzzleRow, Media } from "@/models";

import { requestBody, requestList } from "./request";

/** What today's attendance brought. */
export type PuzzleClaimRow = {
  /** The piece completed the board. */
  isSuccess: boolean;
  attendancePuzzle: { position: number; attendancePuzzleModalMedia?: Media };
  attendancePuzzleTemplate: AttendancePuzzleTemplateRow;
};

/** The pieces on the user's board. Their pictures are as large as the board. */
export const requestFetchAttendancePuzzle = async (): Promise<CustomerAttendancePuzzleRow[]> => {
  const { rows } = await requestList<CustomerAttendancePuzzleRow>("/customers/me/attendance-puzzles");
  return rows;
};

/** Claims today's piece. */
export const requestCreateAttendancePuzzle = async (): Promise<PuzzleClaimRow> => {
  const { row } = await requestBody<{ row: PuzzleClaimRow }>({
    method: "post",
    url: "/customers/me/attendance-puzzles",
  });
  return row;
};
