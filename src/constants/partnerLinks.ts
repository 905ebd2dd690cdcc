import { appPlatform } from "@/platform/app";
import { config } from "@/platform/config";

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
      ? `${config.GBIKE_SHORT_LINK_URL}/QR_SCAN`
      : `https://${config.GBIKE_APP_LINK_HOST}/action?type=APP_FUNCTION&appFunction=${gbikeQrScanner}`,
  XING: "xingxing://link?page=map&action=RIDING&code=",
  ALPACA: "alpaca://open",
} as const;

/** Single screens of an operator's app. */
export const pmServiceScreenUrl = {
  gbike: {
    COUPON_LIST: `gcooter://${config.GBIKE_APP_LINK_HOST}/action?type=NONE&menuKey=MyPage_MyCouponList`,
    MAIN: `${config.GBIKE_SHORT_LINK_URL}/main`,
  },
} as const;

/** Where to get an operator's app when it isn't installed. */
export const URL_PM_STORE = {
  xingxing:
    appPlatform === "android"
      ? `https://play.google.com/store/apps/details?id=${config.XING_PLAY_STORE_ID}`
      : `https://apps.apple.com/app/id${config.XING_APP_STORE_ID}`,
} as const;
