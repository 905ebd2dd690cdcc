/*
 * Gives the comments of a page one action menu and one photo viewer, both opened through the
 * handle. The menu is presented with the entry and a callback, so what is chosen applies to the
 * entry it was opened for. Deleting happens here, while editing and reporting lead to other
 * screens. The viewer shows whichever comment's photos were last put into state.
 */
import { type Ref, useImperativeHandle, useRef, useState } from "react";

import { requestDeleteMissionComment } from "@/api/missionComments";
import { mediaOf, type MissionComment, type MissionCommentReply } from "@/models";
import { useScreenNavigation } from "@/navigation/useScreenNavigation";
import { useDialog } from "@/hooks/useDialog";
import { changeWriting, isProvisional } from "@/query/writings";
import { isMember, useSnackBarStore } from "@/stores";

import { type CommentActionData, CommentActionSheet } from "../community/CommentActionSheet";
import { type ImageZoomHandle, ImageZoomModal } from "../media/ImageZoomModal";
import type { SheetModalHandle } from "../sheets/BottomSheetModal";

type Entry = MissionComment | MissionCommentReply;

export type MissionCommentToolsHandle = {
  /** What can be done with a comment or a reply; guests are asked to sign in. */
  openMenu: (entry: Entry) => void;
  openPhotos: (comment: MissionComment, mediaId: number) => void;
};

type Props = {
  ref?: Ref<MissionCommentToolsHandle>;
  onChoose?: (entry: Entry) => void;
  /** Before the service is asked. */
  onDelete?: (entry: Entry) => void;
  deletedMessage: string;
};

/** The menu and the photo viewer that the mission comments of one page share. */
export const MissionCommentTools = ({ ref, onChoose, onDelete, deletedMessage }: Props) => {
  const navigation = useScreenNavigation();
  const { tellFailure } = useDialog();
  const menu = useRef<SheetModalHandle<CommentActionData>>(null);
  const viewer = useRef<ImageZoomHandle>(null);
  // Replaced at each opening, as the one viewer serves all the comments.
  const [photos, setPhotos] = useState<string[]>([]);

  // Catches its own failures and tells them in a dialog, so the menu that gets this promise has
  // none to handle.
  const remove = async (entry: Entry) => {
    onDelete?.(entry);
    try {
      await requestDeleteMissionComment(entry);
      // Reached only when the request has succeeded; after a failure the stored entry stays and no
      // message shows.
      changeWriting("missionComment", entry.id, () => undefined);
      useSnackBarStore.getState().show({ label: deletedMessage, position: "top" });
    } catch (failure) {
      tellFailure(failure);
    }
  };

  const openMenu = (entry: Entry) => {
    // Stops before the sheet opens, so the actions below needn't check the entry again.
    if (!isMember() || isProvisional(entry.id)) return;
    menu.current?.present({
      comment: entry,
      onAction: (action) => {
        onChoose?.(entry);
        // The menu goes before the action starts, so it doesn't stay over the next screen or a
        // dialog.
        menu.current?.close();
        if (action === "Delete") return remove(entry);
        // Editing takes the whole entry along. Whatever is neither Delete nor Edit counts as a
        // report, so a new kind of action needs its own branch here.
        if (action === "Edit") navigation.navigate("InputComment", entry);
        else navigation.navigate("Report", { id: entry.id, isMissionComment: true });
      },
    });
  };

  const openPhotos = ({ missionCommentMedias }: MissionComment, mediaId: number) => {
    const pictures = mediaOf(missionCommentMedias);
    // A photo without an address still takes a place, as an empty string. Leaving it out would
    // shift the later ones against the index sought below.
    setPhotos(pictures.map(({ bufferFullUrl }) => bufferFullUrl ?? ""));
    // Sought in the list that the photos were made from, so both count alike: the third photo's id
    // gives 2.
    viewer.current?.present(pictures.findIndex(({ id }) => id === mediaId));
  };

  useImperativeHandle(ref, () => ({ openMenu, openPhotos }));
  return (
    <>
      <CommentActionSheet ref={menu} />
      <ImageZoomModal ref={viewer} images={photos} />
    </>
  );
};
