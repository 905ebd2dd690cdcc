/*
 * Shows the sections that surround a shared spot, using one spot from the service. Three separate
 * queries bring the spot, its store adverts and its coupon adverts. Nothing is drawn until the
 * spot arrives; the adverts may come later and start out empty. The comments are made here from
 * the spot's own owner, region and media.
 */
import { useRef, useState } from "react";

import { requestFetchSharedSpot, requestFetchStoreBannerAd, requestFetchStoreCouponAd } from "@/api";
import { Typography } from "@/components";
import { GoAroundTownSection } from "@/legacyMap/sheet/sections/GoAroundTownSection";
import { build, SharedSpot, SharedSpotCoupon, StoreWithBannerAd } from "@/models";
import { useServerQuery } from "@/query";
import { CommentMoreSheet, type CommentMoreSheetHandle, Comments } from "@/places/sections/comments";
import { AdImageBanners, AdList, Coupons, Stores } from "@/places/SharedSpotSheet/nearbyStores";

import { Section } from "./Section";

/** A spot with stores around, in the development service. */
const SPOT_ID = 30_002;

/**
 * The first comment is full: an hour old (3,600,000 ms), four lines long, with the spot's media
 * twice if it has any. The second has no customer, region or media, and a fixed date.
 */
const commentsOf = (spot: SharedSpot) =>
  build(SharedSpot.Comment, [
    {
      id: 1,
      createdAt: new Date(Date.now() - 3_600_000).toISOString(),
      description: "저녁마다 걷는 길이에요.\n벚꽃이 지고 나면\n장미가 핍니다.\n사람이 적은 평일이 좋아요.",
      customer: spot.owner,
      region: spot.region?.regionDepth3,
      commentMedias: spot.media && [{ media: spot.media }, { media: spot.media }],
      totalLikeCnt: 3,
      isLiked: true,
    },
    { id: 2, createdAt: "2024-05-01T09:00:00Z", description: "잘 보고 갑니다.", totalLikeCnt: 0, isLiked: false },
  ]);

/** What a shared spot can show besides. */
export const SpotSections = () => {
  const menu = useRef<CommentMoreSheetHandle>(null);
  // Holds what the comment menu's `show` resolves to. A missing result becomes an empty string,
  // which clears the earlier choice.
  const [choice, setChoice] = useState("");
  const { data: spot } = useServerQuery({ key: "gallery spot", queryFn: () => requestFetchSharedSpot(SPOT_ID) });
  // The default covers the time before the answer, so both advert components below always get an
  // array.
  const { data: stores = [] } = useServerQuery({
    key: "gallery store ads",
    queryFn: async () => {
      const { rows } = await requestFetchStoreBannerAd({ spotGroupId: SPOT_ID, type: "SPOT_IMAGE" });
      return build(StoreWithBannerAd, rows);
    },
  });
  // The whole query is kept, since the coupons need its fetching state besides the data.
  const coupons = useServerQuery({
    key: "gallery coupon ads",
    queryFn: async () => build(SharedSpotCoupon, (await requestFetchStoreCouponAd({ spotGroupId: SPOT_ID })).rows),
  });
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!spot) return null;
  const adverts = { spot, onRefresh: () => {}, navigateToStore: () => {} };
  return (
    <Section title="Around a spot">
      <Comments
        spot={spot}
        comments={commentsOf(spot)}
        onPressCommentMore={async (comment) => setChoice((await menu.current?.show(comment)) ?? "")}
      />
      <Typography variant="BODY8">{`choice: ${choice}`}</Typography>
      <CommentMoreSheet ref={menu} />
      <Coupons spot={spot} coupons={coupons.data ?? []} isAdCouponsFetching={coupons.isFetching} />
      <Stores spot={spot} />
      <AdList {...adverts} adList={stores} isAdListFetching={false} />
      <AdImageBanners {...adverts} adImageBanners={stores} toggleBookmark={() => {}} />
      <GoAroundTownSection spotGroup={spot} />
    </Section>
  );
};
