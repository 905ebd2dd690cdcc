import { useRef } from "react";
import type { FlatList, View } from "react-native";

import { useEvent } from "@/hooks";
import type { Post } from "@/models";

/** By then long comments above have found their height. */
const SETTLED = 400;

/**
 * Brings a comment or a reply into view. The list remembers where its rows stood when they were drawn, which isn't
 * where they stand once those above have grown, so the row itself is asked.
 */
export const useScrollToEntry = () => {
  const list = useRef<FlatList<Post.ChildPost>>(null);
  const frame = useRef<View>(null);
  const rows = useRef(new Map<number, View>());
  const offset = useRef(0);

  const goTo = (id: number) =>
    frame.current?.measureInWindow((_x, top) =>
      rows.current.get(id)?.measureInWindow((_left, y) => {
        list.current?.scrollToOffset({ offset: offset.current + y - top, animated: false });
      }),
    );

  return {
    list,
    frame,
    onScroll: useEvent((y: number) => {
      offset.current = y;
    }),
    keepRow: useEvent((id: number, row: View | null) => {
      if (row) rows.current.set(id, row);
      else rows.current.delete(id);
    }),
    /** Tells whether there is such an entry. */
    scrollTo: useEvent((id: number) => {
      if (!rows.current.has(id)) return false;
      goTo(id);
      setTimeout(() => goTo(id), SETTLED);
      return true;
    }),
  };
};
