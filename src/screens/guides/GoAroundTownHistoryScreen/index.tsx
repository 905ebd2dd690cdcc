/*
 * Holds two pages under tabs, the running walk and the ended ones, and owns which is chosen. It
 * also makes the ways out to the guide and the map and hands them down, so the pages themselves
 * don't navigate.
 */
import { useState } from "react";

import { SafeAreaView, TabPages } from "@/components";
import { colors, missionKeyType, strings } from "@/constants";
import { useMissionGuideLink } from "@/missions/useMissionGuideLink";
import { useScreenNavigation } from "@/navigation";

import { OngoingPage } from "./components/OngoingPage";
import { PastWalks } from "./components/PastWalks";

/**
 * renderPage tells the pages apart by key: "ongoing" is the running walk, and any other key gives
 * the ended ones.
 */
const tabs = [
  { key: "ongoing", title: strings.HARVEST_STATE },
  { key: "stats", title: strings.HARVEST_HISTORIES },
];

/** What the user harvests in the running walk around town, and has in those before. */
export default function GoAroundTownHistoryScreen() {
  const [index, setIndex] = useState(0);
  const navigation = useScreenNavigation();
  const openGuide = () => navigation.navigate("MissionGuide", { previous: missionKeyType.GO_AROUND_TOWN });
  useMissionGuideLink(missionKeyType.GO_AROUND_TOWN);
  // Names no tab or filter, unlike the guide's route, which is told the mission it is for.
  const openMap = () => navigation.navigate("MainTab", { screen: "Mission" });

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <TabPages
        tabs={tabs}
        index={index}
        onChangeIndex={setIndex}
        tabHeight={46}
        renderPage={({ key }, isShown) =>
          key === "ongoing" ? (
            <OngoingPage openGuide={openGuide} openMap={openMap} />
          ) : (
            <PastWalks isShown={isShown} openMap={openMap} />
          )
        }
      />
    </SafeAreaView>
  );
}
