import { requestFetchTutorialCards } from "@/api";
import { queryKeys, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

export const useTutorialCards = () => {
  const isSignedIn = useUserStore(({ user }) => !!user);
  const { data, isLoading, error, refetch } = useServerQuery({
    key: queryKeys.tutorialCards,
    queryFn: requestFetchTutorialCards,
    enabled: isSignedIn,
    retry: false,
  });
  return { cards: isSignedIn ? data : [], isLoading, error, refetch };
};
