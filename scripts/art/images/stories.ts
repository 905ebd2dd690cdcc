import { bulb, flag, scooter, speech, type Pictures } from "../kit";
import { sketch } from "./sketch";

export const stories: Pictures = {
  ORVESTA_STORY_CHECK_IN_STORY: sketch(328, 400, flag()),
  ORVESTA_STORY_DOCK_ON_STORY: sketch(328, 400, scooter()),
  ORVESTA_STORY_ORVESTA_STORY: sketch(328, 400, speech()),
  ORVESTA_STORY_RIDING_STORY: sketch(328, 400, scooter()),
  ORVESTA_STORY1: sketch(328, 400, speech()),
  ORVESTA_STORY2: sketch(328, 400, speech()),
  ORVESTA_STORY3: sketch(328, 400, speech()),
  ORVESTA_STORY4: sketch(328, 400, speech()),
  ORVESTA_STORY5: sketch(328, 400, speech()),
  ORVESTA_STORY6: sketch(328, 400, speech()),
  ORVESTA_STORY7: sketch(328, 400, speech()),
  ORVESTA_STORY8: sketch(328, 400, speech()),
  ORVESTA_STORY9: sketch(328, 400, speech()),
  ORVESTA_TIP1: sketch(328, 400, bulb()),
  ORVESTA_TIP2: sketch(328, 400, bulb()),
  ORVESTA_TIP3: sketch(328, 400, bulb()),
  ORVESTA_TIP4: sketch(328, 400, bulb()),
  ORVESTA_TIP5: sketch(328, 400, bulb()),
  ORVESTA_TIP6: sketch(328, 400, bulb()),
  ORVESTA_TIP7: sketch(328, 400, bulb()),
  ORVESTA_TIP8: sketch(328, 400, bulb()),
  ORVESTA_TIP9: sketch(328, 400, bulb()),
  ORVESTA_TIP10: sketch(328, 400, bulb()),
};
