/*
 * Shows the kickboard from the device sheet store in a bottom sheet with a single height. Closing
 * it clears both the store and what useOnShow holds.
 */
import { BottomSheet, useBottomSpace } from "@/components";
import { useDeviceSheetStore } from "@/stores";

import { useOnShow, useSheetOfStore } from "../SpotSheet/sheetStore";
import { Contents } from "./Contents";

/**
 * The bottom space is added to the snap point and again as padding, so the contents keep 230 on
 * each device.
 */
const HEIGHT = 230;

/** The partner kickboard that was chosen on the map. */
const DeviceSheet = () => {
  const { device: chosen, setDevice } = useDeviceSheetStore();
  const { onShow: device, clear } = useOnShow(chosen);
  const sheet = useSheetOfStore(useDeviceSheetStore);
  const bottomSpace = useBottomSpace();
  return (
    <BottomSheet
      ref={sheet}
      snapPoints={[HEIGHT + bottomSpace]}
      contentsStyle={{ paddingBottom: bottomSpace }}
      onClose={() => {
        setDevice(undefined);
        clear();
      }}
    >
      {device && <Contents key={device.serial} device={device} />}
    </BottomSheet>
  );
};

export default DeviceSheet;
