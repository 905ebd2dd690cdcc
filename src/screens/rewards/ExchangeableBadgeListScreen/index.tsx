/*
 * Lets the user pick from earned badges that haven't been exchanged yet, then hands the picks to
 * the order screen. The server's rows and the local `pickedKeys` are merged into `badges` on each
 * render, and the list, the count, the point check and the submission all work from that. The
 * picks themselves live only in this screen.
 */
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";

import { customRewardEventCategories as events, sendClick } from "@/analytics";
import type { BadgeRow } from "@/api";
import {
  BottomBar,
  Button,
  getIsAcquiredBadge,
  LoadingOrFailure,
  Placeholder,
  SafeAreaView,
  useBackArrow,
} from "@/components";
import { colors, strings } from "@/constants";
import { useScreenNavigation } from "@/navigation";
import { badgesQuery, useServerQuery } from "@/query";
import { useSnackBarStore, useUserStore } from "@/stores";

import { getBadgesCount, getBadgesTotalPoint } from "../shared/badgePicks";
import { ExchangeNotes } from "../shared/ExchangeNotes";
import { ExchangeableBadgeHeader } from "./components/ExchangeableBadgeHeader";
import { ExchangeableBadgeItem } from "./components/ExchangeableBadgeItem";

/** The user picks earned badges to have them sent home as goods, for as many points as there are. */
export default function ExchangeableBadgeListScreen() {
  const navigation = useScreenNavigation();
  // Zero without a user, so a badge with a price above zero can't be picked then.
  const totalPoint = useUserStore(({ user }) => user?.totalPoint ?? 0);
  const { data, error, refetch } = useServerQuery({ ...badgesQuery, retry: false });
  const [pickedKeys, setPickedKeys] = useState<BadgeRow["key"][]>([]);
  useBackArrow({ event: events.REWARD_BADGE_EXCHANGE_BACK_BTN, tintColor: colors.GRAY10 });

  // The filter reads the server's `exchanged`; the map then overwrites that field with whether the
  // badge is picked. The result stays undefined until there is data, which lets the empty list
  // tell loading or failure from having no badges.
  const badges = data
    ?.filter((badge) => getIsAcquiredBadge(badge) && !badge.exchanged)
    .map((badge) => ({ ...badge, exchanged: pickedKeys.includes(badge.key) }));
  const count = getBadgesCount(badges);

  const pick = (key: BadgeRow["key"], isPicked: boolean, point = 0) => {
    // With 5,000 points and picks worth 3,000, a badge for 2,500 is refused, as 5,500 exceeds the
    // total, while one for 2,000 just fits. Putting a badge back skips the check.
    if (isPicked && getBadgesTotalPoint(badges) + point > totalPoint) {
      return useSnackBarStore.getState().show({ label: strings.NOT_ENOUGH_POINT });
    }
    setPickedKeys((keys) => (isPicked ? [...keys, key] : keys.filter((other) => other !== key)));
  };
  // The rows handed over still carry `exchanged: true`, which here means picked, not already
  // exchanged.
  const submit = () => {
    navigation.navigate("BadgeOrder", { badgeList: badges?.filter(({ exchanged }) => exchanged) });
    sendClick(events.REWARD_BADGE_EXCHANGE_CONFIRM_BTN);
  };

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <FlatList
        data={badges}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => <ExchangeableBadgeItem badge={item} onChecked={pick} />}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={<ExchangeableBadgeHeader totalPoint={totalPoint} style={styles.header} />}
        ListEmptyComponent={
          badges ? (
            <Placeholder prefix={strings.SPECIAL_BADGE} style={styles.wait} />
          ) : (
            <LoadingOrFailure failure={error} onRetry={refetch} style={styles.wait} />
          )
        }
        ListFooterComponent={ExchangeNotes}
        ListFooterComponentStyle={styles.footer}
        contentContainerStyle={styles.page}
      />
      <BottomBar>
        <Button
          label={count ? strings.TEMPLATE_SELECTED_COUNT(count) : strings.SELECT_COMPLETE}
          disabled={!count}
          onPress={submit}
        />
      </BottomBar>
    </SafeAreaView>
  );
}

/**
 * Defined outside the screen so that it stays the same component between renders; an inline one
 * would be mounted anew each time.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  page: { paddingTop: 20, paddingHorizontal: 20, paddingBottom: 24 },
  header: { marginBottom: 28 },
  footer: { marginTop: 32 },
  gap: { height: 20 },
  wait: { paddingVertical: 60 },
});
