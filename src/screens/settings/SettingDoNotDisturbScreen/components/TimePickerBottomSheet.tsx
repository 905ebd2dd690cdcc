/*
 * Puts the time wheels and a button on a sheet as high as its contents. It holds no time itself:
 * the owner keeps the draft, receives each turn through setTime, and opens and closes the sheet by
 * the ref.
 */
import type { Ref } from "react";
import { StyleSheet, View } from "react-native";

import { BottomSheetContentsFit, Button, type SheetHandle, useSafeAreaInsets } from "@/components";
import { strings } from "@/constants";

import type { HHmm } from "./time";
import { TimeWheel } from "./TimeWheel";

type Props = { ref?: Ref<SheetHandle>; time: HHmm; setTime: (time: HHmm) => void; onSubmit: () => unknown };

/** Only its button takes the time over; a tap beside the sheet leaves everything as it was. */
export const TimePickerBottomSheet = ({ ref, time, setTime, onSubmit }: Props) => {
  // Added to the padding, so an inset of 34 leaves 54 below the button.
  const { bottom } = useSafeAreaInsets();
  // Dragging the contents is off because the wheels are turned by the same vertical movement.
  return (
    <BottomSheetContentsFit
      ref={ref}
      backdrop="clear"
      handleComponent={null}
      enablePanDownToClose={false}
      enableContentPanningGesture={false}
    >
      <View style={[styles.contents, { paddingBottom: 20 + bottom }]}>
        <TimeWheel time={time} setTime={setTime} />
        <Button label={strings.SETTING} onPress={onSubmit} />
      </View>
    </BottomSheetContentsFit>
  );
};

const styles = StyleSheet.create({ contents: { gap: 20, padding: 20 } });
