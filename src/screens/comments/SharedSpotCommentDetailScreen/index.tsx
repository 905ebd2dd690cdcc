import { AppError } from "@/api";
import { useScreenRoute } from "@/navigation";
import { sharedSpotCommentQuery, useServerQuery } from "@/query";

import { GoneComment } from "../shared/GoneComment";
import { Thread } from "../shared/Thread";

/** The thread of a comment that its caller shows already; it is read anew all the same. */
export default function SharedSpotCommentDetailScreen() {
  const { spot, comment, focus } = useScreenRoute<"SharedSpotCommentDetail">().params;
  const { data = comment, error } = useServerQuery({ ...sharedSpotCommentQuery(comment.id), known: comment });
  if (AppError.from(error).statusCode === 404) return <GoneComment />;
  return (
    <Thread
      spotId={spot.id}
      commentId={comment.id}
      spot={spot}
      comment={data}
      region={data.region}
      replyLimit={500}
      focus={focus}
    />
  );
}
