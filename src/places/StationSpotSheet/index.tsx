import { useRef, useState } from "react";

import { useBackStep } from "@/hooks";
import { useStationSpotSheetStore } from "@/stores";

import { SpotSheet } from "../SpotSheet";
import type { ScrollHandle, ScrollHandler } from "../SpotSheet/SpotScrollView";
import { StationSpotContents } from "./StationSpotContents";

const SNAP_POINTS = ["100%"];
/** What stays free above the sheet. */
const TOP_MARGIN = 60;

/** The charging station that was chosen on the map. */
const StationSpotSheet = () => {
  const contents = useRef<ScrollHandle>(null);
  const offset = useRef(0);
  const [isScrolled, setIsScrolled] = useState(false);

  const followScroll: ScrollHandler = ({ nativeEvent }) => {
    const { y } = nativeEvent.contentOffset;
    if (y <= 0) setIsScrolled(false);
    // On the way up it may be the back button that scrolls.
    else if (y > offset.current) setIsScrolled(true);
    offset.current = y;
  };

  /** The first press leads back to the slots; the next one, which the sheet takes, closes it. */
  useBackStep(isScrolled, () => {
    contents.current?.scrollTo({ y: 0, animated: true });
    setIsScrolled(false);
  });

  return (
    <SpotSheet
      store={useStationSpotSheetStore}
      snapPoints={SNAP_POINTS}
      topMargin={TOP_MARGIN}
      onClose={() => setIsScrolled(false)}
    >
      {(spotId) => <StationSpotContents ref={contents} spotId={spotId} onScroll={followScroll} />}
    </SpotSheet>
  );
};

export default StationSpotSheet;
