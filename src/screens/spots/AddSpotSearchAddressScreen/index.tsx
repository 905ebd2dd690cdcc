import { BusyCover, SafeAreaView, SearchAddress } from "@/components";
import { colors } from "@/constants";

import { forAddedSpots } from "../shared/forAddedSpots";
import { useFoundPlace } from "../shared/useFoundPlace";

/** Finds the place for a spot by its address. */
function AddSpotSearchAddressScreen() {
  const { isLocating, showOnMap } = useFoundPlace();
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <SearchAddress onSelect={showOnMap} />
      {isLocating && <BusyCover />}
    </SafeAreaView>
  );
}

export default forAddedSpots(AddSpotSearchAddressScreen);
