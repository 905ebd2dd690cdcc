export type AttributionEvent = {
  category: string;
  action?: string;
  label?: string;
  value?: number;
  attributes?: Record<string, unknown>;
};

export type AttributionUser = { id?: string; attributes?: Record<string, string | undefined> };

/** The service that tells which advertisement brought a user, and what became of it. */
export type Attribution = {
  startAttribution: () => void;
  trackAttribution: (event: AttributionEvent) => void;
  /** Adds to what is known of the user. */
  updateAttributionUser: (user: AttributionUser) => void;
  clearAttributionUser: () => void;
};
