import { useFocusEffect } from "@react-navigation/native";
import { useRef } from "react";

import { customAttendancePuzzleEventCategories as events, sendClick, sendView } from "@/analytics";
import { type PuzzleClaimRow, requestCreateAttendancePuzzle, requestFetchAttendancePuzzle } from "@/api";
import { offerReminder } from "@/components";
import { strings } from "@/constants";
import { useEvent } from "@/hooks";
import { build, CustomerAttendancePuzzle } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { addRow, provisionalId, readAnew, useServerQuery } from "@/query";
import { tellAnywhere, useUserStore } from "@/stores";
import { koreanDay, now } from "@/utils";

import { ClaimedPiece, CompletedPuzzle } from "./components/ClaimContents";
import { loadClaimPicture } from "./loadClaimPicture";
import { isComplete, isTodayHeld } from "./pieces";

const tellClaim = async (claim: PuzzleClaimRow) => {
  const { isSuccess } = claim;
  const picture = await loadClaimPicture(claim);
  sendView(isSuccess ? events.PUZZLE_COMPLETE_POPUP : events.PUZZLE_GET_POPUP);
  tellAnywhere({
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

/** Its picture on the board comes with the next read. */
const pieceOf = ({ isSuccess, attendancePuzzle: { position } }: PuzzleClaimRow) =>
  build(CustomerAttendancePuzzle, {
    id: provisionalId(),
    isSuccess,
    isDefault: false,
    attendancePuzzle: { position },
    createdAt: now().toISOString(),
  });

/** The user's board. Whoever comes for the first time today gets a piece for it. */
export const useAttendance = () => {
  const userId = useUserStore(({ user }) => user?.id);
  const { isFocused } = useScreenNavigation();
  const lastClaim = useRef("");

  const key = ["requestFetchAttendancePuzzle", userId];

  /** Once a day and visit. */
  const claim = async (pieces: CustomerAttendancePuzzle[]) => {
    lastClaim.current = koreanDay();
    try {
      const claimed = await requestCreateAttendancePuzzle();
      // After a full board the service begins a new one, with a gift that only it knows.
      if (!isComplete(pieces)) addRow(key, pieceOf(claimed));
      void tellClaim(claimed);
    } catch {
      // The next visit tries again.
    }
  };

  const { data, isLoading, error, refetch } = useServerQuery({
    key,
    queryFn: async () => build(CustomerAttendancePuzzle, await requestFetchAttendancePuzzle()),
    enabled: userId !== undefined,
    retry: false,
    onFetched: (pieces) => {
      sendView(isComplete(pieces) ? events.PUZZLE_COMPLETE : events.PUZZLE);
      // On a new day the board is read again, also below another screen; that alone is no visit.
      if (isFocused() && lastClaim.current !== koreanDay() && !isTodayHeld(pieces)) void claim(pieces);
    },
  });
  const visit = useEvent(() => {
    if (!data || isTodayHeld(data)) return;
    lastClaim.current = "";
    readAnew(refetch);
  });
  useFocusEffect(visit);
  return { pieces: userId === undefined ? [] : data, isLoading, error, refetch };
};
