/*
 * Turns one progress status into the row of buttons at the bottom of the mission screen. The outer
 * component only keeps the row's height and bottom space; a plain function picks the contents, and
 * each branch takes the callback and loading flag that belong to its status. No state is kept
 * here: flags and handlers come from the parent, so the row can be drawn in several places from
 * the same values.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeInDown, FadeOutDown } from "react-native-reanimated";

import { Button, Typography, useBottomSpace } from "@/components";
import { colors } from "@/constants";
import { BusyElsewhere } from "@/missions/dockOnPlus/BusyElsewhere";
import { CustomerDetail } from "@/models";

const { NORMAL, RESERVED, ONGOING, OTHER_DEVICE_ONGOING } = CustomerDetail.ProgressStatus;

type Props = {
  /** How the user stands with the kickboard; nothing until that is known. */
  progressStatus?: CustomerDetail.ProgressStatus;
  /**
   * Counts only while no button belongs to the status. With ONGOING and a failed refresh, the
   * button to stop stays and no retry is offered.
   */
  isFailed: boolean;
  onRetry: () => unknown;
  /**
   * Each loading flag reaches a single button. The scan button is given none, so reserving or
   * cancelling does not show on it.
   */
  isReservationLoading: boolean;
  isCancelReservationLoading: boolean;
  isCancelActivityLoading: boolean;
  /**
   * Read for RESERVED alone; with another status it has no effect.
   */
  isTooltipVisible?: boolean;
  onPressNavigateQrCamera: () => void;
  onPressReservation: () => void;
  onPressCancelReservation: () => void;
  onPressCancelActivity: () => void;
};

/** The next step with the kickboard, and the way out. */
export const BottomFloatingButtons = (props: Props) => {
  const paddingBottom = useBottomSpace();
  // As high without a button, so that nothing above it moves.
  const minHeight = ABOVE + BUTTON + paddingBottom;
  // With a bottom space of 34 the row is at least 12 + 56 + 34 = 102 high. The paddings count as
  // part of minHeight, so they are not added a second time.
  return <View style={[styles.row, { minHeight, paddingBottom }]}>{buttonsOf(props)}</View>;
};

/**
 * Called during render as a plain function, not mounted as a component, so its branches are no
 * place for hooks.
 */
const buttonsOf = ({ progressStatus, isFailed, onRetry, ...props }: Props) => {
  switch (progressStatus) {
    case NORMAL:
      return (
        <>
          <Button
            type="solid-light-gray"
            label="킥보드 예약"
            isLoading={props.isReservationLoading}
            onPress={props.onPressReservation}
            style={styles.side}
            contentsStyle={styles.sideContents}
          />
          <ScanButton onPress={props.onPressNavigateQrCamera} />
        </>
      );
    case RESERVED:
      return (
        <>
          <Button
            type="solid-light-gray"
            label="예약취소"
            isLoading={props.isCancelReservationLoading}
            onPress={props.onPressCancelReservation}
            style={styles.side}
            contentsStyle={styles.sideContents}
          />
          <ScanButton onPress={props.onPressNavigateQrCamera}>
            {props.isTooltipVisible && <Tooltip text="예약시간 안에 zuva 플러스를 시작해 주세요!" />}
          </ScanButton>
        </>
      );
    case ONGOING:
      return (
        <Button
          type="solid-light-gray"
          label="그만하기"
          isLoading={props.isCancelActivityLoading}
          onPress={props.onPressCancelActivity}
          style={styles.main}
        />
      );
    case OTHER_DEVICE_ONGOING:
      return <BusyElsewhere />;
    // Takes an undefined status as well as one without a case of its own. Without a failure the
    // result is false, which React draws as nothing, and the row stays empty at its minimum
    // height.
    default:
      return isFailed && <Button type="outline-purple" label="다시 시도" onPress={onRetry} style={styles.main} />;
  }
};

/**
 * The hint comes in as a child and is positioned absolutely against this view. It therefore takes
 * no room, and its bottom offset of 62 counts from the lower edge of the button.
 */
const ScanButton = ({ onPress, children }: { onPress: () => void; children?: ReactNode }) => (
  <View style={styles.main}>
    {children}
    <Button label="킥보드 QR촬영 후 시작" onPress={onPress} contentsStyle={styles.sideContents} />
  </View>
);

const Tooltip = ({ text }: { text: string }) => (
  <Animated.View entering={FadeInDown} exiting={FadeOutDown} style={styles.tooltip}>
    <Typography variant="H11_M" color="WHITE" textAlign="center">
      {text}
    </Typography>
    <View style={styles.tip} />
  </Animated.View>
);

/**
 * ABOVE and HINT must be declared before the style sheet, which reads them while the module loads;
 * the components read theirs only when they render.
 */
const ABOVE = 12;
const BUTTON = 56;
const HINT = "rgba(22, 25, 29, 0.9)";

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    gap: 12,
    paddingTop: ABOVE,
    paddingHorizontal: 20,
    backgroundColor: colors.WHITE,
  },
  side: { flexShrink: 1, flexBasis: 122 },
  sideContents: { paddingHorizontal: 8 },
  // On a narrow phone the longer label keeps its one line.
  main: { flexGrow: 1, flexShrink: 0, flexBasis: 172 },
  tooltip: {
    position: "absolute",
    right: 0,
    bottom: 62,
    width: 280,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: HINT,
  },
  /** Begins where the hint ends: both let the map through, and would be darker where they meet. */
  tip: {
    position: "absolute",
    right: 80,
    top: "100%",
    borderTopWidth: 7,
    borderLeftWidth: 7,
    borderRightWidth: 7,
    borderTopColor: HINT,
    borderLeftColor: "transparent",
    borderRightColor: "transparent",
  },
});
