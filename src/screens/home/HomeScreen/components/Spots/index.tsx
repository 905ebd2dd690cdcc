/*
 * Builds the section in which users manage their spots: two counts, a strip of personal spots and
 * a short list of the shared spots they own. Two queries supply the data, and each has its own
 * loading, failure and retry, so one that fails leaves the other half usable. Their results pass
 * through a check for a signed-in user before they are counted or listed. The two guide sheets are
 * opened through refs and need no state here.
 */
import { useRef } from "react";
import { StyleSheet, View } from "react-native";

import { customHomeEventCategories, sendClick } from "@/analytics";
import { requestFetchOwnedSpotGroups } from "@/api";
import {
  CheckInRankingGuideSheet,
  Icon,
  LoadFailure,
  PersonalSpotGuideSheet,
  type SheetModalHandle,
  Typography,
} from "@/components";
import { colors } from "@/constants";
import { useAuthCheckNavigation, usePersonalSpotsQuery } from "@/hooks";
import { useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

import { feedKeys } from "../../feed";
import { GuideButton } from "../GuideButton";
import { Panel } from "../Panel";
import { SectionTitle } from "../SectionTitle";
import { SharedSpot, sharedSpotList, SharedSpotsSkeleton } from "../SharedSpot";
import { PersonalSpotTiles } from "./PersonalSpotTiles";
import { Summary } from "./Summary";

/**
 * Limits the rows only. The summary takes its number from the answer's own count, so it can be
 * higher than the rows below it.
 */
const SHOWN_OWNED_SPOTS = 3;

/** The user's own places: those that nobody else sees, and the neighbourhood's that he or she has won. */
export const Spots = () => {
  const navigation = useAuthCheckNavigation();
  const isSignedIn = useUserStore((state) => !!state.user);
  const personal = usePersonalSpotsQuery();
  const owned = useServerQuery({
    key: [feedKeys.ownedSpots, { pageSize: SHOWN_OWNED_SPOTS }],
    queryFn: () => requestFetchOwnedSpotGroups({ pageSize: SHOWN_OWNED_SPOTS }),
    enabled: isSignedIn,
    retry: false,
  });
  const personalGuide = useRef<SheetModalHandle>(null);
  const rankingGuide = useRef<SheetModalHandle>(null);

  // Falls back to an empty list for a guest and while there is no data. Because of the check,
  // spots that a query still holds after signing out aren't shown.
  const myPersonalSpots = (isSignedIn && personal.data) || [];
  const myOwnedSpots = (isSignedIn && owned.data?.spots) || [];
  // Translates a query's state into what the summary expects: 0 for a guest, undefined while
  // loading, null after a failed load, otherwise the count. The guest comes first, so the state of
  // a query doesn't matter without a user. The default of 0 applies when the answer brought no
  // count.
  const countOf = ({ isLoading, isLoadingError }: typeof personal | typeof owned, count = 0) => {
    if (!isSignedIn) return 0;
    if (isLoading) return undefined;
    return isLoadingError ? null : count;
  };

  const openPersonalSpots = () => {
    sendClick(customHomeEventCategories.HOME_MYSPOT_LIST_BTN);
    navigation.navigate("PersonalSpots");
  };
  const openOwnedSpots = () => {
    sendClick(customHomeEventCategories.HOME_MYTOWNSPOT_LIST_BTN);
    navigation.navigate("SharedSpots", { mySpotOnly: true });
  };

  // The order matters: the list is also empty while loading and after a failure, so the hint for
  // having none may come only after both. A single skeleton row stands in, since the number of
  // owned spots isn't known yet.
  const ownedSpots = () => {
    if (owned.isLoading) return <SharedSpotsSkeleton count={1} />;
    if (owned.isLoadingError) return <LoadFailure failure={owned.error} onRetry={owned.refetch} />;
    if (myOwnedSpots.length === 0) return <NoOwnedSpots />;
    return (
      <View style={sharedSpotList}>
        {myOwnedSpots.map((spot) => (
          <SharedSpot key={spot.id} spot={spot} />
        ))}
      </View>
    );
  };

  return (
    <View>
      <SectionTitle>스팟을 관리해요</SectionTitle>
      <Panel style={styles.panel}>
        <Summary
          personalCount={countOf(personal, myPersonalSpots.length)}
          ownedCount={countOf(owned, owned.data?.count)}
          onPressPersonal={openPersonalSpots}
          onPressOwned={openOwnedSpots}
        />
        <View style={styles.heading}>
          <Typography variant="H7_B" color="GRAY11">
            내 스팟
          </Typography>
          <GuideButton about="내 스팟" onPress={() => personalGuide.current?.present()} />
        </View>
        {personal.isLoadingError ? (
          <LoadFailure failure={personal.error} onRetry={personal.refetch} />
        ) : (
          <PersonalSpotTiles spots={myPersonalSpots} isLoading={personal.isLoading} />
        )}
        <View style={styles.heading}>
          <Typography variant="H7_B" color="GRAY11">
            내 동네 스팟
          </Typography>
          <GuideButton about="내 동네 스팟" onPress={() => rankingGuide.current?.present()} />
        </View>
        <View style={styles.owned}>{ownedSpots()}</View>
      </Panel>
      <PersonalSpotGuideSheet ref={personalGuide} />
      <CheckInRankingGuideSheet ref={rankingGuide} />
    </View>
  );
};

/**
 * Shown to guests as well as to users without a shared spot. The 30 check-ins are fixed text and
 * don't follow any value in the code.
 */
const NoOwnedSpots = () => (
  <View style={styles.empty}>
    <View style={styles.crown}>
      <Icon name="CROWN_GRAY" size={24} />
    </View>
    <View style={styles.emptyTexts}>
      <Typography variant="H8_M" color="GRAY10">
        {"체크인 30회 달성 후\n동네 스팟을 생성할 수 있어요."}
      </Typography>
      <Typography variant="BODY9" color="GRAY7">
        체크인 1위시 동네 스팟의 주인이 될 수 있어요.
      </Typography>
    </View>
  </View>
);

/**
 * The headings and the owned spots bring their own side padding of 20. The tile strip has it
 * inside its scrolling content instead, so tiles can slide up to the strip's edge.
 */
const styles = StyleSheet.create({
  panel: { marginTop: 16, paddingVertical: 20 },
  heading: { flexDirection: "row", alignItems: "center", gap: 6, marginTop: 28, paddingHorizontal: 20 },
  owned: { marginTop: 12, paddingHorizontal: 20 },
  empty: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 76 },
  crown: {
    alignItems: "center",
    justifyContent: "center",
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: colors.GRAY2,
  },
  emptyTexts: { flex: 1, gap: 4 },
});
