import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { customSharedSpotEventCategories as events, sendView } from "@/analytics";
import { requestSharedSpotCheckIn } from "@/api";
import { usePlaceTitle } from "@/components";
import { useLocationPermission, useSpotCheckin } from "@/hooks";
import { MapElements, SharedSpot } from "@/models";
import { useScreenRoute } from "@/navigation";
import { CheckInButton, SharedSpotContents, useSpotCheckIn } from "@/places";

/** One of the neighbourhood's places. */
export default function SharedSpotScreen() {
  const { id } = useScreenRoute<"SharedSpot">().params;
  const [spot, setSpot] = useState<SharedSpot | null>();
  const { sharedSpotCheckInResult } = useSpotCheckin();
  useLocationPermission({ autoWatch: false });

  const owner = spot?.owner;
  const followScroll = usePlaceTitle({
    text: owner && `${owner.nick}님의 스팟`,
    avatarUrl: owner?.profileMedia?.bufferFullUrl ?? null,
  });

  const { checkIn, isCheckingIn } = useSpotCheckIn({
    spot,
    type: MapElements.Spot.Type.SHARED,
    clickEvent: events.TOWNSPOT_DETAIL_CHECKIN_BTN,
    post: async (spotId, location) => {
      const activity = await requestSharedSpotCheckIn({ spotId, location });
      return () => sharedSpotCheckInResult(activity);
    },
  });

  const handleFetched = (fetched: SharedSpot) => {
    setSpot(fetched);
    sendView(events.TOWNSPOT_DETAIL, { label: fetched.name });
  };

  return (
    <View style={styles.screen}>
      <View style={styles.screen}>
        <SharedSpotContents
          spotId={id}
          isScreen
          onFetched={handleFetched}
          onFailed={() => setSpot(null)}
          onScroll={followScroll}
        />
      </View>
      {spot?.status !== SharedSpot.Status.EXTINCT && (
        <CheckInButton spot={spot} onPress={checkIn} isDisabled={isCheckingIn} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
