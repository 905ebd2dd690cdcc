import { StyleSheet } from "react-native";

import { Placeholder } from "@/components";
import { CheckInMissionFilter, Tab } from "@/constants";
import { useScreenNavigation } from "@/navigation";

export const EmptyHistory = () => {
  const navigation = useScreenNavigation();
  const openMap = () =>
    navigation.navigate("MainTab", {
      screen: "Mission",
      params: { tab: Tab.CHECK_IN_MISSION, filter: CheckInMissionFilter.ALL, locateToMe: true },
    });
  return (
    <Placeholder
      replace={"스팟에 직접 방문하여 체크인 해보세요\n다양한 혜택을 받을 수 있어요"}
      action={{ label: "주변 스팟 확인하기", onPress: openMap }}
      style={styles.block}
    />
  );
};

const styles = StyleSheet.create({ block: { paddingVertical: 32, paddingHorizontal: 20 } });
