import type { ImageName } from "@/assets";
import { config } from "@/platform/config";
import { now } from "@/utils/clock";

import { ANSAN_POINTS, INCHEON_POINTS, JEONJU_POINTS, ULSAN_POINTS, YONGIN_POINTS } from "./regionIds";

/** A city's event, shown after a check-in at one of its spots. */
export type CheckInEventCard = { image: ImageName; clickEnable: boolean; eventId?: number };

/** The days are those of Korea; an event runs from the first's midnight to the second's. */
const events =
  config.ENV === "DEVELOPMENT"
    ? {
        ansan: { start: "2024-05-30", end: "2024-06-02", id: 78 },
        incheon: { start: "2024-06-02", end: "2024-06-23", id: 78 },
      }
    : {
        ansan: { start: "2024-06-10", end: "2024-06-23", id: 29 },
        incheon: { start: "2024-06-10", end: "2024-06-23", id: 28 },
      };

const storeCard: CheckInEventCard = { image: "CHECKIN_COMPLETE_ZUDEDO_STORE_CARD", clickEnable: false };

const cities: { spots: number[]; image?: ImageName; event?: (typeof events)["ansan"] }[] = [
  { spots: ANSAN_POINTS.event_spots, image: "CHECKIN_ANSAN_CARD", event: events.ansan },
  { spots: INCHEON_POINTS.event_spots, image: "CHECKIN_INCHEON_CARD", event: events.incheon },
  { spots: ULSAN_POINTS.event_spots },
  { spots: JEONJU_POINTS.event_spots },
  { spots: YONGIN_POINTS.event_spots },
];

/** Both midnights themselves lie outside. */
const isEventSpot = (eventStartDate: string, eventEndDate: string): boolean => {
  const time = now();
  return time.isAfter(`${eventStartDate}T00:00+09:00`) && time.isBefore(`${eventEndDate}T00:00+09:00`);
};

/** The card that goes with a check-in at a shared spot; none outside the cities with events. */
export const eventCardOf = (spotId: number | undefined): CheckInEventCard | undefined => {
  const city = cities.find(({ spots }) => spotId !== undefined && spots.includes(spotId));
  if (!city) return undefined;
  const { image, event } = city;
  return image && event && isEventSpot(event.start, event.end)
    ? { image, clickEnable: true, eventId: event.id }
    : storeCard;
};
