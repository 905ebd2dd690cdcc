/*
 * Fills a world with its places by running the geography, shared spot, store and kickboard seeders
 * in turn. Unless the seed is "quiet", it then adds the personal spots of the rich customer and
 * sets that customer's region. That customer must already be in the world.
 */
import { ago, DAY } from "../clock";
import { Visits } from "../world/places/place";
import { addressFor, at, seedGeography } from "./geography";
import { people } from "./people";
import { picture, type Scene } from "./pictures";
import { personalSpotIds } from "./placeIds";
import type { Seeder } from "./seeder";
import { seedKickboards } from "./town/kickboards";
import { seedSharedSpots } from "./town/sharedSpots";
import { seedStores } from "./town/stores";

const personalSpots: { id: number; name: string; east: number; north: number; scene?: Scene }[] = [
  { id: personalSpotIds.home, name: "우리 집 앞", east: -18, north: 76, scene: "street" },
  { id: personalSpotIds.work, name: "회사 로비", east: 210, north: -390, scene: "street" },
  { id: personalSpotIds.gym, name: "저녁 운동", east: -420, north: -40 },
];

/** A town around the default position, with every kind of place within reach of it and just beyond. */
export const seedPlaces: Seeder = (world, seed) => {
  seedGeography(world);
  seedSharedSpots(world, seed);
  seedStores(world, seed);
  seedKickboards(world, seed);
  if (seed === "quiet") return;

  // `east`, `north` and `scene` are taken out because they only serve to work out the position and
  // the picture; `spot` keeps the id and name for the stored row. Without a scene, as for the gym,
  // `media` is null.
  for (const { east, north, scene, ...spot } of personalSpots) {
    const position = at(east, north);
    world.places.personalSpots.set(spot.id, {
      ...addressFor(world, position),
      ...position,
      ...spot,
      customerId: people.rich,
      media: scene ? picture(world, scene, spot.id) : null,
      createdAt: ago(90 * DAY).toISOString(),
      deletedAt: null,
      visits: new Visits(),
    });
  }
  world.customers.byId(people.rich)!.regionIds = [1];
};
