import { customAttendancePuzzleEventCategories as events } from "@/analytics";
import { type TutorialCardKey, tutorialCardKey } from "@/models";

const clicks: Partial<Record<TutorialCardKey, { withPoints: string; without: string }>> = {
  [tutorialCardKey.PERSONAL_SPOT]: {
    withPoints: events.PUZZLE_TUTORIAL_POINT_MYSPOT_BTN,
    without: events.PUZZLE_TUTORIAL_MYSPOT_BTN,
  },
  [tutorialCardKey.CHECK_IN]: {
    withPoints: events.PUZZLE_TUTORIAL_POINT_CHECKIN_BTN,
    without: events.PUZZLE_TUTORIAL_CHECKIN_BTN,
  },
  [tutorialCardKey.NEIGHBORHOOD_SPOT]: {
    withPoints: events.PUZZLE_TUTORIAL_POINT_TOWNSPOT_BTN,
    without: events.PUZZLE_TUTORIAL_TOWNSPOT_BTN,
  },
  [tutorialCardKey.DOCK_ON]: {
    withPoints: events.PUZZLE_TUTORIAL_POINT_STAND_BTN,
    without: events.PUZZLE_TUTORIAL_STAND_BTN,
  },
};

/** What a press on a card is counted as; `isPointOffered` tells of all cards, not of this one. */
export const getCustomEventKey = (key: TutorialCardKey, isPointOffered: boolean) =>
  clicks[key]?.[isPointOffered ? "withPoints" : "without"];
