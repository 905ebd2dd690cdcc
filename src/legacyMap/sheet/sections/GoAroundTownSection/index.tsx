/*
 * The sheet's section on the walk around town: a headline card that opens the mission, and a link
 * below that explains it. useGoAroundTown supplies the mission, the stats and the user's state,
 * and those decide the text, the rows and where each press leads. The section is left out until
 * that state is known, so it doesn't appear with one text and switch to another.
 */
import { StyleSheet, View } from "react-native";

import { Icon, Pressable, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { useGoAroundTown } from "@/missions/goAroundTown/useGoAroundTown";
import { useScreenNavigation } from "@/navigation";

import { GuideLink } from "../GuideLink";
import { MissionHeadline } from "../MissionHeadline";
import { MissionStatus } from "./MissionStatus";

/**
 * Handed to the intro and guide screens as a route parameter; the history screen gets none.
 */
const previous = "goAroundTown";

/** What the walk around town means for this spot; nothing where the one that runs doesn't come by. */
export const GoAroundTownSection = ({ spotGroup }: { spotGroup: { id: number } }) => {
  const navigation = useScreenNavigation();
  const { mission, stats, userState, isFirstStart, isStateKnown, isMissionSpotGroup } = useGoAroundTown();
  // Only a running mission can leave this spot out. With no mission at all the section stays and
  // says that one is being prepared.
  if (!isStateKnown || (mission && !isMissionSpotGroup(spotGroup.id))) return null;

  const isOver = userState === "NOT_ONGOING";
  // The order matters: with no walk going on, a success in the stats isn't mentioned. While one
  // runs, success changes the text, and missing stats fall back to the general one.
  const description = isOver
    ? `${strings.PREPARING_FOR_MISSION_DESCRIPTION}\n${strings.HOLD_ON_MINUTE_DESCRIPTION}`
    : stats?.isGoAroundMissionSuccess
      ? strings.SUCCESSFUL_GO_AROUND_TOWN_DESCRIPTION
      : strings.GO_AROUND_TOWN_DESCRIPTION;

  // A user in the walk goes to their own history; everyone else, also between two walks, goes to
  // the intro. The link below chooses differently: it opens the guide, except on a first start or
  // with no walk going on.
  const openMission = () => {
    if (userState === "IN_PROGRESS") navigation.navigate("GoAroundTownHistory");
    else navigation.navigate("MissionIntro", { previous });
  };
  return (
    <View style={styles.section}>
      <Pressable hitSlop={0} onPress={openMission} accessibilityLabel={`${strings.GO_AROUND_TOWN}, ${description}`}>
        <View style={styles.title}>
          <Typography variant="H6_B" color="GRAY11">
            {strings.GO_AROUND_TOWN}
          </Typography>
          <Icon name="CHEVRON_RIGHT" />
        </View>
        <View style={styles.card}>
          <MissionHeadline picture="RUNNING_FRUITS">{description}</MissionHeadline>
          {!isOver && <View style={styles.rule} />}
          <MissionStatus spotGroup={spotGroup} mission={mission} stats={stats} userState={userState} />
        </View>
      </Pressable>
      <GuideLink
        label={strings.WONDER_GO_AROUND_TOWN}
        onPress={() => navigation.navigate(isFirstStart || isOver ? "MissionIntro" : "MissionGuide", { previous })}
      />
    </View>
  );
};

/**
 * The card's rule is drawn only while a walk is on, as MissionStatus has nothing to put under it
 * without a mission.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: 24, paddingHorizontal: 20, backgroundColor: colors.WHITE },
  title: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  card: { marginTop: 12, padding: 16, borderRadius: 12, backgroundColor: colors.GRAY1 },
  rule: { height: 1, marginVertical: 12, backgroundColor: colors.GRAY3 },
});
