export type Connection = {
  /** Tells whenever the connection is lost or back; gives the way to stop that. */
  onConnection: (tell: (isConnected: boolean) => void) => () => void;
};
