/*
 * Adds any number of places and kickboards to the map, to see it crowded. Places are made first
 * and boards after them from the same run of random numbers, so changing the number of places also
 * moves the boards. Places are stored here directly, while boards go through addKickboard, which
 * gives them their ids and details.
 */
import { ago, DAY } from "../../clock";
import type { World } from "../../world";
import { newId } from "../../world/ids";
import { Visits } from "../../world/places/place";
import { at } from "../geography";
import { picture } from "../pictures";
import { randomFrom } from "../../random";
import { addKickboard } from "./kickboards";

/**
 * Both counts are zero unless given. For 400 things altogether the default reach is 400 + 20 * 25
 * = 900 metres.
 */
export type Crowd = {
  places?: number;
  kickboards?: number;
  /** Metres to the farthest; grows with their number unless given. */
  reach?: number;
};

/** Scatters places and kickboards around the default position, densest in the middle. */
export const fillMap = (
  world: World,
  { places = 0, kickboards = 0, reach = 400 + Math.sqrt(places + kickboards) * 25 }: Crowd,
) => {
  const random = randomFrom(7);
  const { geography, spotGroups } = world.places;
  const somewhere = () => {
    // The distance is drawn evenly along the radius and not over the area, which is what crowds
    // the middle: about half the points fall within half the reach, though that is only a quarter
    // of the circle.
    const [angle, distance] = [random() * 2 * Math.PI, random() * reach];
    return at(Math.cos(angle) * distance, Math.sin(angle) * distance);
  };
  const media = picture(world, "park", 5);
  const createdAt = ago(30 * DAY).toISOString();
  for (let index = 0; index < places; index++) {
    const position = somewhere();
    const id = newId();
    // All these places share one picture and one date of creation. Nobody has visited them, so
    // they have no owner, and every fiftieth is gold, starting with the first.
    spotGroups.set(id, {
      ...geography.addressAt(position),
      ...position,
      kind: "shared",
      id,
      name: `동네 스팟 ${index + 1}`,
      media,
      createdAt,
      deletedAt: null,
      status: "visible",
      ownerId: null,
      ownerWord: null,
      isGold: index % 50 === 0,
      visits: new Visits(),
      bookmarkedBy: new Set(),
    });
  }
  for (let index = 0; index < kickboards; index++) addKickboard(world, random, somewhere());
};
