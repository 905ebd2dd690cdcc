import type { EventRow, NoticeRow, PointConfigurationRow } from "@/api/content";
import type { Sent } from "@/api/sent";
import type { RevisedTermsRow, TermsHistoryRow } from "@/api/terms";

/** Besides their own lists, some publications show in the home screen's ticker, and some as popups at the start. */
export type PublishedEvent = Sent<EventRow> & {
  isInTicker: boolean;
  /** None for one that goes on. */
  endsAt: string | null;
};
export type PublishedNotice = Sent<NoticeRow> & { isInTicker: boolean; isInPopUp: boolean };
export type Terms = Sent<RevisedTermsRow> & { histories: TermsHistoryRow[] };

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
