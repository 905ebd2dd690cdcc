/*
 * Shows the details of one stamp in a bottom sheet that its owner controls through the ref. The
 * reward reaches the content as the argument of the render function, so the sheet keeps no state
 * of its own about which stamp is shown.
 */
import type { RefObject } from "react";
import { StyleSheet, View } from "react-native";

import { BottomSheetModal, Button, type SheetModalHandle, Typography, useBottomSpace } from "@/components";
import type { Reward } from "@/models";
import { formatDate } from "@/utils";

import { sendStampClick } from "./sendStampClick";
import { StampFace } from "./StampFace";

/** When and where one stamp was earned. */
export const StampSheet = ({ ref }: { ref: RefObject<SheetModalHandle<Reward> | null> }) => {
  const bottomSpace = useBottomSpace();
  // Runs for the button only, so closing the sheet in another way doesn't pass through this
  // report. The second argument sets this click apart from the one on the board.
  const close = (reward: Reward) => {
    ref.current?.close();
    sendStampClick(reward, true);
  };
  // The stamp is hidden from screen readers, since the title and the rows around it already tell
  // its content. An empty result of formatDate is shown as "-".
  return (
    <BottomSheetModal<Reward>
      ref={ref}
      backdrop="dim"
      handleComponent={null}
      contentsContainerStyle={[styles.sheet, { paddingBottom: bottomSpace }]}
    >
      {(reward) => (
        <>
          <Typography variant="H5_B" color="GRAY11" textAlign="center">
            {reward.title}
          </Typography>
          <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.stamp}>
            <StampFace reward={reward} size={92} />
          </View>
          <Row label="체크인 장소" value={reward.placeName} />
          <Row label="체크인 시간" value={formatDate(reward.createdAt, "YYYY.MM.DD HH:mm") || "-"} />
          <Button label="닫기" style={styles.close} onPress={() => close(reward)} />
        </>
      )}
    </BottomSheetModal>
  );
};

/**
 * The value takes the width that the label leaves and is cut to one line, so a long place name
 * can't push the label away.
 */
const Row = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.row}>
    <Typography variant="BODY6" color="GRAY8">
      {label}
    </Typography>
    <Typography variant="H8_M" color="GRAY11" textAlign="right" numberOfLines={1} flex={1}>
      {value}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  sheet: { paddingTop: 28, paddingHorizontal: 20 },
  stamp: { alignSelf: "center", marginVertical: 20 },
  row: { flexDirection: "row", gap: 24, marginBottom: 12 },
  close: { marginTop: 16 },
});
