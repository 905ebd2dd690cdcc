import { useFocusEffect } from "@react-navigation/native";
import { useRef } from "react";

import { customAttendancePuzzleEventCategories as events, sendClick, sendView } from "@/analytics";
import { type PuzzleClaimRow, requestCreateAttendancePuzzle, requestFetchAttendancePuzzle } from "@/api";
import { offerReminder } from "@/components";
import { strings } from "@/constants";
import { useEvent } from "@/hooks";
import { build, CustomerAttendancePuzzle } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { readAnew, useServerQuery } from "@/query";
import { showAlertInTurn, useUserStore } from "@/stores";
import { koreanDay } from "@/utils";

import { ClaimedPiece, CompletedPuzzle } from "./components/ClaimContents";
import { loadClaimPicture } from "./loadClaimPicture";
import { isComplete, isTodayHeld } from "./pieces";

const tellClaim = async (claim: PuzzleClaimRow) => {
  const { isSuccess } = claim;
  const picture = await loadClaimPicture(claim);
  sendView(isSuccess ? events.PUZZLE_COMPLETE_POPUP : events.PUZZLE_GET_POPUP);
  showAlertInTurn({
    contents: () =>
      isSuccess ? (
        <CompletedPuzzle claim={claim} picture={picture} />
      ) : (
        <ClaimedPiece claim={claim} picture={picture} />
      ),
    dismissable: false,
    actions: [
      {
        label: strings.SUBMIT,
        onPress: () => {
          sendClick(isSuccess ? events.PUZZLE_COMPLETE_POPUP_BTN : events.PUZZLE_GET_POPUP_BTN);
          offerReminder("ATTENDANCE");
        },
      },
    ],
  });
};

/** The user's board. Whoever comes for the first time today gets a piece for it. */
export const useAttendance = () => {
  const userId = useUserStore(({ user }) => user?.id);
  const { isFocused } = useScreenNavigation();
  const lastClaim = useRef("");

  /** Once a day and visit. */
  const claim = async () => {
    lastClaim.current = koreanDay();
    try {
      void tellClaim(await requestCreateAttendancePuzzle());
    } catch {
      // The next visit tries again.
    }
  };

  const { data, isLoading, error, refetch } = useServerQuery({
    key: ["requestFetchAttendancePuzzle", userId],
    queryFn: async () => build(CustomerAttendancePuzzle, await requestFetchAttendancePuzzle()),
    enabled: userId !== undefined,
    retry: false,
    onFetched: (pieces) => {
      sendView(isComplete(pieces) ? events.PUZZLE_COMPLETE : events.PUZZLE);
      // On a new day the board is read again, also below another screen; that alone is no visit.
      if (isFocused() && lastClaim.current !== koreanDay() && !isTodayHeld(pieces)) void claim();
    },
  });
  const visit = useEvent(() => {
    if (data && !isTodayHeld(data)) readAnew(refetch);
  });
  useFocusEffect(visit);
  return { pieces: userId === undefined ? [] : data, isLoading, error, refetch };
};
