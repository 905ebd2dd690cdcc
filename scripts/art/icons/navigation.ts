/*
 * Draws the symbols of the tab bar and the navigation at 24 by 24 points. Home and gift have
 * filled shapes of their own here, in black for the tab bar and purple for the active state, while
 * the rest come from the kit's symbols through the helpers in draw.ts. Map, menu and point mark
 * the active state with purple and a heavier stroke instead of a fill.
 */
import { ink, line, picture, type Pictures, shape } from "../kit";
import { glyph, solidGlyph } from "./draw";

/**
 * Path coordinates are points of the 24-point picture, not of the 100 box. The door, x 9 to 15, is
 * a notch in the outline itself, so the background shows through.
 */
const solidHome = (color: string) =>
  picture(
    24,
    24,
    shape(
      "M12 3.200q.7 0 1.300.500l7 6q.900.800.900 2v6.800q0 2-2 2H15v-5.500q0-1-1-1h-4q-1 0-1 1v5.500H4.800q-2 0-2-2v-6.800q0-1.200.900-2l7-6q.600-.500 1.300-.500z",
      color,
    ),
  );

/**
 * Four separate blocks with gaps of 1.6 between them, such as x 11.2 to 12.8, read as the ribbon
 * without a second colour. The bow is a stroke of the same 1.6.
 */
const solidGift = (color: string) =>
  picture(
    24,
    24,
    shape(
      "M4 8h7.200v3.600H4q-.900 0-.900-.900V8.900q0-.900.900-.900zM12.800 8H20q.900 0 .900.900v1.800q0 .900-.900.900h-7.200zM4.600 13.200h6.600v7.600H6.100q-1.500 0-1.500-1.500zM12.800 13.200h6.600v6.100q0 1.500-1.500 1.500h-5.100z",
      color,
    ),
    line(
      "M12 7.500Q7.500 7.500 7.500 5.300 8 3.200 10 4.200 11.500 5 12 7.500 12.500 5 14 4.200q2-1 2.500 1.100Q16.500 7.500 12 7.500z",
      color,
      1.6,
    ),
  );

// Each tab has one symbol; the selected tab's is filled or purple.
export const navigation: Pictures = {
  TAB_BAR_HOME: solidHome(ink.black),
  TAB_BAR_MISSION: solidGlyph("pinHole"),
  TAB_BAR_COMMUNITY: solidGlyph("bubble"),
  TAB_BAR_REWARD: solidGift(ink.black),
  TAB_BAR_MORE: glyph("menu", ink.black, 24, 2.6),

  NAV_HOME_ACTIVE: solidHome(ink.purple),
  NAV_HOME_INACTIVE: glyph("home", ink.grey6),
  NAV_MAP_ACTIVE: glyph("map", ink.purple, 24, 2.1),
  NAV_MAP_INACTIVE: glyph("map", ink.grey6),
  NAV_MENU_ACTIVE: glyph("menu", ink.purple, 24, 2.6),
  NAV_MENU_INACTIVE: glyph("menu", ink.grey6),
  NAV_MISSION_ACTIVE: solidGlyph("flag", ink.purple),
  NAV_MISSION_INACTIVE: glyph("flag", ink.grey6),
  NAV_POINT_ACTIVE: glyph("point", ink.purple, 24, 2.3),
  NAV_POINT_INACTIVE: glyph("point", ink.grey6),
  NAV_REWARD_ACTIVE: solidGift(ink.purple),
  NAV_REWARD_INACTIVE: glyph("gift", ink.grey6),
};
