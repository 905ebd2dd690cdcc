/*
 * Lists the user's own places in a paged list, with a header button that leads to adding one and a
 * map button that leads to the mission tab. Each row reports through `onOpen` when a finger begins
 * to draw it aside, and the screen keeps that handle in a ref, so that opening another row or
 * leaving the screen closes the last one. The list, the header button and its limit draw on the
 * one query result.
 */
import { useEffect, useRef } from "react";
import { StyleSheet, type ViewProps } from "react-native";
import Animated, { Easing, LinearTransition } from "react-native-reanimated";

import { customPersonalSpotEventCategories as events, sendClick, sendView } from "@/analytics";
import { PagedList, SafeAreaView, useBackArrow, ViewOnMapButton } from "@/components";
import { CheckInMissionFilter, colors, MOST_PERSONAL_SPOTS, Tab } from "@/constants";
import { useOnLeave, usePersonalSpotsQuery } from "@/hooks";
import { SpotType } from "@/models";
import { useScreenNavigation } from "@/navigation";

import { EmptySpots } from "../shared/EmptySpots";
import { ListNotice } from "../shared/ListNotice";
import { useHeaderAction } from "../shared/useHeaderAction";
import { wholeList } from "../shared/wholeList";
import { PersonalSpotRow } from "./components/PersonalSpotRow";
import type { SwipeableRowHandle } from "./components/SwipeableRow";

const closingUp = LinearTransition.duration(250).easing(Easing.linear);

/** The rows below a deleted one move up to close the gap. */
const Cell = ({ children, style, onLayout }: ViewProps) => (
  <Animated.View layout={closingUp} style={style} onLayout={onLayout}>
    {children}
  </Animated.View>
);

/** All places of the user's own. */
export default function PersonalSpotsScreen() {
  const navigation = useScreenNavigation();
  const spots = usePersonalSpotsQuery({ asksForGuests: true });

  useEffect(() => void sendView(events.MYSPOT), []);
  useBackArrow({ event: events.MYSPOT_BACK_BTN });
  // Stays disabled until the list has loaded, as the count is unknown before that, and again once
  // the count reaches `MOST_PERSONAL_SPOTS`.
  useHeaderAction({
    label: "스팟 추가",
    isEnabled: spots.data !== undefined && spots.data.length < MOST_PERSONAL_SPOTS,
    onPress: () => {
      sendClick(events.MYSPOT_CREATE_BTN);
      navigation.navigate("AddSpotSearchOnMap", { type: SpotType.PERSONAL });
    },
  });

  /** One row at a time shows what can be done with it. */
  const openRow = useRef<SwipeableRowHandle>(undefined);
  // Does nothing before a first row has been drawn. The ref also keeps a row that has closed
  // since.
  const closeRow = () => openRow.current?.close();
  useOnLeave(closeRow);

  const showMap = () => {
    sendClick(events.MYSPOT_GOTOMAP_BTN);
    navigation.navigate("MainTab", {
      screen: "Mission",
      params: { tab: Tab.CHECK_IN_MISSION, filter: CheckInMissionFilter.PERSONAL_SPOT, locateToMe: true },
    });
  };
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <PagedList
        query={wholeList(spots)}
        ListHeaderComponent={<ListNotice text="체크인 30회 달성 시 동네 스팟을 만들 수 있어요." />}
        renderItem={({ item }) => (
          <PersonalSpotRow
            spot={item}
            onOpen={(row) => {
              // The old row must close before the ref is overwritten, or `closeRow` would close
              // the new one. Drawing the same row again must not shut it under the finger.
              if (openRow.current !== row) closeRow();
              openRow.current = row;
            }}
          />
        )}
        empty={<EmptySpots text={"아직 내 스팟이 없어요.\n내 스팟을 만들어 보세요."} />}
        CellRendererComponent={Cell}
        contentContainerStyle={styles.list}
      />
      <ViewOnMapButton label="지도에서 보기" onPress={showMap} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 96 } });
