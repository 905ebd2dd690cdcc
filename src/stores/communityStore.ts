import { create } from "zustand";

import { type CommunitySubjectRow, requestFetchCommunitySubjects } from "@/api";

const fixedSubject = (id: number, title: string, text: string): CommunitySubjectRow => ({
  id,
  title,
  text,
  viewable: true,
  iconType: "NONE",
  isHighlighted: false,
  isHotSubject: false,
  sorting: 9999,
});

/** Stands for all subjects. */
export const SUBJECT_ALL_DATA = fixedSubject(0, "전체", "전체 버튼");
/** Shows how to reach us instead of posts. */
export const SUBJECT_ERROR_REPORT = fixedSubject(-1, "오류제보", "오류제보 버튼");

type CommunityState = {
  subjects: CommunitySubjectRow[];
  selectedSubject: CommunitySubjectRow;
  setSelectedSubject: (selectedSubject: CommunitySubjectRow) => void;
  refetchSubjects: () => Promise<void>;
};

const fetchSubjects = async (): Promise<CommunitySubjectRow[]> => {
  try {
    const { rows } = await requestFetchCommunitySubjects();
    return [...rows].sort((a, b) => a.sorting - b.sorting);
  } catch {
    return [];
  }
};

export const useCommunityStore = create<CommunityState>()((set) => ({
  subjects: [],
  selectedSubject: SUBJECT_ALL_DATA,
  setSelectedSubject: (selectedSubject) => set({ selectedSubject }),
  refetchSubjects: async () => {
    const subjects = await fetchSubjects();
    set({ subjects: [SUBJECT_ALL_DATA, ...subjects, SUBJECT_ERROR_REPORT] });
  },
}));
