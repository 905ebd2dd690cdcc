/*
 * Lays out a loaded station: its heading, then its slots, inside the frame that also holds the
 * posts. The scroll handle and handler pass straight through to that frame, so the sheet above can
 * follow the scrolling and lead back to the top.
 */
import type { Ref } from "react";
import { StyleSheet, View } from "react-native";

import { useBottomSpace } from "@/components";
import type { StationSpot } from "@/models";

import { Divider } from "../sections/Divider";
import { PlaceHeading } from "../sections/PlaceHeading";
import { PlaceWithPosts } from "../sections/posts";
import type { ScrollHandle, ScrollHandler } from "../SpotSheet/SpotScrollView";
import { Slots } from "./Slots";

type Props = { ref?: Ref<ScrollHandle>; spot: StationSpot; onScroll: ScrollHandler };

export const Contents = ({ ref, spot, onScroll }: Props) => {
  // Slots needs at least one entry, since it reads the slot at its picked position. The explicit
  // comparison with 0 also keeps a bare number from being rendered outside a text, which React
  // Native rejects.
  const { name, lotNumberAddress, media, slots } = spot;
  const bottomSpace = useBottomSpace();
  return (
    <PlaceWithPosts
      ref={ref}
      place="STATION"
      spot={spot}
      imageUrl={media?.mediumFullUrl}
      onScroll={onScroll}
      bottomSpace={bottomSpace}
    >
      <View style={styles.heading}>
        <PlaceHeading
          tag="스테이션"
          name={name}
          address={lotNumberAddress}
          media={media}
          emptyImage="EMPTY_STATION_SPOT"
        />
      </View>
      {slots.length > 0 && (
        <>
          <Divider />
          <Slots spot={spot} />
        </>
      )}
    </PlaceWithPosts>
  );
};

const styles = StyleSheet.create({ heading: { paddingTop: 8, paddingHorizontal: 20, paddingBottom: 24 } });
