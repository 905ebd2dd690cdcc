/*
 * Pages through the user's comments at shared spots and fits them into the shared list. The list
 * supplies the menu for each row, while this screen decides where a spot's name, a comment and an
 * edit lead. All three destinations need the spot, so a comment without one is shown but can't be
 * followed or edited.
 */
import { requestDeleteComment, requestFetchMySharedSpotComments } from "@/api";
import { SharedSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { Comment } from "@/places/sections/comments";
import { queryKeys, usePagedQuery } from "@/query";

import { OwnList } from "../shared/OwnList";
import { SpotName } from "../shared/SpotName";
import { useRemoveWriting } from "../shared/useRemoveWriting";

/** The user's comments at neighbourhood spots; each leads to its replies. */
export default function MySharedSpotCommentScreen() {
  const navigation = useScreenNavigation();
  const remove = useRemoveWriting("spotComment", requestDeleteComment);
  const comments = usePagedQuery({
    key: queryKeys.mySharedSpotComments,
    queryFn: requestFetchMySharedSpotComments,
    gcTime: 0,
  });
  return (
    <OwnList
      query={comments}
      emptyText="동네 스팟 작성글이 없어요"
      onEdit={(comment) => {
        if (comment.spot) navigation.navigate("SharedSpotComment", { spotId: comment.spot.id, comment });
      }}
      onDelete={remove}
      renderItem={(comment, openMenu) => {
        // The spot decides how the row behaves: an EXTINCT one marks the comment as closed, and a
        // missing one leaves onOpen undefined. The thread gets the spot and comment whole, so it
        // has something to show before its own request is answered.
        const { spot } = comment;
        return (
          <>
            {spot && <SpotName name={spot.name} onPress={() => navigation.navigate("SharedSpot", { id: spot.id })} />}
            <Comment
              comment={comment}
              isClosed={spot?.status === SharedSpot.Status.EXTINCT}
              onPressMore={openMenu}
              onOpen={spot && (() => navigation.navigate("SharedSpotCommentDetail", { spot, comment }))}
            />
          </>
        );
      }}
    />
  );
}
