/*
 * A star button that adds or removes a bookmark of the shown spot group. A press sends the
 * request, and only its success, or an answer that the place stood so already, writes the new
 * state into the cached spot group. The star is drawn from that cache entry and keeps no state of
 * its own besides whether a request runs.
 */
import { useState } from "react";
import { ActivityIndicator, StyleSheet } from "react-native";

import {
  AppError,
  requestAddBookmarkSpotGroup,
  requestRemoveBookmarkSpotGroup,
  type SpotGroupWithCustomerInfo,
} from "@/api";
import { Icon, Pressable } from "@/components";
import { colors, strings } from "@/constants";
import { useDialog, useSingleFlight } from "@/hooks";
import { invalidate, queryClient } from "@/query";
import { useSnackBarStore } from "@/stores";

import { spotGroupQuery } from "../../spotGroupQuery";

/**
 * Changes the cached spot group in place, so that the star turns without another read. With
 * nothing cached, it leaves the cache as it is.
 */
const keepBookmark = (id: number, isBookmarked: boolean) => {
  const { key } = spotGroupQuery(id);
  queryClient.setQueryData<SpotGroupWithCustomerInfo>(key, (shown) => {
    if (!shown) return shown;
    // The key has to go altogether: the star tests for its presence, so a spotBookMarks of
    // undefined or false would still count as bookmarked.
    const { spotBookMarks: _, ...others } = shown;
    return isBookmarked ? { ...others, spotBookMarks: true } : others;
  });
  // A read from before the change would turn the star back.
  if (queryClient.isFetching({ queryKey: key })) invalidate(key).catch(() => {});
};

/** The star; it turns once the service has taken the change. */
export const BookmarkToggle = ({ spotGroup }: { spotGroup?: SpotGroupWithCustomerInfo }) => {
  const { alert } = useDialog();
  const [isSending, setIsSending] = useState(false);
  // The presence of the key decides, not its value.
  const isBookmarked = !!spotGroup && "spotBookMarks" in spotGroup;

  // One press runs at a time; isSending shows it, as the state alone would reach the button only
  // with the next render.
  const toggle = useSingleFlight(async () => {
    if (!spotGroup) return;
    const { id, name } = spotGroup;
    setIsSending(true);
    try {
      await (isBookmarked ? requestRemoveBookmarkSpotGroup(id) : requestAddBookmarkSpotGroup(id));
      // isBookmarked is still the value from the press, so its opposite is what the request has
      // brought about.
      keepBookmark(id, !isBookmarked);
      const label = strings.TEMPLATE_BOOKMARK(name, isBookmarked ? "OFF" : "ON");
      useSnackBarStore.getState().show({ label, position: "top" });
    } catch (failure) {
      const { message } = AppError.from(failure);
      // It stood so already, as after an answer that was lost.
      if (message.includes("이미")) keepBookmark(id, !isBookmarked);
      else void alert("", message);
    }
    setIsSending(false);
  });

  const isBusy = !spotGroup || isSending;
  return (
    <Pressable
      hitSlop={0}
      disabled={isBusy}
      onPress={toggle}
      accessibilityLabel="즐겨찾기"
      accessibilityState={{ selected: isBookmarked, busy: isBusy }}
      style={styles.button}
    >
      {isBusy ? <ActivityIndicator color={colors.GRAY8} /> : <Icon name={isBookmarked ? "STAR_FILL" : "STAR_LINE"} />}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: { alignItems: "center", justifyContent: "center", width: 56, height: 56 },
});
