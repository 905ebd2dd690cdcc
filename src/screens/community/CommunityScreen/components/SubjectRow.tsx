/*
 * Lets the viewer choose a subject, from a sideways row or from a sheet opened by the menu button.
 * Both ways write the choice to the community store, which the rest of the screen reads. The row
 * notes where each subject is laid out and scrolls the chosen one to its start, also when the
 * choice was made elsewhere.
 */
import { useEffect, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { customRenewalCommunityEventCategories as events, sendClick, sendView } from "@/analytics";
import type { CommunitySubjectRow } from "@/api";
import { Icon, Pressable, type SheetModalHandle, SubjectButton, SubjectMoreSheet } from "@/components";
import { colors } from "@/constants";
import { useEvent } from "@/hooks";
import { useCommunityStore, useSubjects } from "@/stores";

/** Room that the chosen subject keeps at the start of the row. */
const START = 20;

/** The subjects side by side, and the way to see them all at once. */
export const SubjectRow = () => {
  const { selectedSubject, setSelectedSubject } = useCommunityStore();
  const { subjects } = useSubjects();
  const row = useRef<ScrollView>(null);
  const sheet = useRef<SheetModalHandle>(null);
  // Holds the x of each subject in the row's content by subject id. It is a ref because a new
  // measurement needs no new drawing.
  const places = useRef(new Map<number, number>());

  const showChosen = useEvent(() => {
    // A subject that hasn't been laid out has no place yet, and its own onLayout calls this again.
    // A subject at x 180 scrolls to 160. The first one starts at 60 (padding 20, menu 34, margin
    // 6), and scrolling to 40 would cut the menu, hence the 0.
    const x = places.current.get(selectedSubject.id);
    // The menu stays in sight beside the first one.
    if (x !== undefined) row.current?.scrollTo({ x: selectedSubject.id === subjects[0].id ? 0 : x - START });
  });
  // Covers a choice made after the layout; a choice made before it is covered by onLayout.
  useEffect(() => showChosen(), [selectedSubject.id, showChosen]);

  const choose = (subject: CommunitySubjectRow, event: "COMM_THEME_BTN" | "COMM_THEME_MODAL_BTN") => {
    // Both ways of choosing end here, so they differ only in the event that is reported.
    setSelectedSubject(subject);
    sendClick(events[event], { label: subject.title });
  };

  if (subjects.length === 0) return null;
  return (
    <>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
        style={styles.strip}
      >
        <Pressable
          accessibilityLabel="주제 모두 보기"
          onPress={() => {
            sheet.current?.present();
            sendView(events.COMM_THEME_MODAL);
          }}
          style={styles.menu}
        >
          <Icon name="HAMBURGER" size={20} />
        </Pressable>
        {subjects.map((subject) => (
          <View
            key={subject.id}
            onLayout={({ nativeEvent }) => {
              // The place has to be stored before showChosen reads it.
              places.current.set(subject.id, nativeEvent.layout.x);
              if (subject.id === selectedSubject.id) showChosen();
            }}
          >
            <SubjectButton
              subject={subject}
              selected={subject.id === selectedSubject.id}
              onPress={() => choose(subject, "COMM_THEME_BTN")}
            />
          </View>
        ))}
      </ScrollView>
      <SubjectMoreSheet
        ref={sheet}
        visibleAllButton
        visibleErrorReportButton
        selectedSubjectId={selectedSubject.id}
        select={(subject) => choose(subject, "COMM_THEME_MODAL_BTN")}
      />
    </>
  );
};

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { paddingTop: 12, paddingHorizontal: START },
  menu: {
    alignItems: "center",
    justifyContent: "center",
    width: 34,
    height: 34,
    marginRight: 6,
    borderWidth: 1,
    borderColor: colors.GRAY3,
    borderRadius: 17,
  },
});
