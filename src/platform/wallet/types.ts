/** The wallet app, on this phone or on another one, in which the user's coins lie. */
export type Wallet = {
  /** The account of a wallet that has been connected earlier, as long as it still is. */
  getAccount: () => Promise<string | undefined>;
  /**
   * Waits until a wallet approves the connection, and gives its account. `tellLink` gets the link by which a wallet
   * learns of the wish: the wallet app opens it, one on another phone reads it as a code. A new call ends the last one.
   */
  connect: (tellLink: (link: string) => void) => Promise<string>;
  /** Hands the link to the wallet app; fails where this phone has none. */
  openWallet: (link: string) => Promise<void>;
  disconnect: () => Promise<void>;
};
