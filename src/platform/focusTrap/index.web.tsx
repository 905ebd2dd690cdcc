import { useEffect, useEffectEvent, useRef } from "react";
import { View } from "react-native";

import type { CoverableProps, FocusTrapProps, RememberPress } from "./types";

const FOCUSABLE = 'a[href], button, input, textarea, select, [tabindex]:not([tabindex="-1"])';

/** Those on screen. Only the last one holds the focus, the one in front. */
const traps: HTMLElement[] = [];

/** What had the focus before each took it. */
const origins = new WeakMap<Element, Element | null>();

/** What a sheet was opened from may have gone with a sheet of its own; then the focus goes back to where that came from. */
const focusOrigin = (trap: Element) => {
  let origin = origins.get(trap) ?? null;
  while (origin && !origin.isConnected) origin = origins.get(origin) ?? origin.parentElement;
  if (origin instanceof HTMLElement) origin.focus({ preventScroll: true });
};

export const FocusTrap = ({ isPassable = false, onReachBelow, backdrop, children, ...props }: FocusTrapProps) => {
  const view = useRef<View>(null);

  useEffect(() => {
    const trap = view.current as unknown as HTMLElement;
    const before = document.activeElement;
    origins.set(trap, before);
    if (isPassable) {
      if (before?.matches("input, textarea")) return;
      trap.focus({ preventScroll: true });
      return () => void (document.activeElement === document.body && focusOrigin(trap));
    }
    traps.push(trap);
    // Whoever is quick already writes in it. Without a focus it is the whole page that has it.
    if (before === document.body || !trap.contains(before)) trap.focus({ preventScroll: true });

    const keepInside = (event: KeyboardEvent) => {
      if (event.key !== "Tab" || traps.at(-1) !== trap) return;
      const stops = Array.from(trap.querySelectorAll<HTMLElement>(FOCUSABLE)).filter(
        (stop) => stop.tabIndex >= 0 && !stop.closest("[inert]"),
      );
      const [first, last] = [stops[0], stops[stops.length - 1]];
      const isAtEdge = document.activeElement === trap || document.activeElement === (event.shiftKey ? first : last);
      if (!isAtEdge && trap.contains(document.activeElement)) return;
      event.preventDefault();
      (event.shiftKey ? last : first)?.focus();
    };
    document.addEventListener("keydown", keepInside);
    return () => {
      document.removeEventListener("keydown", keepInside);
      traps.splice(traps.indexOf(trap), 1);
      focusOrigin(trap);
    };
  }, [isPassable]);

  const follow = useEffectEvent(({ target }: FocusEvent) => {
    const trap = view.current as unknown as HTMLElement | null;
    if (!(target instanceof HTMLElement) || target === trap || !trap?.contains(target)) return;
    // Whoever presses a button sees it. What then covers it is an answer, such as an alert.
    if (!target.matches(":focus-visible")) return;
    const { left, top, width, height } = target.getBoundingClientRect();
    const front = document.elementFromPoint(left + width / 2, top + height / 2);
    if (top > 0 && !target.contains(front)) onReachBelow?.();
  });
  useEffect(() => {
    // By then what scrolls has been scrolled.
    const followLater = (event: FocusEvent) => setTimeout(() => follow(event));
    document.addEventListener("focusin", followLater);
    return () => document.removeEventListener("focusin", followLater);
  }, []);

  return (
    <View ref={view} {...(!isPassable && { role: "dialog", "aria-modal": true })} tabIndex={-1} {...props}>
      {/* On a layer of its own: while both fade in, Chromium would darken the corners of what stands before it once more. */}
      <div style={{ willChange: "opacity" }}>{backdrop}</div>
      {children}
    </View>
  );
};

/** In a browser the trap itself says that nothing beside it can be used. */
export const Coverable = ({ isCovered: _, ...props }: CoverableProps) => <View {...props} />;

/** A browser knows what has the focus. */
export const rememberPress: RememberPress = () => {};
