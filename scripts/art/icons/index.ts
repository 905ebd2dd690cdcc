import type { Pictures } from "../kit";
import { community } from "./community";
import { controls } from "./controls";
import { fruits } from "./fruits";
import { navigation } from "./navigation";
import { notifications } from "./notifications";
import { operators } from "./operators";
import { places } from "./places";
import { rewards } from "./rewards";
import { signIn } from "./signIn";
import { stamps } from "./stamps";

/** The small pictures, a file for each family. */
export const icons: Pictures = {
  ...navigation,
  ...notifications,
  ...operators,
  ...signIn,
  ...places,
  ...stamps,
  ...fruits,
  ...community,
  ...rewards,
  ...controls,
};
