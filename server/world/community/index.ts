import { Comments } from "./comments";
import { MissionComments } from "./missionComments";
import { Posts } from "./posts";
import { Stories } from "./stories";

/** Posts with their trees and emotions, comments on spots, talk about missions, stories of the neighbourhood. */
export class Community {
  readonly posts = new Posts();
  readonly comments = new Comments();
  readonly missionComments = new MissionComments();
  readonly stories = new Stories();
}
