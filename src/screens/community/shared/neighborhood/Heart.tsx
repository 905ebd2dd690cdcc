/*
 * Shows and toggles a like without waiting for the service. A press is kept in local state
 * together with the story row it was made on. After a success the loaded row is changed too; after
 * a failure the local press is dropped.
 */
import { useState } from "react";

import {
  type NeighborhoodRow,
  requestCreateNeighborhoodCommunityLike,
  requestDeleteNeighborhoodCommunityLike,
} from "@/api";
import { IconButton } from "@/components";
import { useSingleFlight } from "@/hooks";
import { changeWriting } from "@/query";
import { isMember } from "@/stores";

type Props = { story: NeighborhoodRow; onFailed?: (failure: unknown) => void };

/** The viewer's heart for a story. It turns at once, and back when the service refuses it. */
export const Heart = ({ story, onFailed }: Props) => {
  /** Counts until the story has been read anew. */
  const [pressed, setPressed] = useState<{ story: NeighborhoodRow; isLiked: boolean }>();
  // Rows are compared by identity, so a new story object makes an earlier press void.
  const isLiked = pressed?.story === story ? pressed.isLiked : story.isLiked;
  const press = useSingleFlight(async () => {
    if (!isMember()) return;
    setPressed({ story, isLiked: !isLiked });
    try {
      // isLiked still holds the value from before the press: true sends the delete, and the row
      // then gets false.
      await (isLiked ? requestDeleteNeighborhoodCommunityLike : requestCreateNeighborhoodCommunityLike)(story.id);
      changeWriting<NeighborhoodRow>("story", story.id, (row) => ({ ...row, isLiked: !isLiked }));
    } catch (failure) {
      setPressed(undefined);
      onFailed?.(failure);
    }
  });
  return (
    <IconButton
      name={isLiked ? "HEART_LIKED_FULL" : "HEART_DISLIKED_FULL"}
      label="좋아요"
      size={20}
      accessibilityState={{ selected: isLiked }}
      onPress={() => press()}
    />
  );
};
