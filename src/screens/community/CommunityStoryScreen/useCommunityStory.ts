import { AppError, requestFetchNeighborhoodCommunity, requestFetchNeighborhoodCommunityComment } from "@/api";
import { orWhenMissing, pageOf } from "@/api/page";
import { useDialog } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { queryKeys, usePagedQuery, useServerQuery } from "@/query";

/** The newest come first. */
export const fetchComments = async (id: number, page = 1) =>
  pageOf(await orWhenMissing(requestFetchNeighborhoodCommunityComment({ id, page }), { rows: [], count: 0 }), page);

/** A story with its comments. One that is gone closes its page. */
export const useCommunityStory = ({ neighborhoodStoryId }: { neighborhoodStoryId: number }) => {
  const navigation = useScreenNavigation();
  const { alert } = useDialog();
  const story = useServerQuery({
    key: [queryKeys.neighborhoodCommunity, neighborhoodStoryId],
    queryFn: async () => (await requestFetchNeighborhoodCommunity(neighborhoodStoryId)).row,
    onFailed: (failure) => {
      const { statusCode, message } = AppError.from(failure);
      if (statusCode === 404) void alert(message, undefined, { dismissable: false }).then(() => navigation.goBack());
    },
  });
  const comments = usePagedQuery({
    key: [queryKeys.neighborhoodComments, "comments", neighborhoodStoryId],
    queryFn: (page) => fetchComments(neighborhoodStoryId, page),
  });
  return {
    story: story.data,
    failure: story.error,
    refetchStory: story.refetch,
    comments,
    /** The story first, whose count tells of the comments. */
    reload: async () => {
      const { isError } = await story.refetch();
      const answer = await comments.refetch();
      return { isError: isError || answer.isError };
    },
  };
};
