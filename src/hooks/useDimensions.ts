import { useEffect, useState } from "react";
import { Dimensions } from "react-native";

const current = () => ({ window: Dimensions.get("window"), screen: Dimensions.get("screen") });

export const useDimensions = () => {
  const [dimensions, setDimensions] = useState(current);
  useEffect(() => {
    const subscription = Dimensions.addEventListener("change", ({ window, screen }) =>
      setDimensions({ window, screen }),
    );
    return () => subscription.remove();
  }, []);
  return dimensions;
};
