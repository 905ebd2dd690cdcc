/*
 * Chooses the buttons below a plus kickboard by the customer's progress status and ties them to
 * usePlusActions. Before a ride the scan is offered next to reserving or cancelling, and during
 * one there is stopping, with the way to the coupon for GBIKE. The hook's running value names the
 * step under way, so only the button of that step shows as loading.
 */
import { StyleSheet, View } from "react-native";

import { customDockOnPlusEventCategories as events, sendClick } from "@/analytics";
import { BottomBar, Button } from "@/components";
import { BusyElsewhere } from "@/missions/dockOnPlus/BusyElsewhere";
import { CustomerDetail, type PmDetail } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { useDockOnPlusActivityStore } from "@/stores";

import { usePlusActions } from "./usePlusActions";

const { NORMAL, RESERVED, ONGOING } = CustomerDetail.ProgressStatus;

/** The next steps with the kickboard. */
export const Buttons = ({ detail }: { detail: PmDetail }) => (
  <BottomBar>
    <View style={styles.row}>
      <Steps detail={detail} />
    </View>
  </BottomBar>
);

const Steps = ({ detail }: { detail: PmDetail }) => {
  const { start, reserve, cancel, stop, running, isGbike } = usePlusActions(detail);
  // Shared by NORMAL and RESERVED; start itself looks at the status to send the right click event.
  const startButton = (
    <Button label="QR 촬영 후 시작" isLoading={running === "start"} onPress={start} style={styles.wide} />
  );
  switch (detail.customer.progressStatus) {
    case NORMAL:
      return (
        <>
          <Button
            type="solid-light-gray"
            label="예약하기"
            isLoading={running === "reserve"}
            onPress={reserve}
            style={styles.button}
          />
          {startButton}
        </>
      );
    case RESERVED:
      return (
        <>
          <Button
            type="solid-light-gray"
            label="예약취소"
            isLoading={running === "cancel"}
            onPress={cancel}
            style={styles.button}
          />
          {startButton}
        </>
      );
    // Without the coupon button the stop button fills the row by its flex of 1. Next to it, it
    // gets one part of three, as the wide style has a flex of 2.
    case ONGOING:
      return (
        <>
          <Button
            type="solid-light-gray"
            label="그만하기"
            isLoading={running === "stop"}
            onPress={stop}
            style={styles.button}
          />
          {isGbike && <CouponButton />}
        </>
      );
    // Takes in whatever status isn't named above, including one added to the enum later.
    default:
      return (
        <BusyElsewhere
          onPress={() => sendClick(events.KICKMAP_PLUS_MODAL_ALRD_BTN)}
          onConfirm={() => sendClick(events.POPUP_PLUS_ALRD_CONFIRM_BTN)}
        />
      );
  }
};

/** The operator's app wants the coupon of the ride, which stands on a screen of its own. */
const CouponButton = () => {
  const navigation = useScreenNavigation();
  const activityId = useDockOnPlusActivityStore((state) => state.activity?.activityId);
  return (
    <Button
      label="지쿠 앱으로 이동"
      onPress={() => {
        sendClick(events.KICKMAP_PLUS_MODAL_PROG_RENT_BTN);
        // The id comes from the activity store and not from the detail, so nothing opens while the
        // store has no activity.
        if (activityId) navigation.navigate("GBikeCouponRegister", { activityId });
      }}
      style={styles.wide}
    />
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  button: { flex: 1 },
  wide: { flex: 2 },
});
