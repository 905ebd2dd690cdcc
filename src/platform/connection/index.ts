/*
 * Reports through NetInfo whether the phone is connected, and looks up its address on request.
 */
import NetInfo from "@react-native-community/netinfo";

import type { Connection } from "./types";

export const onConnection: Connection["onConnection"] = (tell) =>
  // Not known yet is no loss.
  NetInfo.addEventListener(({ isConnected }) => tell(isConnected !== false));

const UNKNOWN_ADDRESS = "0.0.0.0";

export const getNetworkAddress: Connection["getNetworkAddress"] = async () => {
  const { details } = await NetInfo.fetch();
  // The details are null without a connection, and some kinds of network have no such field, so
  // both are tested first.
  const address = details && "ipAddress" in details ? details.ipAddress : null;
  return typeof address === "string" ? address : UNKNOWN_ADDRESS;
};
