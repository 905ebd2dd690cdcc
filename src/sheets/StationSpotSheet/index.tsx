import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";

import { useEvent } from "@/hooks";
import { onBackPress } from "@/platform/backPress";
import { useStationSpotSheetStore } from "@/stores";

import { SpotSheet } from "../SpotSheet";
import type { ScrollHandle } from "../SpotSheet/SpotScrollView";
import { StationSpotContents } from "./StationSpotContents";

const SNAP_POINTS = ["100%"];
/** What stays free above the sheet. */
const TOP_MARGIN = 60;

/** The charging station that was chosen on the map. */
const StationSpotSheet = () => {
  const isFocused = useIsFocused();
  const contents = useRef<ScrollHandle>(null);
  const [isScrolled, setIsScrolled] = useState(false);

  /** The first press leads back to the slots; the next one, which the sheet takes, closes it. */
  const scrollToTop = useEvent(() => {
    if (!isFocused) return false;
    contents.current?.scrollTo({ y: 0, animated: true });
    setIsScrolled(false);
    return true;
  });
  useEffect(() => (isScrolled ? onBackPress(scrollToTop) : undefined), [isScrolled, scrollToTop]);

  return (
    <SpotSheet
      store={useStationSpotSheetStore}
      snapPoints={SNAP_POINTS}
      topMargin={TOP_MARGIN}
      onClose={() => setIsScrolled(false)}
    >
      {(spotId) => (
        <StationSpotContents
          ref={contents}
          spotId={spotId}
          onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
        />
      )}
    </SpotSheet>
  );
};

export default StationSpotSheet;
