/*
 * Draws the subject field as a button that opens a sheet to choose from, and shows the chosen
 * title or, without one, the request to choose. The subject is held by the parent: the sheet gets
 * its id to mark it and reports a choice through select. When disabled, the field can't open the
 * sheet and its title turns as grey as the empty text, though the title is still shown and read
 * out.
 */
import { useRef } from "react";
import { StyleSheet } from "react-native";

import type { CommunitySubjectRow } from "@/api";
import { Icon, Pressable, SectionTitle, type SheetModalHandle, SubjectMoreSheet, Typography } from "@/components";
import { colors } from "@/constants";

/**
 * Serves as the field's empty text, as part of its spoken label and as the sheet's title.
 */
const ASK = "주제를 선택해주세요";

type Props = {
  subject?: { id: number; title: string };
  /** The place has settled it. */
  disabled: boolean;
  select: (subject: CommunitySubjectRow) => void;
};

/** What the post is about. */
export const SelectSubject = ({ subject, disabled, select }: Props) => {
  // The sheet is opened through this ref, so no open or closed state is kept here.
  const sheet = useRef<SheetModalHandle>(null);
  return (
    <>
      <SectionTitle isRequired>주제</SectionTitle>
      <Pressable
        disabled={disabled}
        accessibilityState={{ disabled }}
        accessibilityLabel={`주제 ${subject?.title ?? ASK}`}
        onPress={() => sheet.current?.present()}
        style={[styles.field, disabled && styles.disabled]}
      >
        <Typography variant="BODY4" color={subject && !disabled ? "GRAY11" : "GRAY6"}>
          {subject?.title ?? ASK}
        </Typography>
        <Icon name="CHEVRON_DOWN" color={disabled ? "GRAY4" : "GRAY9"} />
      </Pressable>
      <SubjectMoreSheet ref={sheet} title={ASK} selectedSubjectId={subject?.id} select={select} />
    </>
  );
};

const styles = StyleSheet.create({
  field: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 52,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.GRAY3,
    borderRadius: 10,
    backgroundColor: colors.WHITE,
  },
  disabled: { backgroundColor: colors.GRAY2 },
});
