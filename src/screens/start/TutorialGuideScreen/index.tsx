/*
 * Leads through a guide from its cover, page by page, to the sheet that completes it. Two states
 * hold the place, whether the cover shows and which page is open, and `Guide` reports presses that
 * change them, while the header's arrow walks the same way back. The last step opens the sheet,
 * whose button runs `complete`: it records the guide with the service if needed, tells of the
 * outcome and leaves the screen.
 */
import { useRef, useState } from "react";

import { customAttendancePuzzleEventCategories, sendClick, sendView } from "@/analytics";
import { AppError, requestCreateTutorialComplete } from "@/api";
import { Placeholder, type SheetHandle, useBackArrow } from "@/components";
import { colors, strings } from "@/constants";
import { useDialog, useScreenBackPress } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { tellAnywhere, useSnackBarStore } from "@/stores";

import { AllDoneNotice } from "./components/AllDoneNotice";
import { CompletionSheet } from "./components/CompletionSheet";
import { Guide } from "./components/Guide";
import { guides, guideTitle } from "./guides";

const { PUZZLE_TUTORIAL_POINT_DONE_POPUP, PUZZLE_TUTORIAL_POINT_DONE_POPUP_BTN } =
  customAttendancePuzzleEventCategories;

/**
 * Counts the view when the notice is raised, and the click when its button is pressed. It can't be
 * dismissed otherwise.
 */
const tellAllDone = () => {
  sendView(PUZZLE_TUTORIAL_POINT_DONE_POPUP);
  tellAnywhere({
    contents: () => <AllDoneNotice />,
    dismissable: false,
    actions: [
      {
        label: strings.SUBMIT,
        onPress: () => sendClick(PUZZLE_TUTORIAL_POINT_DONE_POPUP_BTN),
      },
    ],
  });
};

/** A guide to one feature, which pays points when it is finished for the first time. */
export default function TutorialGuideScreen() {
  const navigation = useScreenNavigation();
  const { tell } = useDialog();
  const { params } = useScreenRoute<"TutorialGuide">();
  const { id, tutorialCardKey: kind, canGetPoint = false, isSuccess = false } = params;
  /** The service may tell of a guide that only a newer app has. */
  const isKnown = Object.hasOwn(guides, kind);
  const [isCoverShown, setIsCoverShown] = useState(isKnown);
  const [page, setPage] = useState(0);
  const sheet = useRef<SheetHandle>(null);

  useBackArrow({
    tintColor: isCoverShown ? colors.WHITE : colors.BLACK,
    // From page 2 the presses lead to page 1, page 0, the cover and then out. An unknown guide has
    // neither, so the first press leaves.
    onPress: () => {
      if (isCoverShown || !isKnown) navigation.goBack();
      else if (page < 1) setIsCoverShown(true);
      else setPage(page - 1);
    },
  });

  // A guide isn't left by accident: only its own arrow and its last button lead out.
  useScreenBackPress(() => isKnown);

  const complete = async () => {
    // A guide that already counts as done is left without a request or a reward message.
    if (!isSuccess) {
      try {
        const { isWatchedAllTutorials } = await requestCreateTutorialComplete(id);
        // The notice for all guides takes the place of the message about points, so the two don't
        // appear together.
        if (isWatchedAllTutorials) tellAllDone();
        else if (canGetPoint) {
          useSnackBarStore.getState().show({ label: "튜토리얼 완료 보상으로 100P 받았어요.", position: "top" });
        }
      } catch (failure) {
        // The sheet lets nobody out, and its button may fail again and again.
        return tell({
          title: AppError.from(failure).message,
          actions: [{ label: strings.SUBMIT }, { label: "나가기", onPress: () => navigation.goBack() }],
        });
      }
    }
    navigation.goBack();
  };

  // Must stay below the hooks, which React needs to run in the same order on every render.
  if (!isKnown) return <Placeholder replace="앱을 업데이트하면 볼 수 있는 안내예요" />;
  return (
    <>
      <Guide
        kind={kind}
        isCoverShown={isCoverShown}
        page={page}
        onPressStart={() => setIsCoverShown(false)}
        onPressSlideToPage={setPage}
        onPressComplete={() => sheet.current?.expand()}
      />
      <CompletionSheet ref={sheet} title={guideTitle[kind]} canGetPoint={canGetPoint} onPressGetPoint={complete} />
    </>
  );
}
