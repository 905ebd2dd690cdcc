/*
 * Lists the pages of this area with their titles, their demands on the user and the parameters
 * they can't do without. Each row's key is the name that screens pass to `navigate` and
 * `useScreenRoute`, so a renamed key has to be changed there too. The pages are required inside
 * functions, so a module is loaded when its function is called and not when this table is read.
 */
import { strings } from "@/constants";
import type { DockOnPlusParams } from "@/navigation/params/dockOnPlus";
import type { RouteRows } from "@/navigation/route";

export const dockOnPlusRoutes: RouteRows<DockOnPlusParams> = {
  AcceptDriversLicenseTerms: {
    // `driversLicense` stands in both lists: `needs` names what must be there, `objects` which of
    // it is a whole object and not a plain value. The `device` of the rental pages is listed the
    // same way.
    screen: () => require("./AcceptDriversLicenseTermsScreen"),
    title: strings.ACCEPT_TERMS,
    needs: ["driversLicense"],
    objects: ["driversLicense"],
  },
  AddDriversLicense: { screen: () => require("./AddDriversLicenseScreen"), title: "운전면허 등록" },
  DockOnPlusRequiredGuide: {
    screen: () => require("./DockOnPlusRequiredGuideScreen"),
    forMembers: true,
    isResult: true,
    needs: ["targetPmId"],
  },
  DockOnPlusInformation: { screen: () => require("./DockOnPlusInformationScreen"), header: "hidden" },
  DockOnPlusDisable: { screen: () => require("./DockOnPlusDisableScreen"), isResult: true },
  DockOnPlusDisableCoupon: { screen: () => require("./DockOnPlusDisableCouponScreen") },
  DockOnPlusResult: { screen: () => require("./DockOnPlusResultScreen"), isResult: true, needs: ["isSuccess"] },
  ParkingCamera: {
    screen: () => require("./ParkingCameraScreen"),
    title: "현장 사진 촬영",
    isResult: true,
    needs: ["activityId"],
  },
  ErrorReport: { screen: () => require("./ErrorReportScreen"), title: "오류 제보하기", needs: ["targetPmId"] },
  ErrorReportForm: {
    // Needs one parameter more than the page before it: the kind of error as well as the
    // kickboard.
    screen: () => require("./ErrorReportFormScreen"),
    title: "오류 제보하기",
    needs: ["targetPmId", "errorType"],
  },
  PlusMissionHistory: { screen: () => require("./PlusMissionHistoryScreen"), title: "현황목록 보기" },
  PlusMissionMap: {
    screen: () => require("./PlusMissionMapScreen"),
    header: "hidden",
    forMembers: true,
    needs: ["targetPmId"],
  },
  PlusMissionHistoryDetail: {
    screen: () => require("./PlusMissionHistoryDetailScreen"),
    title: "이전 기록",
    needs: ["id"],
  },
  PlusNoParkingZone: { screen: () => require("./PlusNoParkingZoneScreen"), title: "주차금지구역" },
  PlusNoParkingZoneGuide: {
    // Has no `needs`, so the page may open without parameters; its screen falls back to an empty
    // object and then works with an undefined `targetPmId`.
    screen: () => require("./PlusNoParkingZoneGuideScreen"),
    title: "zuva 플러스",
    forMembers: true,
    isResult: true,
  },
  PlusPointDeductionConfirm: { screen: () => require("./PlusPointDeductionConfirmScreen"), title: "포인트 차감 동의" },
  PlusLowPoints: { screen: () => require("./PlusLowPointsScreen"), title: "zuva 플러스", isResult: true },
  DockOnPlusUnlockFailure: { screen: () => require("./DockOnPlusUnlockFailureScreen"), isResult: true },
  RentalConfirm: { screen: () => require("./RentalConfirmScreen"), needs: ["device"], objects: ["device"] },
  RentalGuide: { screen: () => require("./RentalGuideScreen"), needs: ["device"], objects: ["device"] },
  RentalRequiredGuide: {
    // The screen builds the app link from both parameters, so a row without one of them would let
    // it open with half a link.
    screen: () => require("./RentalRequiredGuideScreen"),
    needs: ["company", "pmId"],
    texts: ["pmId"],
  },
  KickboardMissionStatus: { screen: () => require("./KickboardMissionStatusScreen"), title: "현황목록 보기" },
  GBikeCouponRegister: { screen: () => require("./GBikeCouponRegisterScreen"), needs: ["activityId"] },
  GBikeCouponRegisterGuide: { screen: () => require("./GBikeCouponRegisterGuideScreen") },
};
