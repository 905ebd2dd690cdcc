import { appPlatform } from "@/platform/app";

/** Hosts of the links that the operator's app answers to. */
const GBIKE_SHORT_LINKS = "https://gbike.page.link";
const GBIKE_APP_LINKS = "link.gbike.io";

const gbikeQrScanner = encodeURIComponent(
  JSON.stringify({
    functionName: "NavigateQRScanView",
    props: { navigateAction: { functionName: "NavigationGo", props: { screenName: "QRCameraScreen" } } },
  }),
);

/** Links into the apps of the partner operators. The serial of the kickboard is appended to `XING`. */
export const URL_PM_SERVICE = {
  GBIKE:
    appPlatform === "android"
      ? `${GBIKE_SHORT_LINKS}/QR_SCAN`
      : `https://${GBIKE_APP_LINKS}/action?type=APP_FUNCTION&appFunction=${gbikeQrScanner}`,
  XING: "xingxing://link?page=map&action=RIDING&code=",
  ALPACA: "alpaca://open",
} as const;

/** Single screens of an operator's app. */
export const pmServiceScreenUrl = {
  gbike: {
    COUPON_LIST: `gcooter://${GBIKE_APP_LINKS}/action?type=NONE&menuKey=MyPage_MyCouponList`,
    MAIN: `${GBIKE_SHORT_LINKS}/main`,
  },
} as const;

/** Where to get an operator's app when it isn't installed. */
export const URL_PM_STORE = {
  xingxing:
    appPlatform === "android"
      ? "https://play.google.com/store/apps/details?id=kr.co.pumpkin.xingxing"
      : "https://apps.apple.com/app/id1400000000",
} as const;
