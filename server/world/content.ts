import type { EventRow, NoticeRow, PointConfigurationRow } from "@/api/content";
import type { RevisedTermsRow, TermsHistoryRow } from "@/api/terms";

/** Where a publication shows besides its own list: in the home ticker, and in the popup at the start. */
type Placing = { isInTicker: boolean; isInPopUp: boolean };

export type PublishedEvent = EventRow & Placing & { hasEnded: boolean };
export type PublishedNotice = NoticeRow & Placing;
export type Terms = RevisedTermsRow & { histories: TermsHistoryRow[] };

/** What the service publishes: notices, events, terms, app versions and settings. */
export class Content {
  /** Newest first, as they are listed. */
  readonly events: PublishedEvent[] = [];
  readonly notices: PublishedNotice[] = [];
  readonly terms: Terms[] = [];
  /** The newest version of the app in the stores; none before the first release. */
  appVersion?: string = "1.0.0";
  readonly points: PointConfigurationRow = { personalSpotCheckInPoint: 10, spotGroupCheckInPoint: 20 };
  /** While set, every call is refused with these texts. */
  maintenance?: { errorCode: "inMaintenance"; message: string; subMessage: string };
}
