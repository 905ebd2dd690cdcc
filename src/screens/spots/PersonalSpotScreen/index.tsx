import { useLayoutEffect, useState } from "react";

import { customPersonalSpotEventCategories as events, sendClick } from "@/analytics";
import { HeaderAction, useBackArrow } from "@/components";
import { useEvent } from "@/hooks";
import type { PersonalSpot } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { PersonalSpotContents, type SpotOnShow } from "@/places";

import { CheckInPage } from "../shared/CheckInPage";

/** One of the user's own places. */
export default function PersonalSpotScreen() {
  const { id } = useScreenRoute<"PersonalSpot">().params;
  const navigation = useScreenNavigation();
  const { setOptions } = navigation;
  const [spot, setSpot] = useState<SpotOnShow<PersonalSpot>>();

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
    <CheckInPage
      spot={spot}
      type="personalSpot"
      clickEvent={events.MYSPOT_DETAIL_CHECKIN_BTN}
      tooFarEvents={{ view: events.CHECKIN_MYSPOT_TOOFAR_POPUP, click: events.CHECKIN_MYSPOT_TOOFAR_POPUP_BTN }}
    >
      <PersonalSpotContents spotId={id} isScreen onShow={setSpot} />
    </CheckInPage>
  );
}
