/*
 * Pages through the user's own notes and gives the shared list what is particular to them: how a
 * row looks, where editing leads and how a note is deleted. The row's menu is opened by the list,
 * through the openMenu it hands to each row.
 */
import { requestDeleteComment, requestFetchMyPersonalSpotComments } from "@/api";
import { useScreenNavigation } from "@/navigation";
import { Comment } from "@/places/sections/comments";
import { queryKeys, usePagedQuery } from "@/query";

import { OwnList } from "../shared/OwnList";
import { SpotName } from "../shared/SpotName";
import { useRemoveWriting } from "../shared/useRemoveWriting";

/** The user's notes at the own spots. */
export default function MyPersonalSpotCommentScreen() {
  const navigation = useScreenNavigation();
  const remove = useRemoveWriting("spotNote", requestDeleteComment);
  const notes = usePagedQuery({
    key: queryKeys.myPersonalSpotComments,
    queryFn: requestFetchMyPersonalSpotComments,
    gcTime: 0,
  });
  return (
    <OwnList
      query={notes}
      emptyText="내 스팟 작성글이 없어요"
      onEdit={(comment) => {
        // The editor needs the spot's id, so a note without a spot can't be opened for editing.
        // Passing the note along makes the editor change it instead of writing a new one.
        if (comment.spot) navigation.navigate("PersonalSpotComment", { spotId: comment.spot.id, comment });
      }}
      onDelete={remove}
      renderItem={(comment, openMenu) => {
        // Without a spot the heading is left out and the note stands alone.
        const { spot } = comment;
        return (
          <>
            {spot && <SpotName name={spot.name} onPress={() => navigation.navigate("PersonalSpot", { id: spot.id })} />}
            <Comment comment={comment} onPressMore={openMenu} />
          </>
        );
      }}
    />
  );
}
