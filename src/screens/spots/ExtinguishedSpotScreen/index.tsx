import { useState } from "react";

import { customMoreEventCategories as events, sendClick } from "@/analytics";
import { TabPages, useBackArrow } from "@/components";
import { colors } from "@/constants";

import { ExtinguishedSpots } from "./ExtinguishedSpots";

const tabs = [
  {
    key: "owner",
    title: "주인 스팟",
    event: events.DISAPPEAREDSPOT_OWNER_BTN,
    empty: "주인으로 활동했던 스팟 중\n소멸된 스팟이 없어요",
  },
  {
    key: "comment",
    title: "글 남긴 스팟",
    event: events.DISAPPEAREDSPOT_WRITTEN_BTN,
    empty: "글을 남긴 스팟 중\n소멸된 스팟이 없어요",
  },
] as const;

/** The neighbourhood spots that have gone: those of which the user was the owner, and those where the user wrote. */
export default function ExtinguishedSpotScreen() {
  const [index, setIndex] = useState(0);
  useBackArrow({ event: events.DISAPPEAREDSPOT_BACK_BTN, tintColor: colors.GRAY10 });
  return (
    <TabPages
      tabs={tabs}
      index={index}
      onChangeIndex={(next) => {
        setIndex(next);
        sendClick(tabs[next].event);
      }}
      titleType="H7_B"
      barStyle={{ paddingTop: 10 }}
      renderPage={({ key, empty }) => <ExtinguishedSpots type={key} emptyText={empty} />}
    />
  );
}
