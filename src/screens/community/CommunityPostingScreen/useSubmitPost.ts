import dayjs, { type Dayjs } from "dayjs";

import {
  type PostDraft,
  requestCreatePost,
  requestFetchCommunityPostsOnlyUser,
  requestUpdatePost,
  uploadMediaOrAssets,
} from "@/api";
import { isNewSince, useCreateOnce, useEvent, useSending } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { invalidate, queryKeys } from "@/query";
import { useSnackBarStore } from "@/stores";
import { sleep } from "@/utils";

import type { usePostDraft } from "./usePostDraft";

/** Bytes. */
const LARGEST_PHOTO = 3 * 1024 * 1024;
/** By then the service shows the post in its lists. */
const SERVICE_PAUSE = 1000;

/** One's own new post with the same words. */
const findNewPost = async ({ body, personalSpotId }: PostDraft, since: Dayjs): Promise<number | undefined> => {
  const { rows } = await requestFetchCommunityPostsOnlyUser({ isMyPost: true, depth: 1, personalSpotId });
  return rows.find((row) => row.body === body && isNewSince(since, row.createdAt))?.id;
};

/** Sends what was written, and leads on to it. */
export const useSubmitPost = ({ isChanged, photos, toRequest }: ReturnType<typeof usePostDraft>) => {
  const navigation = useScreenNavigation();
  const { comment: post, postLocation = "COMMUNITY" } = useScreenRoute<"CommunityPosting">().params ?? {};
  const { isSending, send } = useSending();
  const createOnce = useCreateOnce<Dayjs, number>();

  const submit = useEvent(() => {
    if (post && !isChanged) return navigation.goBack();
    return send(async () => {
      const draft = toRequest(await uploadMediaOrAssets(photos, LARGEST_PHOTO));
      // The lists at the place show the change as soon as they are seen again.
      const refreshPlace = () => postLocation !== "COMMUNITY" && void invalidate(queryKeys.placePosts);
      if (post) {
        await requestUpdatePost({ postId: post.id, ...draft });
        refreshPlace();
        await sleep(SERVICE_PAUSE);
        navigation.goBack();
        useSnackBarStore.getState().show({ label: "수정되었습니다", position: "top" });
        return;
      }
      const id = await createOnce({
        before: dayjs(),
        create: () => requestCreatePost(draft),
        find: (since) => findNewPost(draft, since),
      });
      refreshPlace();
      await sleep(SERVICE_PAUSE);
      navigation.replace("Post", { id });
    });
  });
  return { isSending, submit };
};
