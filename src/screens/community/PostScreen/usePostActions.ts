/*
 * Turns a choice from the action menu into a request, a change to the rows already loaded and a
 * short message at the top. carryOut picks the branch; remove and save wait for the service before
 * they touch the loaded row, so a refused request leaves the page as it was. Failures end in one
 * dialog through tellFailure.
 */
import { requestCreatePostScrap, requestDeletePost, requestDeletePostScrap } from "@/api";
import { useDialog, useSingleFlight } from "@/hooks";
import { Post, type PostRow } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { shareText } from "@/platform/links";
import { changeWriting } from "@/query";
import { useSnackBarStore } from "@/stores";
import { createdShareLink } from "@/utils";

import type { PostAction } from "./components/ActionSheet";

const tell = (label: string) => useSnackBarStore.getState().show({ label, position: "top" });

/** Carries out what was chosen in the menu of the post, or of a comment or reply under it. */
export const usePostActions = () => {
  const navigation = useScreenNavigation();
  const { tellFailure } = useDialog();

  const remove = async (entry: Post | Post.ChildPost) => {
    await requestDeletePost(entry.id);
    changeWriting("post", entry.id, () => undefined);
    // Only a deleted post closes the page; after a comment or reply is deleted, the post above it
    // stays open.
    if (entry instanceof Post) navigation.goBack();
    tell("삭제되었습니다.");
  };

  const save = async ({ id, postScrap }: Post) => {
    await (postScrap ? requestDeletePostScrap(id) : requestCreatePostScrap(id));
    // postScrap works as a flag: the empty object is truthy, so a saved post gets the delete
    // request next time.
    changeWriting<PostRow>("post", id, (row) => ({ ...row, postScrap: postScrap ? undefined : {} }));
    tell(postScrap ? "저장 취소되었습니다." : "저장되었습니다.");
  };

  const edit = (entry: Post | Post.ChildPost) => {
    if (entry instanceof Post) {
      navigation.navigate("CommunityPosting", {
        comment: entry,
        postLocation: entry.postLocation || undefined,
        personalSpotGroupId: entry.personalSpot?.id,
      });
    } else {
      navigation.navigate("EditCommunityComment", { postType: entry.type, data: entry });
    }
  };

  const carryOut = async (entry: Post | Post.ChildPost, action: PostAction) => {
    try {
      if (action === "edit") edit(entry);
      // The awaits keep rejections inside this try; without them the catch would not see a failed
      // request.
      if (action === "delete") await remove(entry);
      if (action === "report") navigation.navigate("ReportPost", { id: entry.id, postType: entry.type });
      if (action === "scrap" && entry instanceof Post) await save(entry);
      if (action === "share") await shareText(await createdShareLink("community", entry.id));
    } catch (failure) {
      tellFailure(failure);
    }
  };
  // The key joins action and id, as in "delete 12", which tells saving one post apart from
  // deleting another entry.
  return useSingleFlight(carryOut, ({ id }, action) => `${action} ${id}`);
};
