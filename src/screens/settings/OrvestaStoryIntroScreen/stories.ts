/*
 * Lists the cards of the story screen in their order, each with its texts, picture, target page
 * and click event.
 */
import { customMoreEventCategories as events } from "@/analytics";
import { images } from "@/assets";
import { missionKeyType } from "@/constants";

/**
 * `as const` keeps each `name` a literal type instead of a plain string. Titles serve as keys and
 * must differ.
 */
export const STORIES = [
  {
    title: "오르베스타 스토리",
    subtitle: "오르베스타을 소개해요",
    image: images.ORVESTA_STORY_ORVESTA_STORY,
    navigation: { name: "OrvestaStory" },
    event: events.ORVESTASTORY_ORVESTA_BTN,
  },
  {
    title: "체크인 스토리",
    subtitle: "체크인을 통해 ",
    image: images.ORVESTA_STORY_CHECK_IN_STORY,
    navigation: { name: "MissionIntro", params: { previous: missionKeyType.SPOT_HARVEST } },
    event: events.ORVESTASTORY_CHECKIN_BTN,
  },
  {
    title: "zuva 스토리",
    subtitle: "길거리를 깨끗하게",
    image: images.ORVESTA_STORY_DOCK_ON_STORY,
    navigation: { name: "MissionIntro", params: { previous: missionKeyType.DOCK_ON } },
    event: events.ORVESTASTORY_STAND_BTN,
  },
] as const;
