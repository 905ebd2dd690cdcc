/*
 * Draws the heading and the facts of a personal spot, with one way on from it. On a page of its
 * own that is the map button in the heading; in the sheet, which already lies over the map, it is
 * the button for editing below the facts.
 */
import { StyleSheet, View } from "react-native";

import { customPersonalSpotEventCategories as events, sendClick } from "@/analytics";
import { Button } from "@/components";
import { useShowOnMap } from "@/hooks";
import type { PersonalSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { formatAmount, formatDate } from "@/utils";

import { FactRow } from "../sections/FactRow";
import { PlaceHeading } from "../sections/PlaceHeading";

export const Information = ({ spot, isScreen }: { spot: PersonalSpot; isScreen: boolean }) => {
  // The street address gives way to the lot number address when it is empty as well as when it is
  // missing. An empty result for the check-in count shows as "-", and without createdAt its row is
  // left out.
  const { name, streetAddress, lotNumberAddress, media, rewardStatus, checkInCount, createdAt } = spot;
  const navigation = useScreenNavigation();
  const showOnMap = useShowOnMap();

  const openMap = () => {
    showOnMap({ type: "personalSpot", id: spot.id, location: spot.location }, 1);
    sendClick(events.MYSPOT_DETAIL_GOTOMAP_BTN);
  };
  const modify = () => {
    navigation.navigate("PersonalSpotModify", { spot });
    sendClick(events.MAP_CHECKIN_MYSPOT_DETAIL_MODIFY_BTN);
  };

  return (
    <View style={styles.section}>
      <PlaceHeading
        tag="내 스팟"
        name={name}
        address={streetAddress || lotNumberAddress}
        media={media}
        emptyImage="EMPTY_FARM"
        rewardStatus={rewardStatus}
        onPressMap={isScreen ? openMap : undefined}
      />
      <View style={styles.facts}>
        <FactRow icon="CHECK_IN_FLAG">총 누적 체크인 {formatAmount(checkInCount, "회") || "-"}</FactRow>
        {createdAt && <FactRow icon="CALENDER">{formatDate(createdAt)}일 생성</FactRow>}
      </View>
      {!isScreen && <Button type="outline-black" size="H_48" label="스팟 수정하기" onPress={modify} />}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: 20, paddingTop: 8, paddingHorizontal: 20, paddingBottom: 24 },
  facts: { gap: 8 },
});
