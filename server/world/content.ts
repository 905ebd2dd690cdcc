/** What the service publishes: notices, events, terms, app versions and settings. */
export class Content {
  /** While set, every call is refused with these texts. */
  maintenance?: { errorCode: "inMaintenance"; message: string; subMessage: string };
}
