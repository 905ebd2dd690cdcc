export type ShortLink = {
  /** The page of the service's web site that the link stands for. */
  link: string;
  /** Who opens it, and where to get the app when it isn't installed. */
  android: { packageName: string; fallbackUrl: string };
  ios: { bundleId: string; fallbackUrl: string };
  /** What a chat shows of the link. */
  preview?: { title: string; imageUrl: string };
};

export type Links = {
  /** Whether some app on the device opens the address. */
  canOpenUrl: (url: string) => Promise<boolean>;
  /** Fails when nothing opens the address. */
  openUrl: (url: string) => Promise<void>;
  /** Gives the text of the short link. */
  createShortLink: (parameters: ShortLink) => Promise<string>;
  /** Hands a link or another text to the system's share sheet. */
  shareText: (text: string) => Promise<void>;
  /** The link that opened the app, unless `onLink` tells of it. */
  getInitialLink: () => Promise<string | null>;
  /** Links that arrive while the app runs; where the attribution service reads them, the one that opened it, too. */
  onLink: (listener: (url: string) => void) => () => void;
};
