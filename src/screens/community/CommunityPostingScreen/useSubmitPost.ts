import {
  type PostDraft,
  requestCreatePost,
  requestFetchCommunityPostsOnlyUser,
  requestUpdatePost,
  uploadMediaOrAssets,
} from "@/api";
import { useCreateOnce, useEvent, useSending } from "@/hooks";
import type { PostRow } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { changeWriting } from "@/query";
import { useSnackBarStore } from "@/stores";
import { now, sleep, storedPhotos } from "@/utils";

import type { usePostDraft } from "./usePostDraft";

/** Bytes. */
const LARGEST_PHOTO = 3 * 1024 * 1024;
/** By then the service shows the post in its lists. */
const SERVICE_PAUSE = 1000;

/** One's own newest posts. */
const fetchOwnPosts = async ({ personalSpotId }: PostDraft) =>
  (await requestFetchCommunityPostsOnlyUser({ isMyPost: true, depth: 1, personalSpotId })).rows;

type Written = ReturnType<typeof usePostDraft>;

const showChanges = (id: number, { subject, spot, photos }: Written, draft: PostDraft) =>
  changeWriting<PostRow>("post", id, ({ postPoint, ...row }) => ({
    ...row,
    body: draft.body.trim(),
    postMedias: storedPhotos(photos, draft.mediaIds ?? []),
    postSubject: subject,
    refSpotGroup: spot && { ...spot, lat: spot.location.latitude, lng: spot.location.longitude },
    postPoint: draft.point
      ? { ...postPoint, point: draft.point, pointEndedAt: draft.pointEndedAt, updatedAt: now().toISOString() }
      : undefined,
  }));

/** Sends what was written, and leads on to it. */
export const useSubmitPost = (written: Written) => {
  const { isChanged, photos, toRequest } = written;
  const navigation = useScreenNavigation();
  const { comment: post } = useScreenRoute<"CommunityPosting">().params ?? {};
  const { isSending, send } = useSending();
  const createOnce = useCreateOnce<number>();

  const submit = useEvent(() => {
    if (post && !isChanged) return navigation.goBack();
    return send(async () => {
      const draft = toRequest(await uploadMediaOrAssets(photos, LARGEST_PHOTO));
      if (post) {
        await requestUpdatePost({ postId: post.id, ...draft });
        showChanges(post.id, written, draft);
        await sleep(SERVICE_PAUSE);
        navigation.goBack();
        useSnackBarStore.getState().show({ label: "수정되었습니다", position: "top" });
        return;
      }
      const id = await createOnce({
        contents: draft,
        create: (deed) => requestCreatePost(draft, deed),
        find: async (isNew) =>
          (await fetchOwnPosts(draft)).find((own) => own.body === draft.body.trim() && isNew(own))?.id,
        correct: (postId) => requestUpdatePost({ postId, ...draft }),
      });
      await sleep(SERVICE_PAUSE);
      navigation.replace("Post", { id });
    });
  });
  return { isSending, submit };
};
