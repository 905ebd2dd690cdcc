import { koreanDay } from "../clock";
import { Community } from "./community";
import { Content } from "./content";
import { Customers } from "./customers";
import { Media } from "./media";
import { Missions } from "./missions";
import { Places } from "./places";
import { Rewards } from "./rewards";

/**
 * Everything the service remembers, in memory. Each field is one area with a module of its own. What happens to it,
 * and who may do what, stands in `server/rules`.
 */
export class World {
  readonly media = new Media();
  readonly customers = new Customers();
  readonly content = new Content();
  readonly places = new Places();
  readonly missions = new Missions();
  readonly rewards = new Rewards();
  readonly community = new Community();

  /** The last day that the town has lived. */
  today = koreanDay();

  /** Answers to what customers have changed, by the id of the call. */
  readonly answers = new Map<string, Promise<Response>>();
}
