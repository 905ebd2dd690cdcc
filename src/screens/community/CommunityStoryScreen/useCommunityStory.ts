import { AppError, requestFetchNeighborhoodCommunity, requestFetchNeighborhoodCommunityComment } from "@/api";
import { orWhenMissing, pageOf } from "@/api/page";
import { strings } from "@/constants";
import { useScreenNavigation, useWhenInFront } from "@/navigation";
import { queryKeys, usePagedQuery, useServerQuery } from "@/query";
import { showAlertInTurn } from "@/stores";

/** The newest come first. */
export const fetchComments = async (id: number, page = 1) =>
  pageOf(await orWhenMissing(requestFetchNeighborhoodCommunityComment({ id, page }), { rows: [], count: 0 }), page);

/** A story with its comments. One that is gone closes its page. */
export const useCommunityStory = ({ neighborhoodStoryId }: { neighborhoodStoryId: number }) => {
  const navigation = useScreenNavigation();
  const whenInFront = useWhenInFront();
  const story = useServerQuery({
    key: [queryKeys.neighborhoodCommunity, neighborhoodStoryId],
    queryFn: async () => (await requestFetchNeighborhoodCommunity(neighborhoodStoryId)).row,
    onFailed: (failure) => {
      const { statusCode, message } = AppError.from(failure);
      if (statusCode !== 404) return;
      const actions = [{ label: strings.SUBMIT, onPress: () => navigation.goBack() }];
      whenInFront(() => showAlertInTurn({ title: message, dismissable: false, actions }));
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
