import { type Ref, useEffect, useImperativeHandle, useRef } from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
} from "react-native";

import type { TargetStation } from "@/models";
import type { Location } from "@/utils";

import { TargetStationSlideItem } from "./TargetStationSlideItem";

export type StationCardsHandle = { scrollTo: (index: number) => void };

type Props = {
  ref?: Ref<StationCardsHandle>;
  stations: TargetStation[];
  selected: number;
  position?: Location;
  /** Another card has come to rest in the middle. */
  onSelect: (index: number) => void;
  onPress: () => void;
};

const GAP = 12;
const SIDE = 20;
/** Around a card, for the mark of the keyboard's focus. */
const FOCUS = 4;
/** The toolkit tells the end of a swipe on phones only. */
const REST = 120;

/** The stations side by side, the next one showing at the edge. */
export const StationCards = ({ ref, stations, selected, position, onSelect, onPress }: Props) => {
  const { width } = useWindowDimensions();
  const hasMore = stations.length > 1;
  const cardWidth = Math.ceil(width) - 2 * SIDE - (hasMore ? GAP + 8 : 0);
  const pitch = cardWidth + GAP;
  const list = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);
  /** A screen reader scrolls, too, on its way to what stands below the cards, and must not choose by that. */
  const isSwiped = useRef(false);
  const touch = () => void (isSwiped.current = true);
  const scrollTo = (index: number) => list.current?.scrollTo({ x: pitch * index });
  useImperativeHandle(ref, () => ({ scrollTo }));

  const awaitRest = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const index = Math.round(nativeEvent.contentOffset.x / pitch);
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      if (isSwiped.current) onSelect(Math.min(Math.max(index, 0), stations.length - 1));
      isSwiped.current = false;
    }, REST);
  };

  return (
    <ScrollView
      ref={list}
      horizontal
      scrollEnabled={hasMore}
      snapToInterval={pitch}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      onTouchStart={touch}
      // The browser's mouse.
      onPointerDown={touch}
      scrollEventThrottle={50}
      onScroll={awaitRest}
      // A finger may have rested on its way.
      onScrollEndDrag={(event) => {
        touch();
        awaitRest(event);
      }}
      contentContainerStyle={styles.row}
      style={styles.list}
    >
      {stations.map((station, index) => (
        <TargetStationSlideItem
          key={station.id}
          station={station}
          isSelected={index === selected}
          isRecommendationStation={index === 0}
          myLocation={position}
          slideWidth={cardWidth}
          onPress={() => {
            isSwiped.current = false;
            if (index === selected) return onPress();
            onSelect(index);
            scrollTo(index);
          }}
        />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  list: { flexGrow: 0, marginVertical: -FOCUS },
  row: { gap: GAP, paddingVertical: FOCUS, paddingHorizontal: SIDE },
});
