import { useEffect } from "react";

import { announce } from "@/platform/announce";

/** Has a screen reader say the text when it comes and whenever it changes. */
export const useAnnouncement = (text?: string | false) => {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
};
