import { SectionBoundary } from "@/components";
import type { SharedSpot } from "@/models";

import { Divider } from "../sections/Divider";
import { PlaceWithPosts } from "../sections/posts";
import type { ScrollHandler } from "../SpotSheet/SpotScrollView";
import { CheckInRanking } from "./CheckInRanking";
import { Information } from "./Information";
import { OwnerWord } from "./OwnerWord";

type Props = { spot: SharedSpot; isScreen: boolean; onScroll?: ScrollHandler };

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
    <Divider />
    <SectionBoundary subject={spot}>
      <CheckInRanking spot={spot} isScreen={isScreen} />
    </SectionBoundary>
  </PlaceWithPosts>
);
