import { StyleSheet, View } from "react-native";

import { customHomeEventCategories, sendClick } from "@/analytics";
import { lotties } from "@/assets";
import { Button, Icon, Pressable, Typography } from "@/components";
import { CheckInMissionFilter, colors, Tab } from "@/constants";
import { useAuthCheckNavigation, useSpotTicketsQuery } from "@/hooks";
import { Animation } from "@/platform/animation";
import { checkInRewardsQuery, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

import { IconLine } from "./IconLine";
import { Panel } from "./Panel";

/** So many stamps earn the right to open a neighbourhood spot. */
const STAMPS_FOR_SPOT = 30;

/** Leads to the places around the user, and counts the stamps towards a neighbourhood spot. */
export const CheckInMission = () => {
  const navigation = useAuthCheckNavigation();
  const isSignedIn = useUserStore((state) => !!state.user);
  const { data: stamps } = useServerQuery({
    ...checkInRewardsQuery,
    enabled: isSignedIn,
  });
  const { data: tickets } = useSpotTicketsQuery();
  const stampCount = isSignedIn ? stamps?.rows.length : 0;
  const canCreateSpot = isSignedIn && !!tickets?.length && stampCount === STAMPS_FOR_SPOT;

  const openMap = () => {
    sendClick(customHomeEventCategories.HOME_CHECKINMISSION_BTN);
    navigation.navigate("MainTab", {
      screen: "Mission",
      params: { tab: Tab.CHECK_IN_MISSION, filter: CheckInMissionFilter.ALL, locateToMe: true },
    });
  };
  const createSpot = () => {
    sendClick(customHomeEventCategories.HOME_TOWNSPOTMAKING_BTN);
    navigation.navigate("CheckInStamp");
  };

  return (
    <Panel>
      <Pressable hitSlop={0} onPress={openMap} style={styles.heading}>
        <View style={styles.texts}>
          <Typography variant="H6_B" color="GRAY11">
            스팟 체크인하기
          </Typography>
          <IconLine icon="POINT_COIN" text="1일 5회 체크인 포인트" />
          <IconLine icon="COLORED_PIN" text="동네 스팟 개설 권한" />
        </View>
        <Animation source={lotties.CHARACTER_CHECKIN} autoPlay loop style={styles.character} />
      </Pressable>
      {canCreateSpot ? (
        <Button size="H_48" onPress={createSpot} accessibilityLabel="동네 스팟 1회 생성하기" style={styles.button}>
          <View style={styles.create}>
            <Icon name="CROWN" size={20} color="WHITE" />
            <Typography variant="BUTTON3" color="WHITE">
              동네 스팟 1회 생성하기
            </Typography>
          </View>
        </Button>
      ) : (
        <Button
          size="H_48"
          type="solid-light-gray"
          onPress={() => navigation.navigate("CheckInStamp")}
          contentsStyle={styles.progress}
          style={styles.button}
        >
          <Typography variant="BUTTON4" color="GRAY8" textAlign="center">
            {stampCount !== undefined && `${stampCount % STAMPS_FOR_SPOT}/`}
            {`${STAMPS_FOR_SPOT}회 체크인 후 동네 스팟 생성가능!`}
          </Typography>
        </Button>
      )}
    </Panel>
  );
};

const styles = StyleSheet.create({
  heading: { flexDirection: "row", alignItems: "center", paddingTop: 20, paddingHorizontal: 20 },
  texts: { flex: 1, alignSelf: "flex-start", gap: 6 },
  character: { width: 94, height: 94 },
  button: { margin: 20, marginTop: 8 },
  progress: { paddingHorizontal: 8, backgroundColor: colors.GRAY3 },
  create: { flexDirection: "row", alignItems: "center", gap: 6 },
});
