import NetInfo from "@react-native-community/netinfo";

import type { Connection } from "./types";

export const onConnection: Connection["onConnection"] = (tell) =>
  // Not known yet is no loss.
  NetInfo.addEventListener(({ isConnected }) => tell(isConnected !== false));
