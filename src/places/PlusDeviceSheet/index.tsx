/*
 * Shows the plus kickboard whose id stands in the sheet's store, with the action buttons once its
 * detail has been loaded. The first snap point follows the customer's progress, and the second
 * lets the sheet be pulled up to the full height.
 */
import { BottomSheet, BottomSheetScrollView, LoadFailure, useSafeAreaInsets } from "@/components";
import { FLOATING_BUTTON_HEIGHT } from "@/constants";
import { PlusDeviceContents } from "@/missions/dockOnPlus/PlusDeviceContents";
import { CustomerDetail } from "@/models";

import { useSheetOfStore } from "../SpotSheet/sheetStore";
import { Buttons } from "./Buttons";
import { usePlusDetail } from "./usePlusDetail";
import { usePlusDeviceSheetStore } from "./usePlusDeviceSheetStore";

/**
 * These two open the sheet at 340; any other status, or a detail not loaded yet, gives 233.
 */
const { RESERVED, ONGOING } = CustomerDetail.ProgressStatus;

/** How high the sheet opens. */
const getSnapPoint = (progressStatus?: CustomerDetail.ProgressStatus) =>
  progressStatus === RESERVED || progressStatus === ONGOING ? 340 : 233;

/** A kickboard that is wanted at another station, to be reserved and ridden there. */
const PlusDeviceSheet = () => {
  const { targetPmId, setTargetPmId, setPmDetail } = usePlusDeviceSheetStore();
  const { detail, error, refetch } = usePlusDetail(targetPmId);
  const sheet = useSheetOfStore(usePlusDeviceSheetStore);
  const { top, bottom } = useSafeAreaInsets();
  // A failure replaces the contents only while there is no detail, so a failed reload leaves the
  // last one on show. The key on the buttons gives another kickboard a fresh running state.
  return (
    <BottomSheet
      ref={sheet}
      snapPoints={[getSnapPoint(detail?.customer.progressStatus) + bottom, "100%"]}
      topInset={top + 60}
      footer={detail && <Buttons key={targetPmId} detail={detail} />}
      onClose={() => {
        // Without an id the query in usePlusDetail is disabled too.
        setTargetPmId(undefined);
        setPmDetail(undefined);
      }}
    >
      <BottomSheetScrollView contentContainerStyle={{ paddingBottom: FLOATING_BUTTON_HEIGHT }}>
        {!detail && error ? <LoadFailure failure={error} onRetry={refetch} /> : <PlusDeviceContents detail={detail} />}
      </BottomSheetScrollView>
    </BottomSheet>
  );
};

export default PlusDeviceSheet;
