import { Community } from "./community";
import { Content } from "./content";
import { Customers } from "./customers";
import { Media } from "./media";
import { Missions } from "./missions";
import { Places } from "./places";
import { Rewards } from "./rewards";

/**
 * Everything the service remembers, in memory. Each field is one area with a module of its own, which
 * also holds the area's changes. A change that reaches several areas, such as `earnPoints`, is a function
 * that takes the whole world.
 */
export class World {
  readonly media = new Media();
  readonly customers = new Customers();
  readonly content = new Content();
  readonly places = new Places();
  readonly missions = new Missions();
  readonly rewards = new Rewards();
  readonly community = new Community();
}
