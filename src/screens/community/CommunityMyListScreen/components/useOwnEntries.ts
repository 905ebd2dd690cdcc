import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";

import { type PostFilters, requestFetchCommunityPostsOnlyUser } from "@/api";
import { queryKeys, readAnew, usePagedQuery } from "@/query";

/** What the user has written or saved. It is read anew each time it comes on show, so that changes show at once. */
export const useOwnEntries = (name: string, filters: PostFilters, isShown: boolean) => {
  const query = usePagedQuery({
    key: [...queryKeys.ownPosts, name],
    pageSize: 10,
    queryFn: (page, pageSize) => requestFetchCommunityPostsOnlyUser({ ...filters, page, pageSize }),
    retry: false,
  });
  const { refetch } = query;
  useFocusEffect(
    useCallback(() => {
      if (isShown) readAnew(refetch);
    }, [isShown, refetch]),
  );
  return query;
};
