import type { BadgeRow } from "@/api";

/** A badge counts once it is picked for exchange, which is what `exchanged` means here. */
type Pickable = { point?: BadgeRow["point"]; exchanged: boolean };

const picksOf = (badges: Pickable[] = []) => badges.filter(({ exchanged }) => exchanged);

/** What the picked badges cost together. */
export const getBadgesTotalPoint = (badges?: Pickable[]): number =>
  picksOf(badges).reduce((total, { point = 0 }) => total + point, 0);

export const getBadgesCount = (badges?: Pickable[]): number => picksOf(badges).length;
