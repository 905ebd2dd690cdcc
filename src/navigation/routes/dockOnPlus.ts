import { strings } from "@/constants";

import type { RouteRows } from "../route";

/** Riding a scooter to a target station against the clock. */
export type DockOnPlusParams = {
  AcceptDriversLicenseTerms: object | undefined;
  AddDriversLicense: object | undefined;
  DockOnPlusRequiredGuide: object | undefined;
  DockOnPlusInformation: object | undefined;
  DockOnPlusDisable: object | undefined;
  DockOnPlusDisableCoupon: object | undefined;
  DockOnPlusResult: object | undefined;
  ParkingCamera: object | undefined;
  ErrorReport: object | undefined;
  ErrorReportForm: object | undefined;
  PlusMissionHistory: object | undefined;
  PlusMissionMap: object | undefined;
  PlusMissionHistoryDetail: object | undefined;
  PlusNoParkingZone: object | undefined;
  PlusNoParkingZoneGuide: object | undefined;
  PlusPointDeductionConfirm: object | undefined;
  PlusLowPoints: object | undefined;
  DockOnPlusUnlockFailure: object | undefined;
  RentalConfirm: object | undefined;
  RentalGuide: object | undefined;
  RentalRequiredGuide: object | undefined;
  KickboardMissionStatus: object | undefined;
  GBikeCouponRegister: object | undefined;
  GBikeCouponRegisterGuide: object | undefined;
};

export const dockOnPlusRoutes: RouteRows<DockOnPlusParams> = {
  AcceptDriversLicenseTerms: { title: strings.ACCEPT_TERMS },
  AddDriversLicense: { title: "운전면허 등록" },
  DockOnPlusRequiredGuide: {},
  DockOnPlusInformation: { header: "hidden" },
  DockOnPlusDisable: {},
  DockOnPlusDisableCoupon: {},
  DockOnPlusResult: {},
  ParkingCamera: { title: "현장 사진 촬영" },
  ErrorReport: { title: "오류 제보하기" },
  ErrorReportForm: { title: "오류 제보하기" },
  PlusMissionHistory: { title: "현황목록 보기" },
  PlusMissionMap: { header: "hidden" },
  PlusMissionHistoryDetail: { title: "이전 기록" },
  PlusNoParkingZone: { title: "주차금지구역" },
  PlusNoParkingZoneGuide: { title: "zuva 플러스" },
  PlusPointDeductionConfirm: { title: "포인트 차감 동의" },
  PlusLowPoints: { title: "zuva 플러스" },
  DockOnPlusUnlockFailure: {},
  RentalConfirm: {},
  RentalGuide: {},
  RentalRequiredGuide: {},
  KickboardMissionStatus: { title: "현황목록 보기" },
  GBikeCouponRegister: {},
  GBikeCouponRegisterGuide: {},
};
