/*
 * Lays out a loaded store as one scrolling page: its facts, then the owner's notice and the
 * coupons where there are any, then the comments. Coupons and comments are queried by the store's
 * id beside the spot, so the facts wait for neither. Both the star and a coupon download go
 * through the one bookmark hook called here.
 */
import { SectionBoundary, useBottomSpace } from "@/components";
import type { StoreSpot } from "@/models";
import { storeCouponsQuery, useServerQuery } from "@/query";

import { Divider } from "../sections/Divider";
import { type ScrollHandler, SpotScrollView } from "../SpotSheet/SpotScrollView";
import { Comments } from "./Comments";
import { useStoreComments } from "./Comments/useStoreComments";
import { Coupons } from "./Coupons";
import { OwnerWord } from "./OwnerWord";
import { StoreInformation } from "./StoreInformation";
import { useBookmark } from "./useBookmark";

type Props = { spot: StoreSpot; isScreen: boolean; onScroll?: ScrollHandler };

export const Contents = ({ spot, isScreen, onScroll }: Props) => {
  const { id, notice, isCheckInSpot } = spot;
  // Left out for a check-in spot: in the sheet, CheckInButton stands below and pads the edge with
  // this space itself.
  const bottomSpace = useBottomSpace();
  const { toggleBookmark, showBookmarked } = useBookmark(spot, isScreen);
  // Held here and not in Comments, because the scroll view around it needs `loadMore` at its end.
  const comments = useStoreComments(id);
  // Falls back to an empty list while loading and after a failure, so the section is simply absent
  // then.
  const { data: coupons = [] } = useServerQuery({ ...storeCouponsQuery(id), retry: false });

  return (
    <SpotScrollView
      isScreen={isScreen}
      onScroll={onScroll}
      onEndReached={comments.loadMore}
      bottomSpace={isCheckInSpot ? undefined : bottomSpace + 20}
    >
      <StoreInformation spot={spot} isScreen={isScreen} onPressToggleBookmark={toggleBookmark} />
      {notice && <OwnerWord notice={notice} />}
      {coupons.length > 0 && (
        <SectionBoundary subject={coupons}>
          <Coupons spot={spot} coupons={coupons} onBookmark={showBookmarked} />
        </SectionBoundary>
      )}
      <Divider />
      <SectionBoundary subject={comments.comments}>
        <Comments spot={spot} {...comments} />
      </SectionBoundary>
    </SpotScrollView>
  );
};
