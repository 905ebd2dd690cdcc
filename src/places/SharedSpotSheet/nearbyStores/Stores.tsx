/*
 * Shows up to three of a spot's own stores and steps through the rest on refresh. The one piece of
 * state, the start position, wraps round the list, and a press on a line opens that store's screen
 * by id.
 */
import { useState } from "react";

import type { SharedSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";

import { StoreLine, StoreSection } from "./StoreSection";

const SHOWN_COUNT = 3;

/** The stores that the spot itself names, three at a time and then from the first again. */
export const Stores = ({ spot: { stores } }: { spot: SharedSpot }) => {
  const navigation = useScreenNavigation();
  const [first, setFirst] = useState(0);
  const hasOthers = stores.length > SHOWN_COUNT;
  // With five stores and first at 3 this gives positions 3, 4, 0; the next refresh sets first to
  // (3 + 3) % 5 = 1. Lists of three or fewer get no refresh, so the remainder is not taken of an
  // empty list.
  const shown = [...stores.slice(first), ...stores.slice(0, first)].slice(0, SHOWN_COUNT);
  return (
    <StoreSection
      title="근처 매장"
      onRefresh={hasOthers ? () => setFirst((first + SHOWN_COUNT) % stores.length) : undefined}
    >
      {shown.map(({ id, name, thumbnailMedia, street, zibun, regionDepth1, regionDepth2, regionDepth3 }) => (
        <StoreLine
          key={id}
          name={name}
          address={street || zibun || [regionDepth1, regionDepth2, regionDepth3].filter(Boolean).join(" ")}
          media={thumbnailMedia}
          onPress={() => navigation.navigate("StoreSpot", { id })}
        />
      ))}
    </StoreSection>
  );
};
