import { useRef } from "react";
import type { FlatList, View } from "react-native";

import { useEvent } from "@/hooks";
import type { Post } from "@/models";
import { sleep } from "@/utils";

/** By then long comments above have found their height. */
const SETTLED = 400;
/** Between two looks for a row that the list hasn't drawn yet. */
const STEP = 50;
const MOST_STEPS = 100;

/**
 * Brings a comment or a reply into view. The list draws only what is near, and remembers where its rows stood then, which
 * isn't where they stand once those above have grown: so it is led there step by step, and the row itself is asked.
 */
export const useScrollToEntry = (entries: Post.ChildPost[]) => {
  const list = useRef<FlatList<Post.ChildPost>>(null);
  const frame = useRef<View>(null);
  const rows = useRef(new Map<number, View>());
  const offset = useRef(0);
  const target = useRef<number>(undefined);

  const show = (row: View) =>
    frame.current?.measureInWindow((_x, top) =>
      row.measureInWindow((_left, y) => {
        list.current?.scrollToOffset({ offset: offset.current + y - top, animated: false });
      }),
    );

  const goTo = async (id: number, index: number) => {
    target.current = id;
    for (let step = 0; step < MOST_STEPS && target.current === id; step++) {
      const row = rows.current.get(id);
      if (row) {
        show(row);
        await sleep(SETTLED);
        return show(row);
      }
      list.current?.scrollToIndex({ index, animated: false });
      await sleep(STEP);
    }
  };

  return {
    list,
    frame,
    onScroll: useEvent((y: number) => {
      offset.current = y;
    }),
    /** The list has never drawn that row, and goes on drawing at its end. */
    onScrollToIndexFailed: useEvent(() => list.current?.scrollToEnd({ animated: false })),
    keepRow: useEvent((id: number, row: View | null) => {
      if (row) rows.current.set(id, row);
      else rows.current.delete(id);
    }),
    /** Tells whether there is such an entry. */
    scrollTo: useEvent((id: number) => {
      const index = entries.findIndex((entry) => entry.id === id);
      if (index >= 0) void goTo(id, index);
      return index >= 0;
    }),
  };
};
