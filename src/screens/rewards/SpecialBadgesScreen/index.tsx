/*
 * Lists the badges in two columns below a banner and a count of those collected. One query feeds
 * the cards, the count and the pull to refresh. Pressing a card stores its badge, which opens the
 * modal, and sends an event if that badge has one; dismissing the modal clears the stored badge
 * again.
 */
import { useState } from "react";
import { FlatList, StyleSheet, useWindowDimensions } from "react-native";

import { customRewardEventCategories as events, sendClick } from "@/analytics";
import type { BadgeRow } from "@/api";
import {
  BadgeRewardModal,
  LoadingOrFailure,
  RefreshControl,
  Typography,
  useBackArrow,
  useBottomSpace,
} from "@/components";
import { colors } from "@/constants";
import { useRefreshControl } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { badgesQuery, useServerQuery } from "@/query";

import { BadgeCard } from "./components/BadgeCard";
import { GoodsBanner } from "./components/GoodsBanner";
import { getCustomEventKey } from "./getCustomEventKey";

/**
 * SIDE and GAP enter both the styles and the card width, so that two cards fill a row exactly. In
 * a window 360 wide each card gets (360 - 16 - 40) / 2 = 152, and 152 + 16 + 152 is the 320 left
 * between the sides.
 */
const SIDE = 20;
const GAP = 16;

/**
 * Reaching the required number is enough: 3 of 3 counts, 2 of 3 doesn't. The defaults step in only
 * for undefined fields.
 */
const isCollected = ({ count = 0, exchangeAvailableCount = 0 }: BadgeRow) => count >= exchangeAvailableCount;

/** Every badge there is, and how far the user has come. */
export default function SpecialBadgesScreen() {
  const navigation = useScreenNavigation();
  const { width } = useWindowDimensions();
  const paddingBottom = useBottomSpace();
  // Undefined until the first answer, which differs from an empty list: undefined hides the count
  // and shows the loading or failure view, while a loaded empty list shows a count of zero and
  // nothing below it.
  const { data: badges, error, refetch } = useServerQuery(badgesQuery);
  const refreshControl = useRefreshControl(refetch);
  // This single value controls both whether the modal is visible and what it shows, so the two
  // can't disagree.
  const [selected, setSelected] = useState<BadgeRow>();
  useBackArrow({ event: events.REWARD_SPECIALBADGE_BACK_BTN, tintColor: colors.GRAY10 });

  const select = (badge: BadgeRow) => {
    setSelected(badge);
    const event = getCustomEventKey(badge.key);
    if (event) sendClick(event);
  };
  return (
    <>
      <FlatList
        data={badges}
        keyExtractor={({ key }) => key}
        numColumns={2}
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl {...refreshControl} />}
        columnWrapperStyle={styles.row}
        contentContainerStyle={[styles.page, { paddingBottom }]}
        ListHeaderComponent={
          <>
            <GoodsBanner
              onPress={() => {
                navigation.navigate("ExchangeableBadgeList");
                sendClick(events.REWARD_SPECIALBADGE_EXCHANGE_BTN);
              }}
            />
            <Typography variant="H4_B" color="GRAY11" accessibilityRole="header" mt={32}>
              스페셜 배지
            </Typography>
            {badges && (
              <Typography variant="BODY6" color="GRAY8" mt={4}>
                {"현재까지 "}
                <Typography inherit bold color="MAIN5">{`${badges.filter(isCollected).length}개의 `}</Typography>
                스페셜 배지를 모았습니다.
              </Typography>
            )}
          </>
        }
        ListHeaderComponentStyle={styles.header}
        ListEmptyComponent={badges ? null : <LoadingOrFailure failure={error} onRetry={refetch} style={styles.wait} />}
        renderItem={({ item }) => (
          <BadgeCard badge={item} width={(width - GAP - 2 * SIDE) / 2} onPress={() => select(item)} />
        )}
      />
      <BadgeRewardModal visible={!!selected} badge={selected} onDismiss={() => setSelected(undefined)} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: GAP, paddingTop: 16, paddingHorizontal: SIDE },
  header: { marginBottom: 0 },
  row: { gap: GAP },
  wait: { paddingVertical: 60 },
});
