/*
 * Turns a bottom sheet into a question that a caller can await. `show` keeps the promise's
 * resolver together with the places in a ref and presents the sheet with them as its data. A press
 * on a row, a call of `close`, a dismissal or a newer question settles the promise, and whichever
 * comes first wins. The places are drawn from the presented data, so the list doesn't change while
 * the question is open.
 */
import { type Ref, useImperativeHandle, useRef } from "react";
import { StyleSheet } from "react-native";

import type { IconName } from "@/assets";
import {
  BottomSheetModal,
  BottomSheetScrollView,
  Icon,
  type SheetModalHandle,
  Typo,
  useSafeAreaInsets,
} from "@/components";
import { colors } from "@/constants";
import { MapElements } from "@/models";

import type { MapSpot } from "../../elements";
import { SpotRow } from "./SpotRow";

/**
 * The parent gets these two functions instead of the sheet's own handle, so it can't present the
 * sheet without a question.
 */
export type NearSpotSelectorHandle = {
  /** Gives the chosen place; none when the sheet was left without a choice. */
  show: (spots: MapSpot[]) => Promise<MapSpot | undefined>;
  close: () => void;
};

type Props = { ref?: Ref<NearSpotSelectorHandle>; mySharedSpotIds: number[] };
type Question = { spots: MapSpot[]; answer: (spot?: MapSpot) => void };

const HEIGHT = 304;

const { YELLOW, GRAY, NONE_GRAY, YELLOW_WITH_POINT, GRAY_WITH_POINT } = MapElements.Spot.RewardStatus;

/**
 * Partial on purpose of the lookup below: a status that is not listed falls back to "STORE_SPOT".
 */
const storeIcons: Partial<Record<MapElements.Spot.RewardStatus, IconName>> = {
  [YELLOW_WITH_POINT]: "STORE_SPOT_PREMIUM_POINT",
  [YELLOW]: "STORE_SPOT_PREMIUM",
  [GRAY_WITH_POINT]: "STORE_SPOT_PREMIUM_POINT_DISABLED",
  [GRAY]: "STORE_SPOT_BASIC_DISABLED",
};

/**
 * Builds the icon's name from kind and status. A shared spot in `GRAY` gives
 * "SHARED_SPOT_GOLD_POINT_DISABLED" during its gold event and "SHARED_SPOT_POINT_DISABLED"
 * otherwise. `NONE_GRAY` looks disabled only without the event, and `YELLOW` is the same either
 * way.
 */
const goldenIconOf = (kind: "PERSONAL_SPOT" | "SHARED_SPOT", { rewardStatus, goldSpot }: MapSpot): IconName => {
  const isGold = goldSpot?.isGoldSpotEventOn;
  if (rewardStatus === YELLOW) return `${kind}_POINT`;
  if (rewardStatus === GRAY) return isGold ? `${kind}_GOLD_POINT_DISABLED` : `${kind}_POINT_DISABLED`;
  return rewardStatus === NONE_GRAY && !isGold ? `${kind}_DISABLED` : kind;
};

const iconOf: Record<MapSpot["type"], (spot: MapSpot) => IconName> = {
  personalSpot: (spot) => goldenIconOf("PERSONAL_SPOT", spot),
  spotGroup: (spot) => goldenIconOf("SHARED_SPOT", spot),
  store: ({ rewardStatus }) => storeIcons[rewardStatus] ?? "STORE_SPOT",
};

/** Asks which of several places lying over each other was meant. */
export const NearSpotSelector = ({ ref, mySharedSpotIds }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const sheet = useRef<SheetModalHandle<Question>>(null);
  const question = useRef<Question>(undefined);

  // Clearing the ref makes a second call do nothing, so the dismissal that follows a choice can't
  // answer again.
  const answer = (spot?: MapSpot) => {
    question.current?.answer(spot);
    question.current = undefined;
  };
  const close = () => {
    // Answers at once rather than on dismissal, so the waiting caller goes on even before the
    // sheet has gone.
    answer();
    sheet.current?.close();
  };
  useImperativeHandle(ref, () => ({
    show: (spots) =>
      new Promise((resolve) => {
        // A question still open is answered with nothing first; otherwise its caller would wait
        // forever once the ref is overwritten.
        answer();
        question.current = { spots, answer: resolve };
        sheet.current?.present(question.current);
      }),
    close,
  }));

  // The type is checked before the id, because places of different kinds may share an id: a store
  // with the id of one's own shared spot must not get the crown.
  const markOf = (spot: MapSpot) => {
    const hasCoupon = spot.type === "store" && spot.hasCoupon;
    const isMine = spot.type === "spotGroup" && mySharedSpotIds.includes(spot.id);
    if (hasCoupon) return <Icon name="COUPON_KOREAN" style={styles.coupon} />;
    return isMine && <Icon name="CROWN_IN_YELLOW_CIRCLE" size={18} />;
  };
  return (
    <BottomSheetModal<Question>
      ref={sheet}
      snapPoints={[HEIGHT + bottom]}
      topInset={top}
      handleComponent={null}
      backgroundStyle={styles.background}
      contentsContainerStyle={styles.sheet}
      onDismiss={answer}
    >
      {({ spots }) => (
        <>
          <Typo type="H5_B" style={styles.title}>
            어느 스팟이 궁금한가요?
          </Typo>
          <BottomSheetScrollView contentContainerStyle={{ paddingBottom: bottom || 20 }}>
            {spots.map((spot) => (
              <SpotRow
                key={`${spot.type} ${spot.id}`}
                spot={spot}
                icon={iconOf[spot.type](spot)}
                iconSize={52}
                mark={markOf(spot)}
                onPress={() => {
                  // The answer has to come before closing: a dismissal answers with nothing, and
                  // if it came first the choice would be lost.
                  answer(spot);
                  sheet.current?.close();
                }}
              />
            ))}
          </BottomSheetScrollView>
        </>
      )}
    </BottomSheetModal>
  );
};

const styles = StyleSheet.create({
  background: { backgroundColor: colors.GRAY2, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  sheet: { paddingBottom: 0 },
  title: { paddingHorizontal: 20, paddingTop: 28, paddingBottom: 12, color: colors.GRAY11 },
  coupon: { width: 29, height: 16 },
});
