/*
 * Adds pull-to-refresh to a scrolling list with touch listeners on the surrounding frame. A touch
 * that begins at the list's top sets the pull, which moves the list down and uncovers the spinner;
 * letting go resets it and may call onRefresh. From then on the parent's refreshing flag alone
 * holds the gap open.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from "react-native";

/** How far the page is pulled before letting go refreshes it, and how far it may follow the finger. */
const REFRESH_PULL = 56;
const LONGEST_PULL = 96;

/** The toolkit's own does nothing in a browser. It is given the scrolling list as its child. */
export const RefreshControl = ({
  refreshing,
  onRefresh,
  tintColor,
  style,
  children,
}: RefreshControlProps & { children?: ReactNode }) => {
  const frame = useRef<View>(null);
  const [pull, setPull] = useState(0);

  // An effect event sees the current refreshing and onRefresh, although the listeners are attached
  // only once.
  const letGo = useEffectEvent((reached: number) => {
    setPull(0);
    if (reached >= REFRESH_PULL && !refreshing) onRefresh?.();
  });

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    let start: number | null = null;
    let reached = 0;
    const begin = ({ touches, target }: TouchEvent) => {
      // Relies on the markup below: the list's wrapper is the frame's last child, with or without
      // a spinner before it, and the scrolling element is the wrapper's first.
      const list = element.lastElementChild?.firstElementChild;
      const isAtTop = list?.scrollTop === 0 && list.contains(target as Node);
      start = isAtTop && touches.length === 1 ? touches[0].clientY : null;
      reached = 0;
    };
    const follow = ({ touches }: TouchEvent) => {
      if (start === null) return;
      // The list moves half as far as the finger: from 100 to 230 gives 65, enough to refresh,
      // while 100 to 200 gives 50, which isn't. Upward moves count as 0.
      reached = Math.min(LONGEST_PULL, Math.max(0, (touches[0].clientY - start) / 2));
      setPull(reached);
    };
    const end = () => {
      if (start !== null) letGo(reached);
      start = null;
    };
    element.addEventListener("touchstart", begin, { passive: true });
    element.addEventListener("touchmove", follow, { passive: true });
    element.addEventListener("touchend", end);
    element.addEventListener("touchcancel", end);
    return () => {
      element.removeEventListener("touchstart", begin);
      element.removeEventListener("touchmove", follow);
      element.removeEventListener("touchend", end);
      element.removeEventListener("touchcancel", end);
    };
  }, []);

  const offset = refreshing ? REFRESH_PULL : pull;
  return (
    <View ref={frame} style={[style, styles.frame]}>
      {offset > 0 && (
        <View style={[styles.spinner, { height: offset, opacity: offset / REFRESH_PULL }]}>
          <ActivityIndicator color={tintColor} animating={refreshing} hidesWhenStopped={false} />
        </View>
      )}
      <View style={[styles.list, offset > 0 && { transform: [{ translateY: offset }] }]}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  spinner: { position: "absolute", top: 0, left: 0, right: 0, alignItems: "center", justifyContent: "center" },
  list: { flex: 1 },
});
