import { useSingleFlight } from "@/hooks";
import { sleep } from "@/utils";

import { getCompany, getPmId } from "./codes";
import type { Scan } from "./scan";

/** A code stays in sight for a while; it isn't to be taken again at once. */
const PAUSE = 1000;

/** Takes the codes that the camera reports, one at a time. */
export const useOneByOne = (scan: Scan) => {
  const take = useSingleFlight(async (text: string) => {
    await scan({ pmId: getPmId(text), company: getCompany(text) });
    await sleep(PAUSE);
  });
  return (text: string) => {
    if (text) take(text);
  };
};
