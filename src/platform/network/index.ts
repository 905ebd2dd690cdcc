import { fetch as fetchNetwork } from "@react-native-community/netinfo";

const UNKNOWN = "0.0.0.0";

/** The phone's own IPv4 address; mobile networks don't tell it. */
export const getNetworkAddress = async (): Promise<string> => {
  const { details } = await fetchNetwork();
  const address = details && "ipAddress" in details ? details.ipAddress : null;
  return typeof address === "string" ? address : UNKNOWN;
};
