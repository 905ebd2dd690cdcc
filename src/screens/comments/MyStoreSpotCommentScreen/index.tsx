import { requestDeleteStoreSpotComment, requestFetchMyStoreReviews, requestFetchStore } from "@/api";
import { useDialog, useSingleFlight } from "@/hooks";
import type { StoreSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { queryKeys, usePagedQuery } from "@/query";
import { tellFailure } from "@/stores";

import { OwnList } from "../shared/OwnList";
import { removeWriting } from "../shared/removeWriting";
import { Review } from "./components/Review";

/** The user's reviews of stores, with what the owners answered. */
export default function MyStoreSpotCommentScreen() {
  const navigation = useScreenNavigation();
  const { confirm } = useDialog();
  const reviews = usePagedQuery({ key: queryKeys.myStoreReviews, queryFn: requestFetchMyStoreReviews });

  const remove = ({ id }: StoreSpot.Comment) =>
    removeWriting({ request: () => requestDeleteStoreSpotComment(id), refresh: reviews.refetch });
  const askAndRemove = async (review: StoreSpot.Comment) => {
    const isSure = await confirm("매장 리뷰를 삭제할까요?", undefined, { altOK: "삭제하기", type: "Error" });
    if (isSure) await remove(review);
  };
  const edit = useSingleFlight(async (comment: StoreSpot.Comment) => {
    if (!comment.store) return;
    try {
      const spot = await requestFetchStore(comment.store.id);
      if (navigation.isFocused()) navigation.navigate("StoreSpotComment", { spot, comment });
    } catch (failure) {
      tellFailure(failure);
    }
  });

  return (
    <OwnList
      query={reviews}
      emptyText="내가 쓴 매장 리뷰가 없어요"
      onEdit={edit}
      onDelete={remove}
      renderItem={(review, openMenu) => (
        <Review review={review} onPressMore={openMenu} onPressDelete={() => askAndRemove(review)} />
      )}
    />
  );
}
