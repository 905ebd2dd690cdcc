import { AppError, requestFetchHederaWalletAddress } from "@/api";

/** The account to which the coins go; an empty text while no wallet is linked. */
export const walletAddressQuery = {
  key: "walletAddr",
  queryFn: async (): Promise<string> => {
    try {
      return (await requestFetchHederaWalletAddress()).row.walletAddr ?? "";
    } catch (failure) {
      if (AppError.from(failure).statusCode === 404) return "";
      throw failure;
    }
  },
};
