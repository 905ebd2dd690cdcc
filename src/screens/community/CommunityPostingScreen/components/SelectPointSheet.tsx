/*
 * Takes the points of a bounty, and for requests its period, in a full-height sheet of one or two
 * pages. Form holds the typed entry, the chosen period and which page is on; PointPage and
 * PeriodPage draw them and report changes back. The submit button leads from points to period
 * where a period is needed, and otherwise writes the bounty through setBounty and closes. Until
 * then the parent's bounty is untouched.
 */
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import {
  Arrow,
  BottomButton,
  BottomSheetModal,
  BottomSheetScrollView,
  InputView,
  Pressable,
  Radio,
  RadioGroup,
  type SheetModalHandle,
  Typography,
  useSafeAreaInsets,
} from "@/components";
import { colors, strings } from "@/constants";
import { useBackStep, useKeyboardVisible } from "@/hooks";
import { dismissKeyboard } from "@/platform/keyboard";
import { useUserStore } from "@/stores";
import { formatDate, now } from "@/utils";

import {
  type Bounty,
  BUTTON_PERIODS,
  BUTTON_POINTS,
  bountyFor,
  dayOf,
  faultOf,
  MIN_POINT,
  type Period,
} from "../bounty";

type FormProps = {
  /** Whether the points can only be earned for a time. */
  hasPeriod: boolean;
  bounty?: Bounty;
  setBounty: (bounty: Bounty) => void;
};

/** Where the bounty is entered. What was typed but not confirmed goes with the sheet. */
export const SelectPointSheet = ({ ref, ...form }: FormProps & { ref: Ref<SheetModalHandle> }) => {
  const sheet = useRef<SheetModalHandle>(null);
  // The sheet's handle is needed in here, to close it, and outside, to present it. Children attach
  // their refs before this runs, so a handle that the modal offers on mounting is there by then.
  useImperativeHandle(ref, () => sheet.current as SheetModalHandle);
  return (
    <BottomSheetModal
      ref={sheet}
      snapPoints={["100%"]}
      backdrop="dim"
      handleComponent={null}
      contentsContainerStyle={styles.sheet}
    >
      <Form
        {...form}
        close={() => {
          dismissKeyboard();
          sheet.current?.close();
        }}
      />
    </BottomSheetModal>
  );
};

const Form = ({ hasPeriod, bounty, setBounty, close }: FormProps & { close: () => void }) => {
  const { top, bottom } = useSafeAreaInsets();
  const isTyping = useKeyboardVisible();
  /** Nothing until somebody has typed. */
  const [entry, setEntry] = useState(bounty && String(bounty.point));
  // A bounty read from an existing post has no period, so the choice starts at today again.
  const [period, setPeriod] = useState<Period>(bounty?.period ?? BUTTON_PERIODS[0]);
  const [isOnPeriod, setIsOnPeriod] = useState(false);
  // On the period page a step back leads to the points, as the arrow does, and not out of the
  // sheet.
  useBackStep(isOnPeriod, () => setIsOnPeriod(false));
  // An untouched field shows no fault, while one that was emptied does, because undefined and ""
  // are kept apart.
  const fault = entry === undefined ? undefined : faultOf(entry);
  const point = Number(entry ?? 0);

  const submit = () => {
    // An entry of 0 promises nothing and needs no period, so it is saved from the first page, as a
    // bounty with the point alone.
    if (hasPeriod && !isOnPeriod && entry !== "0") {
      dismissKeyboard();
      return setIsOnPeriod(true);
    }
    // 100 points with the ten day period on 10 June give an end on 19 June; without the period
    // page the bounty has no dates.
    setBounty(isOnPeriod ? bountyFor(point, period) : { point });
    close();
  };

  return (
    <>
      <Arrow onPress={isOnPeriod ? () => setIsOnPeriod(false) : close} style={[styles.back, { marginTop: top + 12 }]} />
      <BottomSheetScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {isOnPeriod ? (
          <PeriodPage bounty={bounty} period={period} setPeriod={setPeriod} />
        ) : (
          <PointPage entry={entry} setEntry={setEntry} fault={fault} />
        )}
      </BottomSheetScrollView>
      <BottomButton label={strings.SUBMIT} disabled={!!fault} onPress={submit} />
      {/* The sheet itself keeps clear of the keyboard, which covers the home indicator. */}
      {!isTyping && <View style={{ height: bottom }} />}
    </>
  );
};

type PointPageProps = { entry?: string; setEntry: (entry: string) => void; fault?: string };

/**
 * Input other than digits is ignored, so the entry stays a string of digits. The buttons add to
 * what is there: +50 after an entry of 100 gives 150, and an untouched entry counts as 0.
 */
const PointPage = ({ entry, setEntry, fault }: PointPageProps) => {
  const totalPoint = useUserStore(({ user }) => user?.totalPoint ?? 0);
  return (
    <>
      <Typography variant="H4_B" color="GRAY11" mb={24}>
        지급할 포인트를 입력해주세요
      </Typography>
      <InputView
        value={entry ?? ""}
        onChangeText={(text) => /^\d*$/.test(text) && setEntry(text)}
        placeholder={`최소 ${MIN_POINT}P 이상 입력해주세요`}
        keyboardType="number-pad"
        inputMessage={fault ? { type: "error", message: fault } : undefined}
      />
      {!fault && (
        <Typography variant="BODY7" color="GRAY7" mt={8}>
          {`현재 보유 포인트 ${totalPoint}P`}
        </Typography>
      )}
      <View style={styles.points}>
        {BUTTON_POINTS.map((more) => (
          <Pressable
            key={more}
            hitSlop={4}
            onPress={() => setEntry(String(Number(entry ?? 0) + more))}
            style={styles.more}
          >
            <Typography variant="H9_M" color="GRAY9">{`+${more}P`}</Typography>
          </Pressable>
        ))}
      </View>
    </>
  );
};

type PeriodPageProps = { bounty?: Bounty; period: Period; setPeriod: (period: Period) => void };

/**
 * The whole row sets the period, so the row itself is kept out of accessibility and the Radio
 * carries the name. The day shown is counted from now: on 10 June the three day choice ends on
 * 6/12.
 */
const PeriodPage = ({ bounty, period, setPeriod }: PeriodPageProps) => (
  <>
    <Typography variant="H4_B" color="GRAY11">
      진행 기간을 선택해주세요
    </Typography>
    {bounty?.startedAt && bounty.endedAt && (
      <Typography variant="BODY7" color="GRAY7" mt={8}>
        {`현재 설정된 기간 : ${formatDate(bounty.startedAt, "MM/DD")}~${formatDate(bounty.endedAt, "MM/DD")}`}
      </Typography>
    )}
    <View style={styles.periods}>
      <RadioGroup value={period} onChange={setPeriod}>
        {BUTTON_PERIODS.map((choice) => (
          <Pressable
            key={choice.key}
            accessible={false}
            role="none"
            hitSlop={0}
            onPress={() => setPeriod(choice)}
            style={styles.period}
          >
            <Radio value={choice} accessibilityLabel={choice.name} />
            <Typography variant="BODY4" color="GRAY11" flex={1}>
              {choice.name}
            </Typography>
            <Typography variant="BODY7" color="GRAY7">
              {`${dayOf(now().add(choice.days, "day"))} 마감`}
            </Typography>
          </Pressable>
        ))}
      </RadioGroup>
    </View>
  </>
);

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  back: { alignSelf: "flex-start", marginLeft: 12 },
  page: { padding: 20 },
  points: { flexDirection: "row", gap: 8, marginTop: 20 },
  more: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    height: 36,
    borderRadius: 8,
    backgroundColor: colors.GRAY2,
  },
  periods: { marginTop: 16 },
  period: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 56 },
});
