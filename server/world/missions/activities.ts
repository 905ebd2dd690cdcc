import type { SpotActivityKind } from "@/api/spotActivities";

/** One mission attempt of a customer. */
export type SpotActivity = {
  id: number;
  customerId: number;
  type: SpotActivityKind;
  createdAt: string;
  startAt: string | null;
  endAt: string | null;
  isSuccess: boolean | null;
  referenceCode: string | null;
  /** Where it took place: at one of three kinds of places. */
  personalSpotId?: number;
  spotGroupId?: number;
  storeId?: number;
  kickboardId?: number;
  missionId?: number;
  /** The fruit of a harvest, and how many it gave, if more than one. */
  missionKey?: string;
  fruitCount?: number;
  /** The check-in inside which it ran. */
  parentId?: number;
  /** The points that it paid. */
  points: number;
  /** What a dock-on would pay, and whether it is played for a golden chance. */
  dynamicPoint?: number;
  isGolden?: boolean;
  rewardId?: number;
  successMediaId?: number;
  hasMissionStamp?: boolean;
  /** The kickboard waited for its charge. */
  isOfLowCharge?: boolean;
};
