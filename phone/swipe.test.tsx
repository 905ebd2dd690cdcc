/*
 * Checks that a swipe selects the card it ends on, though the finger rested on the way, and that a
 * scroll without a touch leaves the choice alone. The events are fired by hand in the order of a
 * real swipe, with pauses for the component to settle.
 */
import { fireEventAsync as fireEvent, renderAsync as render, screen } from "@testing-library/react-native";
import { ScrollView } from "react-native";

import { build, TargetStation, type TargetStationRow } from "@/models";
import { StationCards } from "@/screens/dockOnPlus/PlusMissionMapScreen/components/StationCards";

import { pause } from "./start";

test("a station is chosen by a swipe on whose way the finger rested", async () => {
  const row: TargetStationRow = {
    id: 1,
    targetPm: { id: 2, pmLat: 37.5, pmLng: 127, pmDevice: { pmId: "PM1234", pmCompany: { pmCompanyEnum: "gbike" } } },
    movingDistance: 900,
    movingDuration: 5,
    spotGroup: { id: 3, name: "매탄역", lat: 37.6, lng: 127 },
    rewardValue: 1500,
    activityLimitTime: 30,
  };
  // The ids begin at 1 but `selected` at 0, so position and id can't be mixed up: position 1 holds
  // the station with id 2.
  const stations = [1, 2, 3].map((id) => build(TargetStation, { ...row, id }));
  const onSelect = jest.fn();
  await render(<StationCards stations={stations} selected={0} onSelect={onSelect} onPress={() => {}} />);
  const cards = screen.UNSAFE_getByType(ScrollView);
  const scrolledTo = (x: number) => ({ nativeEvent: { contentOffset: { x } } });

  await fireEvent(cards, "touchStart");
  await fireEvent(cards, "scroll", scrolledTo(60));
  // The rest in mid-drag: the finger is still down, as `scrollEndDrag` comes only later.
  await pause(200);
  await fireEvent(cards, "scroll", scrolledTo(500));
  await fireEvent(cards, "scrollEndDrag", scrolledTo(500));
  // The cards glide on from 500 to 698 after the finger has left them.
  await fireEvent(cards, "scroll", scrolledTo(698));
  await pause(200);
  expect(onSelect).toHaveBeenLastCalledWith(1);

  // A screen reader on its way.
  await fireEvent(cards, "scroll", scrolledTo(0));
  // No `touchStart` came before this scroll to 0, so the last choice has to remain 1.
  await pause(200);
  expect(onSelect).toHaveBeenLastCalledWith(1);
});
