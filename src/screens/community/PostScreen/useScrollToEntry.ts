import { useRef } from "react";
import type { FlatList } from "react-native";

import { useEvent } from "@/hooks";
import type { Post } from "@/models";

const PAUSE = 250;

/** Brings a comment or a reply into view, also when the rows above it have yet to be laid out. */
export const useScrollToEntry = (entries: Post.ChildPost[]) => {
  const list = useRef<FlatList<Post.ChildPost>>(null);
  const scrollTo = useEvent((id: number) => {
    const index = entries.findIndex((entry) => entry.id === id);
    if (index >= 0) list.current?.scrollToIndex({ index });
    return index >= 0;
  });
  /** Goes as far as the list knows its rows, which makes it draw the next ones, and tries again. */
  const onScrollToIndexFailed = useEvent(
    ({ index, highestMeasuredFrameIndex }: { index: number; highestMeasuredFrameIndex: number }) => {
      if (highestMeasuredFrameIndex >= 0) list.current?.scrollToIndex({ index: highestMeasuredFrameIndex, animated: false });
      setTimeout(() => index < entries.length && list.current?.scrollToIndex({ index }), PAUSE);
    },
  );
  return { list, scrollTo, onScrollToIndexFailed };
};
