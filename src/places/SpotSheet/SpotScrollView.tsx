import { type ReactNode, type Ref, useContext, useEffect, useImperativeHandle, useRef } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView } from "react-native";

import { BottomSheetScrollView } from "@/components";
import { FLOATING_BUTTON_HEIGHT } from "@/constants";

import { LoweringsContext } from "./lowerings";

export type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

/** How near the end the next page of a list is fetched. */
const REACH = 20;

export type ScrollHandle = Pick<ScrollView, "scrollTo">;

type Props = {
  ref?: Ref<ScrollHandle>;
  /** On a page of its own; else in a sheet, whose drag and scrolling share the finger. */
  isScreen: boolean;
  onScroll?: ScrollHandler;
  /** Once each time the reader comes to the end, and again when the contents have grown. */
  onEndReached?: () => void;
  /** Kept free below the contents; by default the room of the sheet's button. */
  bottomSpace?: number;
  children: ReactNode;
};

/** The column of a place's sections. */
export const SpotScrollView = ({ ref, isScreen, onScroll, onEndReached, bottomSpace, children }: Props) => {
  const reachedHeight = useRef<number>(undefined);

  const handleScroll: ScrollHandler = (event) => {
    onScroll?.(event);
    const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
    if (layoutMeasurement.height + contentOffset.y < contentSize.height - REACH) {
      reachedHeight.current = undefined;
    } else if (reachedHeight.current !== contentSize.height) {
      reachedHeight.current = contentSize.height;
      onEndReached?.();
    }
  };

  const scrollView = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({ scrollTo: (to) => scrollView.current?.scrollTo(to) }));
  const lowerings = useContext(LoweringsContext);
  useEffect(() => {
    if (lowerings) scrollView.current?.scrollTo({ y: 0, animated: true });
  }, [lowerings]);

  const Scrollable = isScreen ? ScrollView : BottomSheetScrollView;
  return (
    <Scrollable
      ref={scrollView as Ref<never>}
      onScroll={handleScroll}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: bottomSpace ?? (isScreen ? 20 : FLOATING_BUTTON_HEIGHT + 20) }}
    >
      {children}
    </Scrollable>
  );
};
