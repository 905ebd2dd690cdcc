import { requestFetchTutorialCards } from "@/api";
import { queryKeys, useServerQuery } from "@/query";
import { tellFailure, useUserStore } from "@/stores";

export const useTutorialCards = () => {
  const isSignedIn = useUserStore(({ user }) => !!user);
  const { data, isLoading, error, refetch } = useServerQuery({
    key: queryKeys.tutorialCards,
    queryFn: requestFetchTutorialCards,
    enabled: isSignedIn,
    retry: false,
    onFailed: tellFailure,
  });
  return { cards: isSignedIn ? data : [], isLoading, error, refetch };
};
