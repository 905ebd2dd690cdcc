/*
 * Shows a spot's heading, facts and actions, with its status deciding how much is offered. An
 * extinct spot gets a grey tag and notice, and neither a reward status nor a report link; one that
 * is soon extinct gets a red notice and keeps the rest. On a page of its own the heading can lead
 * to the map, which the sheet leaves out.
 */
import { StyleSheet, View } from "react-native";

import { customSharedSpotEventCategories as events, sendClick } from "@/analytics";
import { Typography } from "@/components";
import { colors } from "@/constants";
import { useShowOnMap } from "@/hooks";
import { SharedSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { formatAmount, formatDate } from "@/utils";

import { BookmarkButton } from "../sections/BookmarkButton";
import { FactRow } from "../sections/FactRow";
import { PlaceHeading } from "../sections/PlaceHeading";
import { ReportLink } from "../sections/ReportLink";
import { GoldStrip } from "./GoldStrip";
import { useBookmark } from "./useBookmark";

/**
 * Read from SharedSpot at run time, so the model has to be imported as a value here and not as a
 * type.
 */
const { EXTINCT, EXTINCT_SOON } = SharedSpot.Status;

/**
 * The gold strip needs an event that is on and a numeric level; checking the type lets level 0
 * through, which GoldStrip draws in its first colours. The street address is preferred to the lot
 * number's, and the total falls back to a dash when formatAmount gives nothing to show.
 */
export const Information = ({ spot, isScreen }: { spot: SharedSpot; isScreen: boolean }) => {
  const { id, name, status, isBookmarked, goldSpot, totalCheckInCount, createdAt, owner } = spot;
  const navigation = useScreenNavigation();
  const showOnMap = useShowOnMap();
  const toggleBookmark = useBookmark(spot, isScreen);
  const isExtinct = status === EXTINCT;

  // The report screen gets the spot's id, while the analytics event is labelled with its name.
  const report = () => {
    navigation.navigate("ReportSharedSpot", { id });
    const key = isScreen ? events.TOWNSPOT_DETAIL_REPORT_BTN : events.MAP_TOWNSPOT_DETAIL_REPORT_BTN;
    sendClick(key, { label: name });
  };

  return (
    <>
      <Notice status={status} />
      <View style={styles.section}>
        <PlaceHeading
          tag={isExtinct ? "삭제된 동네 스팟" : "동네 스팟"}
          tagColor={isExtinct ? "GRAY5" : "MAIN5"}
          name={name}
          nameAction={<BookmarkButton isBookmarked={isBookmarked} onPress={toggleBookmark} />}
          address={spot.streetAddress || spot.lotNumberAddress}
          media={spot.media}
          emptyImage="EMPTY_SHARED_SPOT"
          rewardStatus={isExtinct ? undefined : spot.rewardStatus}
          onPressMap={isScreen ? () => showOnMap({ type: "spotGroup", id, location: spot.location }) : undefined}
        />
        {goldSpot?.isGoldSpotEventOn && typeof goldSpot.goldLevel === "number" && <GoldStrip goldSpot={goldSpot} />}
        <View style={styles.facts}>
          <FactRow icon="CHECK_IN_FLAG">총 누적 체크인 {formatAmount(totalCheckInCount, "회") || "-"}</FactRow>
          {createdAt && <FactRow icon="CALENDER">{formatDate(createdAt)}일 생성</FactRow>}
          {owner && <FactRow icon="CROWN">{owner.nick}님의 동네 스팟</FactRow>}
        </View>
        {!isExtinct && <ReportLink onPress={report} />}
      </View>
    </>
  );
};

/** Above a place that is going or has gone. */
const Notice = ({ status }: { status: SharedSpot.Status }) => {
  // For other statuses nothing is rendered, so the notice's bottom margin leaves no gap above the
  // heading.
  if (status !== EXTINCT && status !== EXTINCT_SOON) return null;
  // Past the return above just two statuses are left, so this one flag settles both the colours
  // and the text.
  const isExtinct = status === EXTINCT;
  return (
    <View style={[styles.notice, { backgroundColor: isExtinct ? colors.GRAY3 : colors.RED4 }]}>
      <Typography variant="H10_M" color={isExtinct ? "GRAY11" : "WHITE"} textAlign="center">
        {isExtinct
          ? "소멸한 동네 스팟이에요. 더 이상 이용할 수 없어요."
          : "체크인 활동이 없어 곧 사라질 스팟이에요.\n서둘러 체크인하고 스팟을 유지해 주세요!"}
      </Typography>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: 20, paddingTop: 8, paddingHorizontal: 20, paddingBottom: 24 },
  facts: { gap: 8 },
  notice: { marginBottom: 8, paddingVertical: 10, paddingHorizontal: 20 },
});
