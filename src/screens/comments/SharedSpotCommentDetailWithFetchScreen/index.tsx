/*
 * Loads the spot and the comment side by side from their ids and hands whatever has arrived to the
 * thread, along with a loading or failure view to use instead. A comment that no longer exists is
 * handled before that.
 */
import { AppError } from "@/api";
import { LoadingOrFailure } from "@/components";
import { useScreenRoute } from "@/navigation";
import { sharedSpotCommentQuery, sharedSpotQuery, useServerQuery } from "@/query";

import { GoneComment } from "../shared/GoneComment";
import { Thread } from "../shared/Thread";

/** The thread of a comment of which only the ids are known. */
export default function SharedSpotCommentDetailWithFetchScreen() {
  const { spotId, commentId, focus } = useScreenRoute<"SharedSpotCommentDetailWithFetch">().params;
  const spot = useServerQuery(sharedSpotQuery(spotId));
  const comment = useServerQuery(sharedSpotCommentQuery(commentId));
  if (AppError.from(comment.error).statusCode === 404) return <GoneComment />;
  // Should both have failed, the spot's error is the one shown. A retry repeats just the failed
  // requests and keeps the answer that did arrive.
  const failed = [spot, comment].find(({ isError }) => isError);
  const retry = () => Promise.all([spot, comment].map(({ isError, refetch }) => isError && refetch()));
  return (
    <Thread
      spotId={spotId}
      commentId={commentId}
      spot={spot.data}
      comment={comment.data}
      focus={focus}
      instead={<LoadingOrFailure failure={failed?.error} onRetry={retry} />}
    />
  );
}
