/*
 * The body of the sheet for one spot group, read through the query that the footer uses with the
 * same id. It shows a failure with a retry, a skeleton or the loaded sections, decided in that
 * order. The station's heading stays above the scroll view, and the stores are split into premium
 * ones and the rest.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { BottomSheetScrollView, LoadFailure } from "@/components";
import { getSpotSlotList } from "@/models";
import { Divider } from "@/places/sections/Divider";
import { useServerQuery } from "@/query";

import { spotGroupQuery } from "../../spotGroupQuery";
import { FOOTER_HEIGHT } from "../Footer";
import { KickboardInformation } from "../KickboardInformation";
import { StationInformation } from "../StationInformation";
import { PremiumStores } from "../stores/PremiumStores";
import { RecommendedPlacesSection } from "../stores/RecommendedPlacesSection";
import { CheckinInformation } from "./CheckinInformation";
import { ContentsSkeleton } from "./ContentsSkeleton";

type Props = {
  spotGroupId?: number;
  /** Where the sheet stands. */
  index: number;
  /** Reads the map anew. */
  refetch: () => Promise<unknown>;
};

export const Contents = ({ spotGroupId, index, refetch }: Props) => {
  const { data: spotGroup, error, isFetching, ...query } = useServerQuery(spotGroupQuery(spotGroupId));
  // Tells a refresh asked for in the sheet from other reads: the first keeps the sections mounted,
  // and with them the chosen slot, while the others bring the skeleton.
  const [isRefreshing, setIsRefreshing] = useState(false);

  /** Keeps the contents in view, and fails with either of the two reads. */
  const refresh = () => {
    setIsRefreshing(true);
    // The map is read first, then the spot group. Without throwOnError the second read would
    // resolve even when it failed, and the caller couldn't tell.
    return refetch()
      .then(() => query.refetch({ throwOnError: true }))
      .finally(() => setIsRefreshing(false));
  };

  // A failed read takes over only when there is nothing to show; with an earlier spot group at
  // hand, the sections stay.
  if (error && !isFetching && !spotGroup) return <LoadFailure failure={error} onRetry={query.refetch} />;
  if (!spotGroup || (isFetching && !isRefreshing)) return <ContentsSkeleton />;

  // A virtual spot gets no slot section, and neither does a station with an empty list, as
  // KickboardInformation counts on at least one slot.
  const hasSlots = spotGroup.spotGroupType !== "virtualSpotOnly" && getSpotSlotList(spotGroup).length > 0;
  const isPremium = ({ storeType }: (typeof spotGroup.stores)[number]) => storeType === "Premium";
  return (
    <View style={styles.body}>
      <StationInformation spotGroup={spotGroup} index={index} />
      <BottomSheetScrollView contentContainerStyle={styles.sections}>
        <CheckinInformation spotGroup={spotGroup} />
        {hasSlots && (
          <>
            <Divider />
            <KickboardInformation spotGroup={spotGroup} refetch={refresh} />
          </>
        )}
        <Divider />
        <PremiumStores spotGroupId={spotGroup.id} stores={spotGroup.stores.filter(isPremium)} />
        <Divider />
        <RecommendedPlacesSection
          spotGroupId={spotGroup.id}
          stores={spotGroup.stores.filter((store) => !isPremium(store))}
        />
      </BottomSheetScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1, paddingBottom: FOOTER_HEIGHT },
  sections: { paddingBottom: 20 },
});
