import { useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { customPersonalSpotEventCategories as events, sendClick } from "@/analytics";
import { HeaderAction, useBackArrow } from "@/components";
import { useEvent, useLocationPermission } from "@/hooks";
import type { PersonalSpot } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { CheckInButton, PersonalSpotContents, type SpotOnShow, useSpotCheckIn } from "@/places";

/** One of the user's own places. */
export default function PersonalSpotScreen() {
  const { id } = useScreenRoute<"PersonalSpot">().params;
  const navigation = useScreenNavigation();
  const { setOptions } = navigation;
  const [spot, setSpot] = useState<SpotOnShow<PersonalSpot>>();
  useLocationPermission({ autoWatch: false });

  const { checkIn, isCheckingIn } = useSpotCheckIn({
    spot,
    type: "personalSpot",
    clickEvent: events.MYSPOT_DETAIL_CHECKIN_BTN,
    tooFarEvents: { view: events.CHECKIN_MYSPOT_TOOFAR_POPUP, click: events.CHECKIN_MYSPOT_TOOFAR_POPUP_BTN },
  });

  useBackArrow({ event: events.MYSPOT_DETAIL_BACK_BTN });
  const modify = useEvent(() => {
    if (!spot) return;
    navigation.navigate("PersonalSpotModify", { spot });
    sendClick(events.MYSPOT_DETAIL_MODIFY_BTN);
  });
  const isLoaded = !!spot;
  useLayoutEffect(() => {
    if (!isLoaded) return;
    setOptions({
      headerRight: () => <HeaderAction label="스팟 수정" isEnabled onPress={modify} />,
    });
  }, [isLoaded, setOptions, modify]);

  return (
    <View style={styles.screen}>
      <View style={styles.screen}>
        <PersonalSpotContents spotId={id} isScreen onShow={setSpot} />
      </View>
      <CheckInButton spot={spot} onPress={checkIn} isDisabled={isCheckingIn} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
