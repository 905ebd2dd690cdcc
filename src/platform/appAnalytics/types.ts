type Parameters = Record<string, unknown>;

export type AppAnalytics = {
  logScreenView: (routeName: string) => Promise<void>;
  /** Parameters without a value are left out. */
  logEvent: (name: string, parameters?: Parameters) => Promise<void>;
  logLogin: (method: string) => Promise<void>;
  logSignUp: (method: string) => Promise<void>;
  logTutorialComplete: () => Promise<void>;
  setAnalyticsUserId: (id: string | null) => Promise<void>;
  setAnalyticsUserProperties: (properties: Record<string, string | null>) => Promise<void>;
};
