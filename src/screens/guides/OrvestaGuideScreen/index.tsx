import { useState } from "react";

import { customMoreEventCategories as events, sendClick } from "@/analytics";
import { SafeAreaView, TabPages, useBackArrow } from "@/components";
import { colors } from "@/constants";

import {
  CheckInSection,
  CreateSharedSpot,
  DockOnSection,
  PointSection,
  RentalSection,
  StoreHarvestingSection,
  SuggestFarmSection,
} from "./components";

const tabs = [
  { key: "dockOn", title: "zuva", event: events.HOWTOUSE_STAND_BTN },
  { key: "rental", title: "빌려타기", event: events.HOWTOUSE_RENT_BTN },
  { key: "checkIn", title: "체크인", event: events.HOWTOUSE_CHECKIN_BTN },
  { key: "suggestFarm", title: "스팟안내", event: events.HOWTOUSE_SPOT_BTN },
  { key: "createSharedSpot", title: "동네 스팟 개설" },
  { key: "point", title: "포인트이용", event: events.HOWTOUSE_POINT_BTN },
];

const renderPage = ({ key }: { key: string }) => {
  switch (key) {
    case "dockOn":
      return <DockOnSection />;
    case "rental":
      return <RentalSection />;
    case "checkIn":
      return <CheckInSection />;
    case "suggestFarm":
      return <SuggestFarmSection />;
    case "createSharedSpot":
      return <CreateSharedSpot />;
    case "point":
      return <PointSection />;
    case "storeHarvesting":
      return <StoreHarvestingSection />;
    default:
      return null;
  }
};

/** How the main activities work, each on a page of its own. */
export default function OrvestaGuideScreen() {
  const [index, setIndex] = useState(0);
  useBackArrow({ event: events.HOWTOUSE_BACK_BTN, tintColor: colors.GRAY10 });

  const select = (next: number) => {
    setIndex(next);
    const { event } = tabs[next];
    if (event) sendClick(event);
  };
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <TabPages
        tabs={tabs}
        index={index}
        onChangeIndex={select}
        renderPage={renderPage}
        lazy={false}
        titleType="H7_M"
        tabHeight={40}
        tabWidth="auto"
        barStyle={{ paddingHorizontal: 16 }}
      />
    </SafeAreaView>
  );
}
