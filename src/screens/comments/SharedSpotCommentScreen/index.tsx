/*
 * Writes or changes a comment at a shared spot, and changes replies with the same form. The
 * route's comment selects the path: an edit updates the service and then the copy on show, a new
 * comment goes through writeOnce. Replies lose the photo field.
 */
import { StyleSheet, View } from "react-native";

import { requestCreateSharedSpotComment, requestEditComment, requestFetchMySharedSpotComments } from "@/api";
import { Typography } from "@/components";
import { colors } from "@/constants";
import { useWriteOnce } from "@/hooks";
import { changed, SharedSpot } from "@/models";
import { useScreenRoute } from "@/navigation";
import { changeWriting } from "@/query";

import { Editor, type Written } from "../shared/Editor";

/** A comment at a neighbourhood spot: written, or changed, as is a reply to one. */
export default function SharedSpotCommentScreen() {
  const { spotId, comment } = useScreenRoute<"SharedSpotComment">().params;
  // A reply is recognised by class: a comment that isn't an instance of SharedSpot.Comment counts
  // as one. Callers must therefore pass real instances, since a plain copy with the same fields
  // would be taken for a reply. With no comment at all this is false, and a new comment may have
  // photos.
  const isReply = comment !== undefined && !(comment instanceof SharedSpot.Comment);
  const writeOnce = useWriteOnce();

  const submit = async ({ body, medias, photos }: Written) => {
    const edit = (commentId: number) => requestEditComment({ commentId, body, medias });
    if (comment) {
      await edit(comment.id);
      changeWriting<SharedSpot.Comment>("spotComment", comment.id, (shown) => changed(shown, { body, images: photos }));
    } else {
      await writeOnce({
        written: { body, medias },
        create: (deed) => requestCreateSharedSpotComment({ spotId, body, medias }, deed),
        // Looks at the first page of the user's comments, narrowed to this spot; a comment without
        // a spot never matches.
        readOwn: async () => (await requestFetchMySharedSpotComments(1)).rows.filter(({ spot }) => spot?.id === spotId),
        edit,
      });
    }
  };

  return (
    <Editor old={comment} label="글쓰기" placeholder="자유롭게 작성해 주세요." hasPhotos={!isReply} onSubmit={submit}>
      <View style={styles.notice}>
        <Typography variant="BODY8" color="GRAY8">
          건전한 커뮤니티 문화를 위해 욕설, 비방 등 타인을 불쾌하게 하는 글의 등록은 삼가주세요.
        </Typography>
      </View>
    </Editor>
  );
}

const styles = StyleSheet.create({
  notice: { marginTop: 12, marginHorizontal: 20, padding: 12, borderRadius: 8, backgroundColor: colors.GRAY1 },
});
