import { requestFetchUserBadgeList } from "@/api/badges";

/** Every badge there is, with the user's progress. */
export const badgesQuery = {
  key: "/customers/me/badges",
  queryFn: async () => (await requestFetchUserBadgeList()).rows,
};
