import { useState } from "react";

import type { CheckInRow } from "@/api";
import { type ImageName, images } from "@/assets";
import type { CheckInEventCard } from "@/data";
import { useScreenNavigation } from "@/navigation";

const tips: ImageName[] = [
  "ORVESTA_TIP1",
  "ORVESTA_TIP2",
  "ORVESTA_TIP3",
  "ORVESTA_TIP4",
  "ORVESTA_TIP5",
  "ORVESTA_TIP6",
  "ORVESTA_TIP7",
  "ORVESTA_TIP8",
  "ORVESTA_TIP9",
  "ORVESTA_TIP10",
];

const shuffled = <Item>(items: Item[]): Item[] =>
  items
    .map((item) => ({ item, place: Math.random() }))
    .sort((one, other) => one.place - other.place)
    .map(({ item }) => item);

type Card = { image: ImageName; open?: () => void };

/** What stands below the good news: how golden the spot is, else its city's event, else a tip for using the app. */
export const useCardPicture = ({ goldSpot }: CheckInRow, event?: CheckInEventCard) => {
  const navigation = useScreenNavigation();
  /** Every tip is shown before one comes again. */
  const [order] = useState(() => shuffled(tips));
  const [tipIndex, setTipIndex] = useState(0);

  const chooseCard = (): Card => {
    const goldCard = `GOLDSPOT_CHECKIN${goldSpot?.goldLevel}`;
    if (goldSpot?.isGoldSpotEventOn && goldCard in images) return { image: goldCard as ImageName };
    if (!event) return { image: order[tipIndex] };
    const { image, clickEnable, eventId: id } = event;
    return { image, open: clickEnable && id !== undefined ? () => navigation.navigate("Event", { id }) : undefined };
  };

  return { ...chooseCard(), showNext: () => setTipIndex((tipIndex + 1) % order.length) };
};
