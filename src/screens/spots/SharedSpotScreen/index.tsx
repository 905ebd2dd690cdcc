import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { customSharedSpotEventCategories as events, sendView } from "@/analytics";
import { usePlaceTitle } from "@/components";
import { useLocationPermission } from "@/hooks";
import type { SharedSpot } from "@/models";
import { useScreenRoute } from "@/navigation";
import { CheckInButton, SharedSpotContents, type SpotOnShow, useSpotCheckIn } from "@/places";

/** One of the neighbourhood's places. */
export default function SharedSpotScreen() {
  const { id } = useScreenRoute<"SharedSpot">().params;
  const [spot, setSpot] = useState<SpotOnShow<SharedSpot>>();
  useLocationPermission({ autoWatch: false });

  const owner = spot?.owner;
  const followScroll = usePlaceTitle({
    text: owner && `${owner.nick}님의 스팟`,
    avatarUrl: owner?.profileMedia?.bufferFullUrl ?? null,
  });

  const { checkIn, isCheckingIn } = useSpotCheckIn({
    spot,
    type: "spotGroup",
    clickEvent: events.TOWNSPOT_DETAIL_CHECKIN_BTN,
  });

  return (
    <View style={styles.screen}>
      <View style={styles.screen}>
        <SharedSpotContents
          spotId={id}
          isScreen
          onFetched={({ name }) => sendView(events.TOWNSPOT_DETAIL, { label: name })}
          onShow={setSpot}
          onScroll={followScroll}
        />
      </View>
      <CheckInButton spot={spot} onPress={checkIn} isDisabled={isCheckingIn} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
