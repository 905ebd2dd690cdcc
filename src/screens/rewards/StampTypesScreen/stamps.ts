/*
 * Holds the constant table of stamp kinds, from which a list makes its rows from top to bottom.
 * Each entry joins the name of an icon with texts out of `strings`, so wording is changed there
 * and the order or the picture here. Titles have to differ from each other, since the list uses
 * them as keys; the picture wouldn't do, as two entries share one.
 */
import type { IconName } from "@/assets";
import { strings } from "@/constants";

/**
 * An `image` that is no icon name doesn't compile. `description` may be left out, as three entries
 * do, and the row then ends after `howToGet`.
 */
type StampType = { image: IconName; imageText: string; title: string; howToGet: string; description?: string };

/** In the order in which they are shown. Renting a kickboard and taking one out are two kinds with one picture. */
export const stamps: StampType[] = [
  {
    image: "STAMP_CHECK_IN",
    imageText: strings.STAMP_TYPE_CHECK_IN_IMAGE_TEXT,
    title: strings.STAMP_TYPE_CHECK_IN_TITLE,
    howToGet: strings.STAMP_TYPE_CHECK_IN_HOW_TO_GET,
    description: strings.STAMP_TYPE_CHECK_IN_DESCRIPTION,
  },
  {
    image: "STAMP_DOCK_OFF",
    imageText: strings.STAMP_TYPE_RENTAL_IMAGE_TEXT,
    title: strings.STAMP_TYPE_RENTAL_TITLE,
    howToGet: strings.STAMP_TYPE_RENTAL_HOW_TO_GET,
    description: strings.STAMP_TYPE_RENTAL_DESCRIPTION,
  },
  {
    image: "STAMP_DOCK_OFF",
    imageText: strings.STAMP_TYPE_DOCK_OFF_IMAGE_TEXT,
    title: strings.STAMP_TYPE_DOCK_OFF_TITLE,
    howToGet: strings.STAMP_TYPE_DOCK_OFF_HOW_TO_GET,
  },
  {
    image: "STAMP_DOCK_ON",
    imageText: strings.STAMP_TYPE_DOCK_ON_IMAGE_TEXT,
    title: strings.STAMP_TYPE_DOCK_ON_TITLE,
    howToGet: strings.STAMP_TYPE_DOCK_ON_HOW_TO_GET,
    description: strings.STAMP_TYPE_DOCK_ON_DESCRIPTION,
  },
  {
    image: "STAMP_GRAPE",
    imageText: strings.STAMP_TYPE_GRAPE_IMAGE_TEXT,
    title: strings.STAMP_TYPE_GRAPE_TITLE,
    howToGet: strings.STAMP_TYPE_GRAPE_HOW_TO_GET,
  },
  {
    image: "STAMP_GO_AROUND_TOWN",
    imageText: strings.STAMP_TYPE_GO_AROUND_TOWN_IMAGE_TEXT,
    title: strings.STAMP_TYPE_GO_AROUND_TOWN_TITLE,
    howToGet: strings.STAMP_TYPE_GO_AROUND_TOWN_HOW_TO_GET,
  },
];
