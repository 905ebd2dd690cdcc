import { useFocusEffect } from "@react-navigation/native";

import { useEvent } from "@/platform/useEvent";

/** Reads again whenever the screen comes to the front. What is being read already isn't asked for twice. */
export const useReloadOnFocus = (refetch: (options: { cancelRefetch: boolean }) => Promise<unknown>) => {
  const reload = useEvent(() => void refetch({ cancelRefetch: false }));
  useFocusEffect(reload);
};
