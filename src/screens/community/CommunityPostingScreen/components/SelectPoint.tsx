/*
 * Shows the points a post promises and opens the sheet in which they are set. The bounty lives in
 * the parent: it comes in as a prop, and the sheet writes it back through setBounty. The button
 * here and the parent's ref both use the same present, which does nothing for a subject that takes
 * no points. Requests also show their running time.
 */
import { type Ref, useImperativeHandle, useRef } from "react";
import { StyleSheet, View } from "react-native";

import { Icon, IconButton, Pressable, type SheetModalHandle, Typography } from "@/components";
import { colors, missionKeyType } from "@/constants";
import { useScreenNavigation } from "@/navigation";
import { dismissKeyboard } from "@/platform/keyboard";

import { type Bounty, dayOf, isRequest, takesBounty } from "../bounty";
import { SelectPointSheet } from "./SelectPointSheet";

export type SelectPointHandle = {
  /** Opens the sheet, where the subject takes points. */
  present: () => void;
};

type Props = {
  ref?: Ref<SelectPointHandle>;
  subject?: string;
  bounty?: Bounty;
  setBounty: (bounty: Bounty) => void;
};

/** The points that the post promises. */
export const SelectPoint = ({ ref, subject, bounty, setBounty }: Props) => {
  const navigation = useScreenNavigation();
  const sheet = useRef<SheetModalHandle>(null);
  const isEnabled = takesBounty(subject);
  const present = () => {
    // The button is disabled in this case, but a call through the ref is not, so the check is
    // needed here.
    if (!isEnabled) return;
    dismissKeyboard();
    sheet.current?.present();
  };
  // Without a dependency list the handle is renewed on each render, so present sees the current
  // subject.
  useImperativeHandle(ref, () => ({ present }));
  // The amount reads 0 while no bounty is set. The time needs both a request subject and an end,
  // so changing the subject away from a request hides it.
  return (
    <>
      <View style={styles.heading}>
        <Typography variant="H9_M" color="GRAY10" style={styles.title}>
          {"포인트 지급 ('궁금해요 / 해주세요'주제만 가능)"}
        </Typography>
        <IconButton
          name="QUESTION_CIRCLE"
          label="포인트 지급 안내"
          size={16}
          onPress={() => navigation.navigate("MissionIntro", { previous: missionKeyType.COMMUNITY_POINT })}
        />
      </View>
      <View style={styles.box}>
        <View style={styles.facts}>
          <View style={styles.amount}>
            <Icon name={isEnabled ? "POINT_COIN" : "POINT_COIN_DISABLED"} />
            <Typography variant="H5_B" color={isEnabled ? "BLACK" : "GRAY4"}>
              {bounty?.point ?? 0}
            </Typography>
          </View>
          {isRequest(subject) && bounty?.endedAt && <Time {...bounty} endedAt={bounty.endedAt} />}
        </View>
        <Pressable
          disabled={!isEnabled}
          accessibilityState={{ disabled: !isEnabled }}
          onPress={present}
          style={[styles.button, !isEnabled && styles.disabled]}
        >
          <Typography variant="H9_M" color={isEnabled ? "MAIN5" : "GRAY5"}>
            설정
          </Typography>
        </Pressable>
      </View>
      <SelectPointSheet ref={sheet} hasPeriod={isRequest(subject)} bounty={bounty} setBounty={setBounty} />
    </>
  );
};

/**
 * A bounty read from an existing post has no period and shows its days without a name.
 */
const Time = ({ period, startedAt, endedAt }: Bounty & Required<Pick<Bounty, "endedAt">>) => {
  // The Set merges equal days and the filter drops a missing start: 10 to 19 June 2024 reads 6/10
  // 월~6/19 수, and a period of today shows one day.
  const days = [...new Set([startedAt && dayOf(startedAt), dayOf(endedAt)])].filter(Boolean).join("~");
  return (
    <Typography variant="BODY8" color="GRAY8">
      {period ? `${period.name} ${days}` : days}
    </Typography>
  );
};

const styles = StyleSheet.create({
  heading: { flexDirection: "row", alignItems: "center", gap: 6, marginBottom: 12 },
  title: { flexShrink: 1 },
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    minHeight: 72,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.GRAY1,
  },
  facts: { flexShrink: 1, gap: 6 },
  amount: { flexDirection: "row", alignItems: "center", gap: 6 },
  button: {
    alignItems: "center",
    justifyContent: "center",
    width: 64,
    height: 40,
    borderWidth: 1,
    borderColor: colors.PLUS1,
    borderRadius: 8,
    backgroundColor: colors.PLUS1,
  },
  disabled: { borderColor: colors.GRAY3, backgroundColor: colors.WHITE },
});
