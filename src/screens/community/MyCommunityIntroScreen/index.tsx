/*
 * Shows a fixed menu of three lists, each row leading to the same CommunityMyList screen with its
 * own pageType. The rows come from the table below, which also holds the analytics event of each.
 * The header's back arrow is replaced so that going back is recorded as well.
 */
import { useLayoutEffect } from "react";
import { StyleSheet, View } from "react-native";

import { customMoreEventCategories as events, sendCustomDetailEvent } from "@/analytics";
import { Arrow, Icon, Pressable, SafeAreaView, Typography } from "@/components";
import { colors } from "@/constants";
import { useScreenNavigation } from "@/navigation";

/**
 * The literal types kept by "as const" let icon and pageType be checked where they are used.
 * pageType is also the React key, so no two rows may share one.
 */
const lists = [
  { label: "커뮤니티 작성글", icon: "PENCIL", pageType: "COMMUNITY", event: events.EXPLORE_COMM_POSTING_BTN },
  { label: "내 스팟 작성글", icon: "PIN", pageType: "PERSONAL_SPOT", event: events.EXPLORE_COMM_MYSPOT_BTN },
  { label: "내가 저장한 글", icon: "BOOKMARK", pageType: "BOOKMARK", event: events.EXPLORE_COMM_SAVE_BTN },
] as const;

/** What the user has written and saved in the community. */
export default function MyCommunityIntroScreen() {
  const navigation = useScreenNavigation();
  // A layout effect sets the header before the screen is painted, so the default back button
  // doesn't flash first. It runs again if the navigation object changes, since goBack holds on to
  // it.
  useLayoutEffect(() => {
    const goBack = () => {
      navigation.goBack();
      sendCustomDetailEvent({ key: events.EXPLORE_COMM_BACK_BTN, action: "click" });
    };
    navigation.setOptions({ headerLeft: () => <Arrow tintColor={colors.GRAY10} onPress={goBack} /> });
  }, [navigation]);
  return (
    <SafeAreaView backgroundColor={colors.GRAY1} withoutEdges="top" style={styles.screen}>
      {lists.map(({ label, icon, pageType, event }) => (
        <Pressable
          key={pageType}
          hitSlop={0}
          onPress={() => {
            // The list learns from "previous" where the user came from, and from pageType what to
            // load.
            navigation.navigate("CommunityMyList", { previous: "More", pageType });
            sendCustomDetailEvent({ key: event, action: "click" });
          }}
          style={styles.row}
        >
          <View style={styles.disc}>
            <Icon name={icon} color="MAIN5" />
          </View>
          <Typography variant="H6_M" color="GRAY11" flex={1}>
            {label}
          </Typography>
          <Icon name="CHEVRON_RIGHT" size={20} color="GRAY6" />
        </Pressable>
      ))}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { gap: 12, padding: 20 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    minHeight: 84,
    paddingHorizontal: 20,
    borderRadius: 16,
    backgroundColor: colors.WHITE,
  },
  disc: {
    alignItems: "center",
    justifyContent: "center",
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: colors.MAIN1,
  },
});
