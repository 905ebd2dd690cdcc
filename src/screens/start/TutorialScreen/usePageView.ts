import { useEffect } from "react";

import { customOnboardingCategories, sendView } from "@/analytics";

const viewEvents = [
  customOnboardingCategories.TUTORIAL_FIRST,
  customOnboardingCategories.TUTORIAL_SECOND,
  customOnboardingCategories.TUTORIAL_THIRD,
  customOnboardingCategories.TUTORIAL_FINAL,
];

/** Tells of every page that is reached, repeats included. */
export const usePageView = (page: number) => useEffect(() => sendView(viewEvents[page]), [page]);
