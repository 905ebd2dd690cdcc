/** What a build is given from outside, each as the build value `EXPO_PUBLIC_<NAME>`. */
export type Config = {
  /** "DEVELOPMENT", "STAGING" or "PRODUCTION". */
  ENV: string;
  BASE_URL: string;
  ORVESTA_ANALYTICS_URL: string;
  /** The project at the service that connects wallets. */
  ENV_PROJECT_ID: string;
  /** How the links into the wallet app begin, and the one by which it leads back here. */
  WALLET_APP_URL: string;
  WALLET_RETURN_URL: string;
  GIFT_SHOP_URL: string;
  GOOGLE_CLIENT_ID_IOS: string;
  GOOGLE_CLIENT_ID_ANDROID: string;
  NAVER_CLIENT_ID: string;
  NAVER_CLIENT_SECRET: string;
  NAVER_IOS_URL_SCHEME: string;
  KAKAO_NATIVE_APP_KEY: string;
  AIRBRIDGE_APP_NAME: string;
  AIRBRIDGE_APP_TOKEN: string;
  /** Address pattern of the browser map's tiles, with {x}, {y} and {z}; none: the map draws its own ground. */
  MAP_TILE_URL: string;
  /** The service's public web site; events, posts and invitations have their pages there. */
  WEB_SITE_URL: string;
  /** Where the pictures lie that the service's messages show. */
  CONTENT_URL: string;
  /** Where the service's short links begin. */
  SHORT_LINK_URL: string;
  IOS_APP_STORE_ID: string;
  /** The service's channel in KakaoTalk, where customers write to it. */
  KAKAO_CHANNEL_ID: string;
  /** Where the short links into the operator's app begin, and the host of its other links. */
  GBIKE_SHORT_LINK_URL: string;
  GBIKE_APP_LINK_HOST: string;
  /** By this text in a QR code the alpaca operator's kickboards are known. */
  ALPACA_QR_MARKER: string;
  /** Opens a station's report in development, so that a kickboard can be freed without a walk. */
  DOCK_STATUS_KEY: string;
  /** The partner store that is shown after a mission, and its survey. */
  KELVA_STORE_NAME: string;
  KELVA_STORE_ADDRESS: string;
  KELVA_STORE_FORM_URL: string;
  /** The four films of the how-to guide, as pages to be framed, parted by blanks; and the style sheet of their font. */
  GUIDE_VIDEO_URLS: string;
  GUIDE_FONT_URL: string;
  /** The operator's app in the stores. */
  XING_PLAY_STORE_ID: string;
  XING_APP_STORE_ID: string;
};
