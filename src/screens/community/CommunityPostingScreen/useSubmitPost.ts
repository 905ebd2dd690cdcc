/*
 * Sends the draft as a new post or as a change to an existing one, then updates the cache and
 * moves on. Photos are uploaded first, because the request carries their ids. After the service
 * has answered, the post is put into the cache, a short pause follows, and only then does the
 * screen change. An edit goes back to where the user was; a new post opens its own page.
 */
import {
  type PostDraft,
  requestCreatePost,
  requestFetchCommunityPostsOnlyUser,
  requestUpdatePost,
  uploadMediaOrAssets,
} from "@/api";
import { useCreateOnce, useEvent, useSending } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { useSnackBarStore } from "@/stores";
import { sleep } from "@/utils";

import { showChangedPost, showNewPost } from "./showPost";
import type { usePostDraft } from "./usePostDraft";

/** Bytes. */
const LARGEST_PHOTO = 3 * 1024 * 1024;
/** By then the service shows the post in its lists. */
const SERVICE_PAUSE = 1000;

/** One's own newest posts. */
const fetchOwnPosts = async ({ personalSpotId }: PostDraft) =>
  (await requestFetchCommunityPostsOnlyUser({ isMyPost: true, depth: 1, personalSpotId })).rows;

/** Sends what was written, and leads on to it. */
export const useSubmitPost = (written: ReturnType<typeof usePostDraft>) => {
  const { isChanged, photos, toRequest } = written;
  const navigation = useScreenNavigation();
  const { comment: post, ...place } = useScreenRoute<"CommunityPosting">().params ?? {};
  const { isSending, send } = useSending();
  const createOnce = useCreateOnce<number>();

  const submit = useEvent(() => {
    // An edit that changes nothing goes back without uploading or requesting.
    if (post && !isChanged) return navigation.goBack();
    return send(async () => {
      const draft = toRequest(await uploadMediaOrAssets(photos, LARGEST_PHOTO));
      if (post) {
        await requestUpdatePost({ postId: post.id, ...draft });
        showChangedPost(post.id, written, draft);
        await sleep(SERVICE_PAUSE);
        navigation.goBack();
        useSnackBarStore.getState().show({ label: "수정되었습니다", position: "top" });
        return;
      }
      // Gives createOnce three means: to create the post, to find one already made, and to bring a
      // found one up to date. The search compares trimmed text, so a draft of "hello " matches a
      // post of "hello" if isNew accepts it.
      const id = await createOnce({
        contents: draft,
        create: (deed) => requestCreatePost(draft, deed),
        find: async (isNew) =>
          (await fetchOwnPosts(draft)).find((own) => own.body === draft.body.trim() && isNew(own))?.id,
        correct: (postId) => requestUpdatePost({ postId, ...draft }),
      });
      showNewPost(id, written, draft, place);
      await sleep(SERVICE_PAUSE);
      // Replacing takes the form off the stack, so going back from the post doesn't return to it.
      navigation.replace("Post", { id });
    });
  });
  return { isSending, submit };
};
