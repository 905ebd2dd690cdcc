import { useRef } from "react";
import type { FlatList, LayoutChangeEvent } from "react-native";

/** A new text may still get the link below it that unfolds it. */
const GROWING_TIME = 500;

/** Takes the list to the viewer's own reply once that has come: the newest one stands last. */
export const useNewReply = () => {
  const list = useRef<FlatList>(null);
  const shownHeight = useRef(0);
  const isDue = useRef(false);
  const followLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    shownHeight.current = nativeEvent.layout.height;
  };
  const followSize = (_width: number, height: number) => {
    if (!isDue.current) return;
    list.current?.scrollToOffset({ offset: height - shownHeight.current });
    setTimeout(() => {
      isDue.current = false;
    }, GROWING_TIME);
  };
  const expectReply = () => {
    isDue.current = true;
  };
  return { list, followLayout, followSize, expectReply };
};
