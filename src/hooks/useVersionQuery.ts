import { AppError, requestFetchVersion } from "@/api";
import { appVersion } from "@/platform/app";
import { useServerQuery } from "@/query";
import { useVersionStore } from "@/stores";

/** Asks for the newest version of the app and keeps it. */
export const useVersionQuery = ({ onError }: { onError: (error: AppError) => void }) => {
  const { appVersionState, latestVersion, saveLatestVersion } = useVersionStore();
  const query = useServerQuery({
    key: "app-version",
    queryFn: requestFetchVersion,
    retry: false,
    onFetched: ({ row }) => saveLatestVersion(row.version),
    onFailed: (failure) => {
      const error = AppError.from(failure);
      if (error.statusCode === 404) saveLatestVersion(appVersion());
      else onError(error);
    },
  });
  return { appVersionState, latestVersion, query };
};
