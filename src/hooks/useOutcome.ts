import { NavigationRouteContext } from "@react-navigation/native";
import { useContext, useMemo } from "react";

import { outcomeSteps, tellOutcome } from "@/navigation/outcomes";
import { useEvent } from "@/platform/useEvent";

import { useDialogs } from "./useDialog";

/**
 * How something turns out that the user has begun on the calling screen: its dialogs and steps come wherever the user is by
 * then, each in its turn (`tellOutcome`), and lead on from there (`outcomeSteps`).
 */
export const useOutcome = () => {
  const by = useContext(NavigationRouteContext)?.key;
  const inTurn = useEvent((tell: () => void) => tellOutcome(tell, by));
  const steps = useMemo(() => outcomeSteps(by), [by]);
  return { inTurn, ...useDialogs(inTurn), ...steps };
};
