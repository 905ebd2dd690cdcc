/** What a kit throws: its own message and a code of its own. */
export type KitFailure = Error & { code: string };

export type KakaoKit = {
  /** Gives nothing when the kit ends without a result; a cancellation is a `KitFailure`. */
  login: () => Promise<{ accessToken: string; refreshToken: string } | undefined>;
  getProfile: () => Promise<{ id: number | string }>;
};

export type NaverKit = {
  initialize: (appName: string) => void;
  login: () => Promise<
    { isSuccess: true; accessToken: string; refreshToken: string } | { isSuccess: false; isCancel: boolean }
  >;
  getProfile: (accessToken: string) => Promise<{ resultcode: string; response: { id: string } }>;
};

export type GoogleKit = {
  /** Once, when the process starts. */
  configure: () => void;
  signOut: () => Promise<void>;
  /** Offers the update of the Play services when they are missing or outdated, and then fails. */
  checkPlayServices: () => Promise<void>;
  signIn: () => Promise<{ id: string }>;
  getTokens: () => Promise<{ accessToken?: string }>;
  /** The codes of a `KitFailure` that mean something to the app. */
  codes: { CANCELLED: string; IN_PROGRESS: string; PLAY_SERVICES_NOT_AVAILABLE: string };
};

export type AppleKit = {
  /** iOS: the system's own request. */
  requestLogin: () => Promise<{ user: string; identityToken: string | null; nonce: string } | undefined>;
  /** Android: Apple's web page. The answer's `state` must be the one that was sent. */
  signInOnWeb: (request: { nonce: string; state: string }) => Promise<{ state: string; id_token?: string }>;
  /** Gives the credential's token and the signed-in profile's `sub`. */
  signInToFirebase: (identity: { identityToken: string | null; nonce: string }) => Promise<{
    token: string;
    sub?: string;
  }>;
};
