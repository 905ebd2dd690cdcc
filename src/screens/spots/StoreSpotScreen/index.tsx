import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { customStoreSpotEventCategories as events, sendView } from "@/analytics";
import { usePlaceTitle } from "@/components";
import { useLocationPermission } from "@/hooks";
import type { StoreSpot } from "@/models";
import { useScreenRoute } from "@/navigation";
import { CheckInButton, type SpotOnShow, StoreSpotContents, useSpotCheckIn } from "@/places";

/** A partner store. */
export default function StoreSpotScreen() {
  const { id } = useScreenRoute<"StoreSpot">().params;
  const [spot, setSpot] = useState<SpotOnShow<StoreSpot>>();
  const followScroll = usePlaceTitle({ text: spot?.name });
  const { checkIn, isCheckingIn } = useSpotCheckIn({
    spot,
    type: "store",
    clickEvent: events.STORESPOT_DETAIL_CHECKIN_BTN,
  });
  useLocationPermission({ autoWatch: false });

  return (
    <View style={styles.screen}>
      <View style={styles.screen}>
        <StoreSpotContents
          spotId={id}
          isScreen
          onFetched={({ name }) => sendView(events.STORESPOT_DETAIL, { label: name })}
          onShow={setSpot}
          onScroll={followScroll}
        />
      </View>
      <CheckInButton spot={spot} onPress={checkIn} isDisabled={isCheckingIn} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
