/*
 * Gives the shared editor a submit function with two paths. With a comment in the route it edits
 * that one and then updates the copy on show; without one it creates a note through writeOnce.
 */
import { requestCreatePersonalSpotComment, requestEditComment, requestFetchMyPersonalSpotComments } from "@/api";
import { useWriteOnce } from "@/hooks";
import { changed, type PersonalSpot } from "@/models";
import { useScreenRoute } from "@/navigation";
import { changeWriting } from "@/query";

import { Editor, type Written } from "../shared/Editor";

/** A note at one's own spot, which nobody else sees: written, or changed. */
export default function PersonalSpotCommentScreen() {
  const { spotId, comment } = useScreenRoute<"PersonalSpotComment">().params;
  const writeOnce = useWriteOnce();

  const submit = async ({ body, medias, photos }: Written) => {
    const edit = (commentId: number) => requestEditComment({ commentId, body, medias });
    if (comment) {
      await edit(comment.id);
      // Comes after the request, so a failed edit throws first and leaves the displayed note as it
      // was. The service is sent medias, while the displayed note takes photos.
      changeWriting<PersonalSpot.Comment>("spotNote", comment.id, (shown) => changed(shown, { body, images: photos }));
    } else {
      await writeOnce({
        written: { body, medias },
        create: (deed) => requestCreatePersonalSpotComment({ spotId, body, medias }, deed),
        // Reads the first page of the user's notes and keeps those at this spot, so that notes
        // written elsewhere aren't taken for this one.
        readOwn: async () =>
          (await requestFetchMyPersonalSpotComments(1)).rows.filter(({ spot }) => spot?.id === spotId),
        edit,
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
