import type { AddressRow, CheckInRow } from "@/api";
import type { CheckInMissionFilter } from "@/constants";
import type { CheckInEventCard } from "@/data";
import type { PersonalSpot, SpotType } from "@/models";
import type { MapCamera } from "@/platform/map";
import type { Location } from "@/utils";

import type { RouteName } from ".";

/** The kinds of spots that a customer can make. */
export type AddedSpotType = typeof SpotType.PERSONAL | typeof SpotType.SHARED;

/**
 * `spotId` names the spot that is being moved; without it a new one is made. `isEdited`: its editor holds changes that
 * aren't saved yet, and is returned to.
 */
type AddSpotParams = { type: AddedSpotType; spotId?: number; fromMap?: boolean; isEdited?: boolean };

/** Spots, check-ins and stamps. */
export type SpotsParams = {
  Complete: { previous?: string } | undefined;
  SpotFavorite: undefined;
  SpotStoreDetail: { spotGroupId: number; storeId: number };
  SpotHarvestHistory: undefined;
  PersonalSpotCheckInComplete: { activity: CheckInRow };
  SharedSpotCheckInComplete: { activity: CheckInRow; event?: CheckInEventCard };
  StoreSpotCheckInComplete: { activity: CheckInRow; spotId: number };
  CheckInHistory: undefined;
  PersonalSpot: { id: number };
  PersonalSpotCheckInHistory: { id: number };
  PersonalSpotModify: { spot: PersonalSpot };
  PersonalSpots: undefined;
  SharedSpots: { mySpotOnly?: boolean } | undefined;
  SharedSpot: { id: number };
  CheckInStamp: undefined;
  /** `previous` names the screen that follows what happens to the store there. */
  StoreSpot: { id: number; previous?: RouteName };
  StoreSpotCoupons: { spotId: number };
  AddSpotIntro: { type: AddedSpotType; fromMap?: boolean };
  AddSpotSearchOnMap: AddSpotParams & { location?: Location };
  AddSpotSearchPlace: AddSpotParams;
  AddSpotSearchAddress: AddSpotParams;
  AddSpotForm: { type: AddedSpotType; address: AddressRow; fromMap?: boolean; location?: MapCamera };
  SharedSpotOwnerWord: { spotId: number; word?: string };
  CheckInMissionHistory: { filter?: CheckInMissionFilter } | undefined;
  ExtinguishedSpot: undefined;
  ReportSharedSpot: { id: number };
  ReportStoreSpot: { id: number };
};
