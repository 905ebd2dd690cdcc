/*
 * Lays out a loaded spot within the frame for places with posts: its information, the owner's
 * word, then the ranking. hasRanking decides on the divider and the ranking together, so no stray
 * line is left when the ranking is absent. A spot that is extinct but still has rankers keeps its
 * ranking, and one in another status shows the section even when top10 is empty.
 */
import { SectionBoundary } from "@/components";
import { SharedSpot } from "@/models";

import { Divider } from "../sections/Divider";
import { PlaceWithPosts } from "../sections/posts";
import type { ScrollHandler } from "../SpotSheet/SpotScrollView";
import { CheckInRanking } from "./CheckInRanking";
import { Information } from "./Information";
import { OwnerWord } from "./OwnerWord";

type Props = { spot: SharedSpot; isScreen: boolean; onScroll?: ScrollHandler };

/** A place that has gone invites nobody to be its first. */
const hasRanking = ({ status, top10 }: SharedSpot) => status !== SharedSpot.Status.EXTINCT || top10.length > 0;

export const Contents = ({ spot, isScreen, onScroll }: Props) => (
  <PlaceWithPosts
    place="SHARED_SPOT"
    spot={spot}
    imageUrl={spot.media?.bufferFullUrl}
    isScreen={isScreen}
    onScroll={onScroll}
  >
    <Information spot={spot} isScreen={isScreen} />
    <OwnerWord spot={spot} isScreen={isScreen} />
    {hasRanking(spot) && (
      <>
        <Divider />
        <SectionBoundary subject={spot}>
          <CheckInRanking spot={spot} isScreen={isScreen} />
        </SectionBoundary>
      </>
    )}
  </PlaceWithPosts>
);
