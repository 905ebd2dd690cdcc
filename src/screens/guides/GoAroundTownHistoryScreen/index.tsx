import { useLayoutEffect, useState } from "react";

import { HeaderAction, SafeAreaView, TabPages } from "@/components";
import { colors, missionKeyType, strings } from "@/constants";
import { useEvent } from "@/hooks";
import { useScreenNavigation } from "@/navigation";

import { OngoingPage } from "./components/OngoingPage";
import { PastWalks } from "./components/PastWalks";

const tabs = [
  { key: "ongoing", title: strings.HARVEST_STATE },
  { key: "stats", title: strings.HARVEST_HISTORIES },
];

/** What the user harvests in the running walk around town, and has in those before. */
export default function GoAroundTownHistoryScreen() {
  const [index, setIndex] = useState(0);
  const navigation = useScreenNavigation();
  const { setOptions } = navigation;
  const openGuide = useEvent(() => navigation.navigate("MissionGuide", { previous: missionKeyType.GO_AROUND_TOWN }));
  useLayoutEffect(
    () =>
      setOptions({
        headerRight: () => <HeaderAction label={strings.MISSION_GUIDE} isEnabled color="GRAY11" onPress={openGuide} />,
      }),
    [openGuide, setOptions],
  );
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
