/*
 * Draws the filter chips and leaves the GO_AROUND_TOWN chip out until the server has confirmed a
 * running walk. That answer is read from whether the request succeeds, not from its body, and is
 * asked for again whenever the screen gains focus. The chosen filter is not kept here: a press
 * goes out through onChange and comes back as value, which marks the chip and may scroll the row.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { ScrollView, StyleSheet } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";

import { requestBody } from "@/api";
import { Pressable, shadowPresets, Typography } from "@/components";
import { colors } from "@/constants";
import { useEvent } from "@/hooks";
import { readAnew, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

import { type MapFilterKey, mapFilterNameKR, mapFilters } from "../../filters";

type Props = { value: MapFilterKey; onChange: (filter: MapFilterKey) => void };

/** Whether a walk around town is running; not known before the first answer. */
const useIsWalkRunning = (): boolean | undefined => {
  const isSignedIn = useUserStore(({ user }) => !!user);
  const { isFetched, isSuccess, refetch } = useServerQuery({
    key: ["requestFetchGoAroundMissionStats", "isOnGoing=true", "no-catch-404"],
    // That there is none is a refusal here.
    queryFn: () =>
      requestBody<object>({
        method: "get",
        url: "/customers/me/go-around-missions-with-simple-stats",
        queryParams: { isOnGoing: true },
      }),
    enabled: isSignedIn,
  });
  // The enabled option governs the query's own fetching; this call is made by hand, so it checks
  // the sign-in itself.
  const ask = useEvent(() => {
    if (isSignedIn) readAnew(refetch);
  });
  // An effect of this kind runs again when its callback changes, so it gets the useEvent function
  // and not an inline one, which would ask the server on every render.
  useFocusEffect(ask);
  // A refusal counts as fetched, so it gives false rather than undefined. For a signed-out user
  // with no earlier answer it stays undefined, which hides the chip just as false does.
  return isFetched ? isSuccess : undefined;
};

/** What the map shows, as a row of chips of which one is chosen. */
export const MapFilter = ({ value, onChange }: Props) => {
  const row = useRef<ScrollView>(null);
  const isWalkRunning = useIsWalkRunning();

  // Waits for the answer because it decides how many chips the row has: scrolling to the end
  // before the last one is known could stop short. It runs again once the answer arrives. Filters
  // not named here leave the row where it is.
  useEffect(() => {
    if (isWalkRunning === undefined) return;
    if (value === "ALL" || value === "KICK_PLANT") row.current?.scrollTo({ x: 0 });
    if (value === "GO_AROUND_TOWN") row.current?.scrollToEnd();
  }, [value, isWalkRunning]);

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
      accessibilityRole="radiogroup"
    >
      {mapFilters
        .filter((key) => key !== "GO_AROUND_TOWN" || isWalkRunning)
        .map((key) => {
          const isChosen = key === value;
          return (
            <Animated.View key={key} entering={FadeIn.duration(500)} exiting={FadeOut.duration(500)}>
              <Pressable
                onPress={() => onChange(key)}
                accessibilityRole="radio"
                accessibilityState={{ checked: isChosen }}
                style={[styles.chip, isChosen && styles.chosen]}
              >
                <Typography variant="H9_M" color={isChosen ? "WHITE" : "GRAY11"}>
                  {mapFilterNameKR[key]}
                </Typography>
              </Pressable>
            </Animated.View>
          );
        })}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: { gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  chip: {
    paddingHorizontal: 14,
    paddingVertical: 9,
    borderRadius: 20,
    backgroundColor: colors.WHITE,
    ...shadowPresets.MAP_DP2,
  },
  chosen: { backgroundColor: colors.GRAY8 },
});
