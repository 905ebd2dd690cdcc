/*
 * Shows the subjects from the community store as chips that wrap onto new lines, and hands the
 * pressed one to the owner. Which chip is selected is the owner's to keep: a press changes nothing
 * here until a new selectedSubjectId comes in.
 */
import { StyleSheet, View } from "react-native";

import type { CommunitySubjectRow } from "@/api";
import { SUBJECT_ALL_DATA, SUBJECT_ERROR_REPORT, useSubjects } from "@/stores/communityStore";

import { LoadFailure } from "../lists/LoadFailure";
import { SubjectButton } from "../primitives/SubjectButton";

export type SubjectButtonsProps = {
  /** Offers "all subjects" too. */
  visibleAllButton?: boolean;
  /** Offers the way to report an error too. */
  visibleErrorReportButton?: boolean;
  /**
   * Left out, it matches no subject, so no chip is marked.
   */
  selectedSubjectId?: number;
  onPress?: (subject: CommunitySubjectRow) => void;
};

/** The community's subjects, to choose one. */
export const SubjectButtons = ({
  visibleAllButton = false,
  visibleErrorReportButton = false,
  selectedSubjectId,
  onPress,
}: SubjectButtonsProps) => {
  const { subjects, isError, error, refetch } = useSubjects();
  // The two special entries are in the same list as the real subjects and are told apart by id.
  // Each is dropped unless its flag asks for it, and the order stays that of the store.
  const offered = subjects.filter(({ id }) => {
    if (id === SUBJECT_ALL_DATA.id) return visibleAllButton;
    if (id === SUBJECT_ERROR_REPORT.id) return visibleErrorReportButton;
    return true;
  });
  // A failure is added below the chips and doesn't replace them, so subjects that are already
  // there can still be chosen.
  return (
    <>
      <View style={styles.chips}>
        {offered.map((subject) => (
          <SubjectButton
            key={subject.id}
            subject={subject}
            selected={subject.id === selectedSubjectId}
            onPress={onPress}
          />
        ))}
      </View>
      {isError && <LoadFailure failure={error} onRetry={refetch} />}
    </>
  );
};

const styles = StyleSheet.create({ chips: { flexDirection: "row", flexWrap: "wrap" } });
