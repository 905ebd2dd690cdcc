/*
 * Writes or changes a store review. An edit is sent and then applied to the copy on show. A new
 * review is created through writeOnce, which returns its id; from that and the form a review is
 * built here and added to the cached lists, so they needn't be fetched again to include it. The
 * store's picture, name and address head the form.
 */
import { StyleSheet, View } from "react-native";

import { requestCreateStoreComment, requestEditStoreComment, requestFetchMyStoreReviews } from "@/api";
import { images } from "@/assets";
import { Photo, Typography } from "@/components";
import { colors } from "@/constants";
import { useWriteOnce } from "@/hooks";
import { build, changed, StoreSpot } from "@/models";
import { useScreenRoute } from "@/navigation";
import { addRow, changeWriting, queryKeys } from "@/query";
import { useUserStore } from "@/stores";
import { now } from "@/utils";

import { Editor, type Written } from "../shared/Editor";

/** A review of a store: written, or changed. */
export default function StoreSpotCommentScreen() {
  const { spot, comment } = useScreenRoute<"StoreSpotComment">().params;
  const writeOnce = useWriteOnce();

  const submit = async ({ body, medias, photos }: Written) => {
    const edit = (commentId: number) => requestEditStoreComment({ commentId, body, medias });
    if (comment) {
      await edit(comment.id);
      changeWriting<StoreSpot.Comment>("storeReview", comment.id, (shown) => changed(shown, { body, images: photos }));
    } else {
      // The id is needed below for the review added to the lists, so nothing is added until the
      // writing has succeeded.
      const id = await writeOnce({
        written: { body, medias },
        create: (deed) => requestCreateStoreComment({ storeId: spot.id, body, medias }, deed),
        readOwn: async () => (await requestFetchMyStoreReviews(1)).rows.filter(({ store }) => store?.id === spot.id),
        edit,
      });
      // Uses field names such as description, customer and storeReviewMedias, where the rows on
      // screen read body, author and images. Each photo is wrapped in a media object for the same
      // reason. The creation time comes from this device, not from the service's answer.
      const review = build(StoreSpot.Comment, {
        id,
        createdAt: now().toISOString(),
        description: body,
        customer: useUserStore.getState().user,
        storeReviewMedias: photos.map((media) => ({ media })),
        store: { id: spot.id, name: spot.name },
      });
      // The review belongs in two lists: the one of this store, keyed by its id, and the user's
      // own. Leaving one out would make the two disagree until the next fetch.
      for (const key of [[queryKeys.storeReviews, spot.id], queryKeys.myStoreReviews]) addRow(key, review);
    }
  };

  // The title depends on whether there is a review to change. The picture and the address use ||
  // for their fallbacks, so an empty text also gives way to the placeholder or to the lot number
  // address.
  return (
    <Editor
      old={comment}
      title={comment ? "리뷰 수정" : "리뷰 작성"}
      leaveQuestion="다음에 리뷰를 남길까요?"
      label="리뷰"
      placeholder="500자까지 입력 가능해요"
      height={120}
      needsText
      onSubmit={submit}
    >
      <View style={styles.store}>
        <Photo source={spot.media?.bufferFullUrl || images.EMPTY_STORE_SPOT} style={styles.picture} />
        <View style={styles.texts}>
          <Typography variant="H7_B" color="GRAY11" numberOfLines={1}>
            {spot.name}
          </Typography>
          <Typography variant="BODY8" color="GRAY8" numberOfLines={1} mt={2}>
            {spot.streetAddress || spot.lotNumberAddress}
          </Typography>
        </View>
      </View>
    </Editor>
  );
}

const styles = StyleSheet.create({
  store: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 20,
    paddingBottom: 20,
    borderBottomWidth: 10,
    borderBottomColor: colors.GRAY1,
  },
  picture: { width: 44, height: 44, borderRadius: 22 },
  texts: { flex: 1 },
});
