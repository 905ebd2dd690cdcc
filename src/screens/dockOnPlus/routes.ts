import { strings } from "@/constants";
import type { DockOnPlusParams } from "@/navigation/params/dockOnPlus";
import type { RouteRows } from "@/navigation/route";

export const dockOnPlusRoutes: RouteRows<DockOnPlusParams> = {
  AcceptDriversLicenseTerms: {
    screen: () => import("./AcceptDriversLicenseTermsScreen"),
    title: strings.ACCEPT_TERMS,
    needs: ["driversLicense"],
    objects: ["driversLicense"],
  },
  AddDriversLicense: {
    screen: () => import("./AddDriversLicenseScreen"),
    title: "운전면허 등록",
    objects: ["unMountedCallback"],
  },
  DockOnPlusRequiredGuide: { screen: () => import("./DockOnPlusRequiredGuideScreen"), needs: ["targetPmId"] },
  DockOnPlusInformation: { screen: () => import("./DockOnPlusInformationScreen"), header: "hidden" },
  DockOnPlusDisable: { screen: () => import("./DockOnPlusDisableScreen") },
  DockOnPlusDisableCoupon: { screen: () => import("./DockOnPlusDisableCouponScreen") },
  DockOnPlusResult: { screen: () => import("./DockOnPlusResultScreen"), needs: ["isSuccess"] },
  ParkingCamera: { screen: () => import("./ParkingCameraScreen"), title: "현장 사진 촬영", needs: ["activityId"] },
  ErrorReport: { screen: () => import("./ErrorReportScreen"), title: "오류 제보하기", needs: ["targetPmId"] },
  ErrorReportForm: {
    screen: () => import("./ErrorReportFormScreen"),
    title: "오류 제보하기",
    needs: ["targetPmId", "errorType"],
  },
  PlusMissionHistory: { screen: () => import("./PlusMissionHistoryScreen"), title: "현황목록 보기" },
  PlusMissionMap: { screen: () => import("./PlusMissionMapScreen"), header: "hidden", needs: ["targetPmId"] },
  PlusMissionHistoryDetail: { screen: () => import("./PlusMissionHistoryDetailScreen"), title: "이전 기록", needs: ["id"] },
  PlusNoParkingZone: { screen: () => import("./PlusNoParkingZoneScreen"), title: "주차금지구역" },
  PlusNoParkingZoneGuide: { screen: () => import("./PlusNoParkingZoneGuideScreen"), title: "zuva 플러스" },
  PlusPointDeductionConfirm: { screen: () => import("./PlusPointDeductionConfirmScreen"), title: "포인트 차감 동의" },
  PlusLowPoints: { screen: () => import("./PlusLowPointsScreen"), title: "zuva 플러스" },
  DockOnPlusUnlockFailure: { screen: () => import("./DockOnPlusUnlockFailureScreen") },
  RentalConfirm: { screen: () => import("./RentalConfirmScreen"), needs: ["device"], objects: ["device"] },
  RentalGuide: { screen: () => import("./RentalGuideScreen"), needs: ["device"], objects: ["device"] },
  RentalRequiredGuide: {
    screen: () => import("./RentalRequiredGuideScreen"),
    needs: ["company", "pmId"],
    texts: ["pmId"],
  },
  KickboardMissionStatus: { screen: () => import("./KickboardMissionStatusScreen"), title: "현황목록 보기" },
  GBikeCouponRegister: { screen: () => import("./GBikeCouponRegisterScreen"), needs: ["activityId"] },
  GBikeCouponRegisterGuide: { screen: () => import("./GBikeCouponRegisterGuideScreen") },
};
