/*
 * Explains the harvest mission and lets the user join it. What useGoAroundTown knows of the
 * mission and the user decides the guide's button, the chapter on the season and the link to the
 * history in the header. Joining runs in a fixed order: the service is asked first, then a later
 * refresh of the stats is set up, and then the map opens with a message. When the service fails,
 * the user is told and stays here.
 */
import { useLayoutEffect } from "react";
import { Image, StyleSheet, View } from "react-native";

import { requestCreateGoAroundTown } from "@/api";
import { images } from "@/assets";
import { HeaderAction, LoadingOrFailure, Typography } from "@/components";
import { colors, radii, strings } from "@/constants";
import { useDialog, useEvent } from "@/hooks";
import { refreshGoAroundStats, useGoAroundTown } from "@/missions/goAroundTown/useGoAroundTown";
import { getFruitHeadIcon, type MissionDto } from "@/models";
import { useScreenNavigation, useWhenInFront } from "@/navigation";
import { tellAnywhere } from "@/stores";
import { formatDate } from "@/utils";

import { Bullets, Cautions, Chapter, FilterChip, Guide, Pin, Steps } from "./Guide";

/** By then the service has counted the new participant. */
const COUNTED_AFTER = 2000;

/** Harvesting the wanted fruits at farms, while such a mission runs. */
export const GoAroundTownGuide = ({ onPress: openMap }: { onPress: () => void }) => {
  const navigation = useScreenNavigation();
  const whenInFront = useWhenInFront();
  const { tellFailure } = useDialog();
  const { mission, userState, isFirstStart, isStateKnown, failure, retry } = useGoAroundTown();

  // Taken out so that the effect below can depend on this function alone and not on the whole
  // navigation object.
  const { setOptions } = navigation;
  const openHistory = useEvent(() => navigation.navigate("GoAroundTownHistory"));
  // Someone in the running walk, or who starts for the first time, gets no link to the history.
  const hasHistory = userState !== "IN_PROGRESS" && !isFirstStart;
  // A layout effect sets the header before the screen is painted, so the link doesn't pop in
  // afterwards. It runs again when one of the listed values changes, so openHistory should keep
  // its identity between renders.
  useLayoutEffect(() => {
    if (!hasHistory) return;
    setOptions({
      headerRight: () => <HeaderAction label={strings.PREVIOUS_HISTORY} isEnabled onPress={openHistory} />,
    });
  }, [hasHistory, openHistory, setOptions]);

  // Takes the id as an argument because action has already made sure that there is a mission.
  const start = async (missionId: number) => {
    try {
      await requestCreateGoAroundTown(missionId);
    } catch (reason) {
      // Returning here matters: without it a failed start would still open the map and announce
      // the mission as started.
      return tellFailure(reason);
    }
    // The timer isn't awaited, so the map needn't wait two seconds, and it isn't cleared either:
    // the refresh also comes when the user has left this screen by then.
    setTimeout(() => void refreshGoAroundStats(), COUNTED_AFTER);
    // Only moving on goes through whenInFront; the refresh above is set up regardless.
    whenInFront(() => {
      openMap();
      // The map is opened first and the message comes second, through the store instead of this
      // screen's dialog, as this screen is being left.
      tellAnywhere({ contents: () => <Started />, actions: [{ label: strings.SUBMIT }] });
    });
  };

  // The first match wins, so the order counts: a failure offers a retry even if a mission is
  // known, and the mission and the user's state are looked at only once they are known.
  const action = () => {
    if (failure) return { label: "다시 시도", onPress: retry };
    // Without a label, as it can't be told yet whether the user may join; the press still leads to
    // the map.
    if (!isStateKnown) return { onPress: openMap };
    if (!mission) return { label: strings.WAITING_DESCRIPTION, onPress: openMap };
    if (userState === "IN_PROGRESS") return { label: strings.ACTION_CHECKING_FARM, onPress: openMap };
    // What remains is a known mission that the user isn't in. The check for a missing mission
    // above is what allows reading its id here.
    return { label: strings.ACTION_PARTICIPATE_HARVEST, onPress: () => start(mission.id) };
  };

  return (
    <Guide title={strings.GO_AROUND_TOWN_MISSION_GUIDE} character="CHARACTER_GO_AROUND_TOWN" action={action()}>
      <Chapter heading={strings.ACTION_FRUIT_HARVEST}>
        {mission && <Season mission={mission} />}
        {!mission && !isStateKnown && <LoadingOrFailure failure={failure} onRetry={retry} />}
        {!mission && isStateKnown && (
          <Typography variant="BODY5" color="GRAY8">
            {`${strings.PREPARING_FOR_MISSION_DESCRIPTION}. ${strings.HOLD_ON_MINUTE_DESCRIPTION}.`}
          </Typography>
        )}
      </Chapter>
      <Chapter heading={strings.HOW_TO_PERFORM_MISSION}>
        <Steps
          steps={[
            { text: strings.HOW_TO_PERFORM_GO_AROUND_TOWN_MISSION_DESCRIPTION1 },
            {
              text: (
                <>
                  <FilterChip label={strings.GO_AROUND_TOWN} />{" "}
                  {strings.HOW_TO_PERFORM_GO_AROUND_TOWN_MISSION_DESCRIPTION2}
                </>
              ),
            },
            { text: strings.HOW_TO_PERFORM_GO_AROUND_TOWN_MISSION_DESCRIPTION3 },
            {
              text: (
                <>
                  {strings.HOW_TO_PERFORM_GO_AROUND_TOWN_MISSION_DESCRIPTION4_1}{" "}
                  <Pin name="MARKER_GO_AROUND_TOWN_NO_SPACE" />{" "}
                  {strings.HOW_TO_PERFORM_GO_AROUND_TOWN_MISSION_DESCRIPTION4_2}
                </>
              ),
            },
            { text: strings.HOW_TO_PERFORM_GO_AROUND_TOWN_MISSION_DESCRIPTION5 },
          ]}
        />
      </Chapter>
      <Chapter heading={strings.MISSION_REWARD}>
        <Bullets
          items={[
            strings.GO_AROUND_TOWN_MISSION_REWARD_DESCRIPTION1,
            strings.GO_AROUND_TOWN_MISSION_REWARD_DESCRIPTION2,
          ]}
        />
      </Chapter>
      <Cautions items={[strings.HOW_TO_PERFORM_GO_AROUND_TOWN_MISSION_NOTICE1]} />
    </Guide>
  );
};

/**
 * Writes the year with four digits, where the history's periods use two.
 */
const dayOf = (date?: string) => formatDate(date, "YYYY년 MM월 DD일");

/** When the mission runs, and what it asks for. */
const Season = ({ mission }: { mission: MissionDto }) => (
  <>
    <Bullets
      items={[
        `${strings.HARVEST_SEASON}: ${dayOf(mission.missionFromDate)} ~ ${dayOf(mission.missionToDate)}`,
        ...(mission.goAroundMissionAdditionalInfos ? [`${strings.FRUIT_TO_BE_HARVESTED}:`] : []),
      ]}
    />
    {mission.goAroundMissionAdditionalInfos && (
      <View style={styles.fruits}>
        {mission.goAroundMissionAdditionalInfos.map(({ missionAcquireGoods, acquireNumber }, index) => (
          <View key={index} style={styles.fruit}>
            <Image source={getFruitHeadIcon(missionAcquireGoods)} style={styles.head} />
            <Typography variant="H9_M" color="GRAY10">{`${acquireNumber ?? 0}${strings.SUFFIX_GAE}`}</Typography>
          </View>
        ))}
      </View>
    )}
  </>
);

/**
 * What the message shows after joining. It takes no props and reads nothing from the guide, so it
 * can be drawn when the guide is gone.
 */
const Started = () => (
  <View style={styles.started}>
    <Typography variant="H5_B" textAlign="center">
      {strings.MISSION_STARTED}
    </Typography>
    <Image source={images.MISSION_GO_AROUND_TOWN} style={styles.walk} />
    <Typography variant="BODY6" color="GRAY8" textAlign="center">
      {strings.VISIT_FARM_HARVEST_FRUIT}
    </Typography>
  </View>
);

/**
 * The picture takes half of the width and gets its height from the ratio: 150 wide gives about 193
 * high.
 */
const styles = StyleSheet.create({
  fruits: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  fruit: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingVertical: 6,
    paddingLeft: 8,
    paddingRight: 12,
    borderRadius: radii.full,
    backgroundColor: colors.GRAY2,
  },
  head: { width: 20, height: 20 },
  started: { alignItems: "center", gap: 16 },
  walk: { width: "50%", height: "auto", aspectRatio: 211 / 271 },
});
