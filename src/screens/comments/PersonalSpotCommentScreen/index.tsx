import { requestCreatePersonalSpotComment, requestEditComment, requestFetchMyPersonalSpotComments } from "@/api";
import { useWriteOnce } from "@/hooks";
import { useScreenRoute } from "@/navigation";

import { Editor, type Written } from "../shared/Editor";

/** A note at one's own spot, which nobody else sees: written, or changed. */
export default function PersonalSpotCommentScreen() {
  const { spotId, comment } = useScreenRoute<"PersonalSpotComment">().params;
  const writeOnce = useWriteOnce();

  const submit = async ({ body, medias }: Written) => {
    if (comment) await requestEditComment({ commentId: comment.id, body, medias });
    else {
      await writeOnce({
        written: { body, medias },
        create: (deed) => requestCreatePersonalSpotComment({ spotId, body, medias }, deed),
        readOwn: requestFetchMyPersonalSpotComments,
        isHere: ({ spot }) => spot?.id === spotId,
        edit: (commentId) => requestEditComment({ commentId, body, medias }),
      });
    }
  };

  return (
    <Editor
      old={comment}
      label="오늘의 기록"
      placeholder="작성한 글은 나만 볼 수 있어요."
      height={120}
      onSubmit={submit}
    />
  );
}
