import { type ReactNode, useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { customRewardEventCategories as events, sendClick, sendView } from "@/analytics";
import { icons, lotties } from "@/assets";
import { BottomBar, Button, getBadgeIconInfo, LoadFailure, Loading, SafeAreaView, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { useScreenBackPress, useUserQuery } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { Animation } from "@/platform/animation";

import { ExchangeNotes } from "../shared/ExchangeNotes";
import { LabelValueRow } from "./components/LabelValueRow";

/** The order stands: what was exchanged, and the points that are left. */
export default function BadgeOrderCompleteScreen() {
  const { badgeList } = useScreenRoute<"BadgeOrderComplete">().params;
  const { navigate } = useScreenNavigation();
  const { data: user, isFetching, error, refetch } = useUserQuery();
  useEffect(() => sendView(events.REWARD_BADGE_EXCHANGE_DONE), []);

  const leave = () => {
    navigate("MainTab", { screen: "Home" });
    sendClick(events.REWARD_BADGE_EXCHANGE_DONE_BTN);
  };
  useScreenBackPress(() => {
    leave();
    return true;
  });

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.top}>
          <Animation source={lotties.CHECK} autoPlay loop={false} style={styles.check} />
          <Typography variant="H1_B" color="MAIN5" textAlign="center" accessibilityRole="header" mt={12}>
            {strings.APPLY_COMPLETE}
          </Typography>
          <Typography variant="BODY5" color="GRAY8" textAlign="center" mt={8}>
            {strings.PLEASE_CHECK_ALERT_ABOUT_DELIVERY_INFORMATION}
          </Typography>
        </View>
        <Section title={strings.REMAINING_POINT}>
          {/* The balance that is known already is the one from before the order. */}
          {isFetching ? (
            <Loading size="small" style={styles.wait} />
          ) : error ? (
            <LoadFailure failure={error} onRetry={refetch} />
          ) : (
            <LabelValueRow icon={icons.BENEFIT} label={strings.MY_POINT} value={user?.totalPoint ?? 0} />
          )}
        </Section>
        <Section title={strings.EXCHANGE_LIST}>
          {badgeList.map(({ key, title, point }) => (
            <LabelValueRow key={key} icon={getBadgeIconInfo(key).activeIcon} label={title} value={point} />
          ))}
        </Section>
        <ExchangeNotes />
      </ScrollView>
      <BottomBar>
        <Button label={strings.SUBMIT} onPress={leave} />
      </BottomBar>
    </SafeAreaView>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Typography variant="H6_M" color="GRAY11" accessibilityRole="header">
      {title}
    </Typography>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 32, paddingTop: 12, paddingHorizontal: 20, paddingBottom: 24 },
  top: { alignItems: "center" },
  check: { width: 100, height: 100 },
  section: { gap: 16 },
  wait: { height: 36 },
});
