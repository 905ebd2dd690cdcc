/*
 * Shows the home feed's section of shared spots around the chosen region. One query asks for a few
 * spots, through a different request for a guest than for a signed-in user; another finds the end
 * of the check-in ranking, which is kept in state and drives the notice above the list. The region
 * store decides both whether the spots are asked for and what the section says. The body then
 * settles on one state in a fixed order: no region, pending, failed, empty, list.
 */
import type { Dayjs } from "dayjs";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { customHomeEventCategories, sendClick } from "@/analytics";
import {
  requestFetchCheckInMissions,
  requestFetchNeighborhoodSpotGroups,
  requestFetchPublicNeighborhoodSpotGroups,
} from "@/api";
import {
  Button,
  Icon,
  IconButton,
  LoadFailure,
  Pressable,
  SharedSpotGuideSheet,
  type SheetModalHandle,
  Skeleton,
  Typography,
} from "@/components";
import { colors, MOST_PERSONAL_SPOTS, radii } from "@/constants";
import { useAsOfNow, useAuthCheckNavigation, usePersonalSpotsQuery, useRemainTimer } from "@/hooks";
import { daysUntil, MissionDto, SpotType, toDate } from "@/models";
import { useServerQuery } from "@/query";
import { tellRegion, useUserRegionStore, useUserStore } from "@/stores";
import { formatDate } from "@/utils";

import { feedKeys } from "../feed";
import { GuideButton } from "./GuideButton";
import { Panel } from "./Panel";
import { SectionTitle } from "./SectionTitle";
import { SharedSpot, sharedSpotList, SharedSpotsSkeleton } from "./SharedSpot";

/**
 * Goes into the requests, the query key and the skeleton, so the placeholder has as many rows as
 * were asked for.
 */
const pageSize = 3;

/** For a customer the service knows the chosen neighbourhood; a guest names it. */
const useNeighborhoodSpots = () => {
  // Reduced to a boolean, because only signing in or out matters here: it switches the key and the
  // request together, so guest and customer answers never share an entry.
  const isSignedIn = useUserStore((state) => !!state.user);
  const { region, isSettled } = useUserRegionStore();
  const regionId = region?.id;
  // The region id is part of the key although the signed-in request doesn't send it. A change of
  // region thus leads to a new entry and a new fetch instead of the list of the region before.
  return useServerQuery({
    key: [isSignedIn ? feedKeys.neighborhoodSpots : feedKeys.publicNeighborhoodSpots, { regionId, pageSize }],
    queryFn: async () => {
      if (!isSignedIn) return requestFetchPublicNeighborhoodSpotGroups({ regionId, pageSize });
      // Has to finish first: the request below carries no region, so asked too early it could be
      // answered for the region told before. If this rejects, the query fails and no spots are
      // requested.
      await tellRegion();
      return requestFetchNeighborhoodSpotGroups({ pageSize });
    },
    enabled: isSettled && region !== null,
  });
};

/** When the check-in ranking closes. The last end that was told stays, also when no mission runs any more. */
const useRankingEnd = () => {
  const [end, setEnd] = useState<Dayjs>();
  useServerQuery({
    key: [feedKeys.missions, { isOnGoing: true, missionType: MissionDto.Type.CHECK_IN, visible: false }],
    queryFn: requestFetchCheckInMissions,
    onFetched: ({ rows }) => {
      // Only the first row counts. With no rows the optional access hands on undefined instead of
      // throwing, and without a date the state isn't touched.
      const date = toDate(rows[0]?.missionToDate);
      if (date) setEnd(date);
    },
  });
  return end;
};

/** The spots around, and when their owners will be decided. */
export const RegionSharedSpots = () => {
  const navigation = useAuthCheckNavigation();
  const region = useUserRegionStore((state) => state.region);
  const name = region?.regionDepth3;
  const { data: spots = [], isPending, isLoadingError, error, refetch } = useNeighborhoodSpots();
  const rankingEnd = useRankingEnd();
  const guide = useRef<SheetModalHandle>(null);

  // Shared by the title and the chevron, so both report the same click and lead to the same list.
  const openAll = () => {
    sendClick(customHomeEventCategories.HOME_TOWNSPOT_LIST_BTN);
    navigation.navigate("SharedSpots");
  };

  const contents = () => {
    // The service would still list the spots of the last neighbourhood.
    if (region === null) return <NothingHere text="아직 이 근처에는 동네 스팟이 없어요" />;
    if (isPending) {
      return (
        <>
          <Skeleton height={NOTICE_HEIGHT} style={styles.noticeSkeleton} />
          <SharedSpotsSkeleton count={pageSize} />
        </>
      );
    }
    if (isLoadingError) return <LoadFailure failure={error} onRetry={refetch} />;
    // The spots default to an empty array while loading and after a failure too, so this check has
    // to come after those two; earlier it would claim that there are none before anything is
    // known.
    if (spots.length === 0) return <NothingHere text={`현재 ${name ?? "-"}에 동네 스팟이 없어요`} />;
    return (
      <>
        {rankingEnd && <RankingNotice end={rankingEnd} />}
        <View style={sharedSpotList}>
          {spots.map((spot) => (
            <SharedSpot key={spot.id} spot={spot} />
          ))}
        </View>
      </>
    );
  };

  return (
    <View>
      <View style={styles.header}>
        <Pressable onPress={openAll} style={styles.title}>
          <SectionTitle numberOfLines={1}>{`${name ?? ""} 동네 스팟`}</SectionTitle>
        </Pressable>
        <GuideButton about="동네 스팟" onPress={() => guide.current?.present()} />
        <View style={styles.all}>
          <IconButton name="CHEVRON_RIGHT" label="동네 스팟 모두 보기" onPress={openAll} />
        </View>
      </View>
      <Panel style={styles.panel}>{contents()}</Panel>
      <SharedSpotGuideSheet ref={guide} />
    </View>
  );
};

/** A place of one's own can be anywhere. */
const NothingHere = ({ text }: { text: string }) => {
  const navigation = useAuthCheckNavigation();
  // Until the own spots are known, and also when they couldn't be loaded, the list counts as empty
  // and the button is offered. It goes away once the limit is reached.
  const { data: ownSpots = [] } = usePersonalSpotsQuery();
  return (
    <View style={styles.empty}>
      <Icon name="EMPTY_REGION_SHARED_SPOTS" size={72} />
      <Typography variant="BODY6" color="GRAY8" textAlign="center">
        {text}
      </Typography>
      {ownSpots.length < MOST_PERSONAL_SPOTS && (
        <>
          <Typography variant="BODY8" color="GRAY7" textAlign="center">
            내 스팟을 만들면 어디서나 체크인할 수 있어요
          </Typography>
          <Button
            type="outline-purple"
            size="H_48"
            label="내 스팟 만들기"
            onPress={() => navigation.navigate("AddSpotSearchOnMap", { type: SpotType.PERSONAL })}
          />
        </>
      )}
    </View>
  );
};

/** Counts the last day down; before that it names the day of the change. */
const RankingNotice = ({ end }: { end: Dayjs }) => {
  const { remainTime, start, stop } = useRemainTimer(true);
  const days = useAsOfNow(() => daysUntil(end));
  // The timer starts with one day left although its hours are shown only below one, so it is
  // already counting when the text switches. The cleanup stops it before a new end or day count
  // starts it again, and on unmount. With two days or more it isn't started, and the notice names
  // the day after the end: an end on 31 March reads "4월 1일".
  useEffect(() => {
    if (days <= 1) start(end);
    return stop;
  }, [days, end, start, stop]);
  return (
    <View style={styles.notice}>
      <Typography variant="H10_M" color="MAIN5" textAlign="center">
        {days < 1
          ? `${remainTime.hours}시간 ${remainTime.minutues}분 뒤에 체크인 랭킹 1위가 주인이 돼요.`
          : `${formatDate(end.add(1, "day"), "M월 D일")}에 순위가 변경돼요.`}
      </Typography>
      <Typography variant="BODY9" color="GRAY8" textAlign="center">
        체크인 1위 하고 동네 스팟의 주인이 되어 보세요!
      </Typography>
    </View>
  );
};

/**
 * The skeleton's height and the notice's least height, so the list below keeps its place when a
 * notice of that height arrives. It may stand below the components that use it because they read
 * it only while rendering, when the module has been evaluated.
 */
const NOTICE_HEIGHT = 56;

/**
 * The title may shrink so that a long name leaves room for the guide button, and the automatic
 * margin pushes the chevron to the far end.
 */
const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", gap: 6 },
  title: { flexShrink: 1 },
  all: { marginLeft: "auto" },
  panel: { marginTop: 16, padding: 20 },
  noticeSkeleton: { marginBottom: 20, borderRadius: radii.sm },
  notice: {
    justifyContent: "center",
    minHeight: NOTICE_HEIGHT,
    marginBottom: 20,
    paddingHorizontal: 8,
    borderRadius: radii.sm,
    backgroundColor: colors.GRAY1,
  },
  empty: { alignItems: "center", gap: 12, paddingVertical: 24 },
});
