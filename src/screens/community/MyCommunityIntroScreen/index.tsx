import { useLayoutEffect } from "react";
import { StyleSheet } from "react-native";

import { customMoreEventCategories as events, sendCustomDetailEvent } from "@/analytics";
import { Arrow, MenuItem, SafeAreaView } from "@/components";
import { colors } from "@/constants";
import { useScreenNavigation } from "@/navigation";

const lists = [
  { label: "커뮤니티 작성글", pageType: "COMMUNITY", event: events.EXPLORE_COMM_POSTING_BTN },
  { label: "내 스팟 작성글", pageType: "PERSONAL_SPOT", event: events.EXPLORE_COMM_MYSPOT_BTN },
  { label: "내가 저장한 글", pageType: "BOOKMARK", event: events.EXPLORE_COMM_SAVE_BTN },
] as const;

/** What the user has written and saved in the community. */
export default function MyCommunityIntroScreen() {
  const navigation = useScreenNavigation();
  useLayoutEffect(() => {
    const goBack = () => {
      navigation.goBack();
      sendCustomDetailEvent({ key: events.EXPLORE_COMM_BACK_BTN, action: "click" });
    };
    navigation.setOptions({ headerLeft: () => <Arrow tintColor={colors.GRAY10} onPress={goBack} /> });
  }, [navigation]);
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top" style={styles.screen}>
      {lists.map(({ label, pageType, event }) => (
        <MenuItem
          key={pageType}
          label={label}
          onPress={() => {
            navigation.navigate("CommunityMyList", { previous: "More", pageType });
            sendCustomDetailEvent({ key: event, action: "click" });
          }}
        />
      ))}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { paddingTop: 8 } });
