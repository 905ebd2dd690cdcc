/** Ids of the seeded customers, for everything in the seed that belongs to somebody. */
export const people = {
  /** 12,340 points, 29 stamps, a roulette and a golden chance, an unread notification, an unshown badge. */
  rich: 1,
  /** Signed up a moment ago and has nothing yet. */
  newcomer: 2,
  suspended: 3,
  /** May not write in the community for another two days. */
  penalised: 4,
  /** Has 60 points: too few for most things. */
  poor: 5,
} as const;

export type PersonName = keyof typeof people;

/** Townspeople who write, own spots and lead rankings; nobody signs in as one of them. */
export const neighbours = [11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22] as const;
