/*
 * Shows one ended walk as a head with its count, result and period, which unfolds into its
 * harvests by day. The result is worked out here from the walk's goals and fruit count, without a
 * request. The harvests are a component of their own that exists only while the walk is open, so a
 * list of many walks doesn't ask for the harvests of each.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { DayHeader, Icon, LoadFailure, Loading, Pressable, toDaySections, Typography } from "@/components";
import { colors, radii, strings } from "@/constants";
import type { MissionDto } from "@/models";
import { usePagedQuery } from "@/query";

import { harvestsQuery } from "../harvests";
import { periodOf } from "../period";
import { HarvestRow } from "./HarvestRow";

/** How a walk ended; a press shows what was harvested in it. */
export const PastWalk = ({ walk, isFirst }: { walk: MissionDto; isFirst: boolean }) => {
  const [isOpen, setIsOpen] = useState(false);
  // The goals serve twice: their numbers add up to what was required, and their goods tell the
  // unfolded rows which fruits were wanted.
  const goals = walk.goAroundMissionAdditionalInfos ?? [];
  const fruits = walk.fruitCnt ?? 0;
  // Goals of 3 and 2 require 5; a goal without a number adds 0.
  const required = goals.reduce((sum, { acquireNumber }) => sum + (acquireNumber ?? 0), 0);
  // Only the totals are compared. With 5 required, 7 fruits are a success and read 5/5, as the
  // head caps the count, while 3 fail and read 3/5.
  const isSuccess = fruits >= required;
  // Without a fruit there is nothing to unfold, so the head is then disabled, reads as text and
  // has no chevron.
  const canOpen = fruits > 0;

  return (
    <View style={!isFirst && styles.next}>
      <Pressable
        disabled={!canOpen}
        accessibilityRole={canOpen ? "button" : "text"}
        accessibilityState={canOpen ? { expanded: isOpen } : undefined}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.head}
      >
        <View style={styles.texts}>
          <View style={styles.title}>
            <Typography variant="H7_M" color="GRAY11">
              {`${strings.GO_AROUND_TOWN} ${isSuccess ? required : fruits}/${required}`}
            </Typography>
            <View style={[styles.badge, !isSuccess && styles.failed]}>
              <Typography variant="H11_M" color={isSuccess ? "MAIN5" : "RED5"}>
                {isSuccess ? strings.SUCCESS : strings.FAIL}
              </Typography>
            </View>
          </View>
          <Typography variant="BODY7" color="GRAY7">
            {periodOf(walk)}
          </Typography>
        </View>
        {canOpen && <Icon name={isOpen ? "CHEVRON_UP" : "CHEVRON_DOWN"} />}
      </Pressable>
      {isOpen && <Harvests missionId={walk.id} wanted={goals.map(({ missionAcquireGoods }) => missionAcquireGoods)} />}
    </View>
  );
};

/**
 * Uses the same query as the page of the running walk, keyed by the walk's id, so each walk has
 * its own pages.
 */
const Harvests = ({ missionId, wanted }: { missionId: number; wanted: string[] }) => {
  const { rows, isPending, isError, error, refetch, hasNextPage, loadMore } = usePagedQuery(harvestsQuery(missionId));
  if (isPending) return <Loading size="small" />;
  // A failure takes the place of the list only while there are no rows; rows already read stay
  // when a later page fails.
  if (isError && !rows.length) return <LoadFailure failure={error} onRetry={refetch} />;
  return (
    <>
      {toDaySections(rows, ({ activityEndAt }) => activityEndAt).map(({ data, ...day }) => (
        <View key={day.date}>
          <DayHeader {...day} />
          {data.map((harvest, index) => (
            <HarvestRow key={harvest.id} harvest={harvest} wanted={wanted} hasNext={index < data.length - 1} />
          ))}
        </View>
      ))}
      {hasNextPage && (
        <Pressable onPress={loadMore} style={styles.more}>
          <Typography variant="BUTTON4" color="GRAY10">
            {strings.VIEW_MORE}
          </Typography>
        </Pressable>
      )}
    </>
  );
};

/**
 * The thick border on top parts the walks, and the first one goes without it.
 */
const styles = StyleSheet.create({
  next: { borderTopWidth: 10, borderTopColor: colors.GRAY1 },
  head: { flexDirection: "row", alignItems: "center", gap: 12, padding: 20 },
  texts: { flex: 1, gap: 4 },
  title: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  badge: { paddingVertical: 3, paddingHorizontal: 8, borderRadius: radii.full, backgroundColor: colors.MAIN1 },
  failed: { backgroundColor: colors.RED1 },
  more: { alignItems: "center", justifyContent: "center", minHeight: 44 },
});
