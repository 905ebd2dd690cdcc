export type Connection = {
  /** Tells whenever the connection is lost or back; gives the way to stop that. */
  onConnection: (tell: (isConnected: boolean) => void) => () => void;
  /** The phone's own IPv4 address in its network; mobile networks don't tell it. */
  getNetworkAddress: () => Promise<string>;
};
