/*
 * Lists the places within reach in a bottom sheet and hands the chosen one to the caller. A press
 * on a row only stores the place's key; the button at the foot carries out the check-in. The
 * chosen place is looked up anew in `spots` on every render, so the list, the radio marks and the
 * button agree even when the places change while the sheet is open. The parent opens and closes
 * the sheet through `ref`.
 */
import { type Ref, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";

import { customCheckInEventCategories, sendClick } from "@/analytics";
import type { IconName } from "@/assets";
import {
  BottomSheetModal,
  BottomSheetScrollView,
  Button,
  Gradient,
  Icon,
  Radio,
  RadioGroup,
  type SheetModalHandle,
  Typo,
  useSafeAreaInsets,
} from "@/components";
import { colors } from "@/constants";
import { useFirstPress } from "@/hooks";
import { MapElements } from "@/models";

import type { MapSpot } from "../../elements";
import { SpotRow } from "./SpotRow";

type Props = {
  ref?: Ref<SheetModalHandle>;
  /** Where the user can check in, nearest first. */
  spots: MapSpot[];
  /**
   * Matters only while `spots` is empty: places already listed stay in view during a reload
   * instead of giving way to the spinner.
   */
  isLoading: boolean;
  onCheckIn: (spot: MapSpot) => void;
};

/**
 * Without the bottom inset, which is added to the snap point: an inset of 34 makes the sheet 426
 * high.
 */
const HEIGHT = 392;
/** Between two presses that are both carried out. */
const PAUSE = 1000;

const { YELLOW, YELLOW_WITH_POINT } = MapElements.Spot.RewardStatus;

/**
 * Keyed by every type of place, so a new type doesn't compile until it has an icon here.
 */
const iconOf: Record<MapSpot["type"], (spot: MapSpot) => IconName> = {
  personalSpot: ({ rewardStatus }) => (rewardStatus === YELLOW ? "PERSONAL_SPOT_MARKER" : "PERSONAL_SPOT"),
  spotGroup: ({ rewardStatus }) => (rewardStatus === YELLOW ? "SHARED_SPOT_MARKER" : "SHARED_SPOT"),
  // Stores are told apart by another status than the two kinds above: a plain `YELLOW` store gets
  // the icon without a point.
  store: ({ rewardStatus }) => (rewardStatus === YELLOW_WITH_POINT ? "STORE_SPOT_PREMIUM_POINT" : "STORE_SPOT_PREMIUM"),
};

/** Places of two kinds may have the same id. */
const keyOf = ({ type, id }: MapSpot) => `${type} ${id}`;

/** Asks at which of several places within reach the user wants to check in. */
export const CheckInSpotSelector = ({ ref, spots, isLoading, onCheckIn }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  // A key and not the place itself, so the choice outlives a reload that brings new objects for
  // the same places. It also stays when the place drops out of `spots`, and the place is chosen
  // again if it comes back.
  const [selectedKey, setSelectedKey] = useState<string>();
  /** What was chosen may have gone out of reach. */
  const spot = spots.find((each) => keyOf(each) === selectedKey);
  const press = useFirstPress(() => {
    // The button is disabled without a place, but the choice is derived from a list that can
    // change, so the press checks it once more.
    if (!spot) return;
    onCheckIn(spot);
    const key = customCheckInEventCategories.map_checkin_multi_modal_btn;
    sendClick(key, { label: spot.type });
  }, PAUSE);
  return (
    <BottomSheetModal
      ref={ref}
      snapPoints={[HEIGHT + bottom]}
      topInset={top}
      handleComponent={null}
      contentsContainerStyle={styles.sheet}
    >
      <Typo type="H5_B" style={styles.title}>
        어느 스팟에 체크인할까요?
      </Typo>
      {isLoading && !spots.length ? (
        <ActivityIndicator style={styles.middle} color={colors.MAIN5} />
      ) : spots.length ? (
        <BottomSheetScrollView contentContainerStyle={{ paddingBottom: 76 + bottom }}>
          <RadioGroup value={selectedKey ?? null} onChange={(key) => setSelectedKey(key ?? undefined)}>
            {spots.map((each) => (
              <SpotRow
                key={keyOf(each)}
                spot={each}
                icon={iconOf[each.type](each)}
                iconSize={56}
                isChosen={each === spot}
                chosenMark={<Radio value={keyOf(each)} />}
                onPress={() => setSelectedKey(keyOf(each))}
              />
            ))}
          </RadioGroup>
        </BottomSheetScrollView>
      ) : (
        <Typo type="BODY6" style={[styles.middle, styles.empty]}>
          체크인 가능한 스팟이 없습니다.
        </Typo>
      )}
      <View style={styles.footer}>
        <Gradient colors={["rgba(255, 255, 255, 0)", colors.WHITE]} degree={180} style={styles.fade} />
        <View style={[styles.action, { paddingBottom: bottom || 20 }]}>
          <Button disabled={!spot} onPress={press} accessibilityLabel="체크인" contentsStyle={styles.button}>
            <Icon name="FLAG" size={20} color="WHITE" />
            <Typo type="BUTTON2" style={styles.label}>
              체크인
            </Typo>
          </Button>
        </View>
      </View>
    </BottomSheetModal>
  );
};

/**
 * The footer lies over the list, which is why the list pads its end by 76 plus the inset: with an
 * inset of 34 the last row can be scrolled 110 clear of the bottom edge. Where there is no inset,
 * the button keeps 20 below itself.
 */
const styles = StyleSheet.create({
  sheet: { paddingBottom: 0 },
  title: { paddingHorizontal: 20, paddingTop: 28, paddingBottom: 12, color: colors.GRAY11 },
  middle: { marginTop: 72, alignSelf: "center" },
  empty: { color: colors.GRAY8 },
  footer: { position: "absolute", left: 0, right: 0, bottom: 0 },
  fade: { height: 12 },
  action: { paddingHorizontal: 20, backgroundColor: colors.WHITE },
  button: { gap: 6 },
  label: { color: colors.WHITE },
});
