/*
 * Lists the user's store reviews and connects each row to editing and deleting. Deletion has two
 * ways in: the list's menu calls the removal directly, while the button on a closed store's review
 * first goes through a question asked here. Editing has to fetch the store before it can navigate,
 * and a cover lies over the screen for that time.
 */
import { requestDeleteStoreSpotComment, requestFetchMyStoreReviews, requestFetchStore } from "@/api";
import { BusyCover } from "@/components";
import { useDialog, useSending } from "@/hooks";
import type { StoreSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { queryKeys, usePagedQuery } from "@/query";

import { OwnList } from "../shared/OwnList";
import { useRemoveWriting } from "../shared/useRemoveWriting";
import { Review } from "./components/Review";

/** The user's reviews of stores, with what the owners answered. */
export default function MyStoreSpotCommentScreen() {
  const navigation = useScreenNavigation();
  const { confirm } = useDialog();
  const reviews = usePagedQuery({ key: queryKeys.myStoreReviews, queryFn: requestFetchMyStoreReviews });

  const remove = useRemoveWriting("storeReview", requestDeleteStoreSpotComment);
  // The removal runs only after a yes; any other answer leaves the review as it is.
  const askAndRemove = async (review: StoreSpot.Comment) => {
    const isSure = await confirm("매장 리뷰를 삭제할까요?", undefined, { altOK: "삭제하기", type: "Error" });
    if (isSure) await remove(review);
  };
  const { isSending: isOpening, send: open } = useSending();
  const edit = (comment: StoreSpot.Comment) =>
    open(async () => {
      if (comment.store) {
        // The editor takes a whole store, so it is fetched here by the id in the review. The
        // argument is awaited before navigate is called: if the request fails, the screen doesn't
        // change. A review without a store opens nothing.
        navigation.navigate("StoreSpotComment", { spot: await requestFetchStore(comment.store.id), comment });
      }
    });

  return (
    <>
      <OwnList
        query={reviews}
        emptyText="내가 쓴 매장 리뷰가 없어요"
        onEdit={edit}
        onDelete={remove}
        renderItem={(review, openMenu) => (
          <Review review={review} onPressMore={openMenu} onPressDelete={() => askAndRemove(review)} />
        )}
      />
      {isOpening && <BusyCover />}
    </>
  );
}
