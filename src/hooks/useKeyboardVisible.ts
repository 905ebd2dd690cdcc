import { useEffect, useState } from "react";

import { onKeyboardVisibility } from "@/platform/keyboard";

export const useKeyboardVisible = () => {
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => onKeyboardVisibility(setIsVisible), []);
  return isVisible;
};
