import { useFocusEffect } from "@react-navigation/native";

import { useEvent } from "@/platform/useEvent";
import { readAnew } from "@/query/freshness";

/** Reads again whenever the screen comes to the front. */
export const useReloadOnFocus = (refetch: Parameters<typeof readAnew>[0]) => {
  const reload = useEvent(() => readAnew(refetch));
  useFocusEffect(reload);
};
