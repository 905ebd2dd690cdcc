/**
 * Answers with loopback, since browsers tell a page no address.
 */
export const getNetworkAddress = async (): Promise<string> => "127.0.0.1";
