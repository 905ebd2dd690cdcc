/*
 * Lists the tutorial cards with their texts and drawn icons. The seeder numbers them from 1 in
 * this order, so a card put in the middle changes the ids of those after it.
 */
import type { TutorialCardKey } from "@/models";

import { flag, house, mapPin, type Picture, picture, place, scooter, station } from "../../../scripts/art/kit";

/**
 * The drawing is 64 wide and starts at 3, which leaves an even margin: 3 + 64 + 3 = 70.
 */
const icon = (art: string): Picture => picture(70, 70, place(art, 3, 3, 64));

type Card = { key: TutorialCardKey; description: string; subDescription: string; icon: Picture };

/** The word "알아보고" begins the second line. */
export const tutorialCards: Card[] = [
  {
    key: "personal-spot",
    description: "내 스팟이 뭔지 알아보고 100P 받기",
    subDescription: "내 스팟",
    icon: icon(house()),
  },
  {
    key: "check-in",
    description: "체크인하는 방법 알아보고 100P 받기",
    subDescription: "체크인",
    icon: icon(mapPin()),
  },
  {
    key: "neighborhood-spot",
    description: "동네 스팟이 뭔지 알아보고 100P 받기",
    subDescription: "동네 스팟",
    icon: icon(flag()),
  },
  {
    key: "dock-on",
    description: "킥보드 심는 방법 알아보고 100P 받기",
    subDescription: "zuva",
    icon: icon(station()),
  },
  {
    key: "dock-on-plus",
    description: "킥보드 타고 심는 방법 알아보고 100P 받기",
    subDescription: "zuva 플러스",
    icon: icon(scooter()),
  },
];
