import { customCheckInEventCategories as events, sendClick } from "@/analytics";
import type { Reward } from "@/models";

/** A press on a stamp, or on the button that closes its sheet. The events go by the title as it was stored. */
export const sendStampClick = ({ title, store }: Reward, isClosing = false) => {
  const suffix = isClosing ? "_close_btn" : "";
  const send = (key: "myspot" | "townspot" | "storespot") => sendClick(events[`chechinmission_detail_${key}${suffix}`]);
  if (title.includes("내 스팟")) send("myspot");
  if (title.includes("동네 스팟")) send("townspot");
  if (store) send("storespot");
};
