import type { ComponentType } from "react";

import { InvalidAccess } from "@/components";
import { SpotType } from "@/models";
import { useScreenRoute } from "@/navigation";

/** For the screens that make a spot: a link may ask for a kind that nobody can make. */
export const forAddedSpots = (Screen: ComponentType) =>
  function AddedSpotScreen() {
    const { type } = useScreenRoute<"AddSpotIntro">().params;
    return type === SpotType.PERSONAL || type === SpotType.SHARED ? <Screen /> : <InvalidAccess />;
  };
