/*
 * Fetches the community's subjects into the query cache and keeps the selected one in a store. The
 * hook and the store's refetch share one query, so a list fetched by either serves both, while the
 * selection is separate and a new list leaves it as it is.
 */
import { create } from "zustand";

import { type CommunitySubjectRow, requestFetchCommunitySubjects } from "@/api";
import { queryClient, useServerQuery } from "@/query";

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

const subjectsQuery = {
  queryKey: ["requestFetchCommunitySubjects"],
  queryFn: async () => {
    const { rows } = await requestFetchCommunitySubjects();
    // Rows with sorting 30 and 10 come as all, 10, 30, error report: the fixed two are placed by
    // hand, whatever their own sorting.
    return [SUBJECT_ALL_DATA, ...rows.sort((one, other) => one.sorting - other.sorting), SUBJECT_ERROR_REPORT];
  },
};

const fixedSubjects = [SUBJECT_ALL_DATA, SUBJECT_ERROR_REPORT];
const noSubjects: CommunitySubjectRow[] = [];

/** The community's subjects between the two fixed ones; these alone while the service doesn't tell them. */
export const useSubjects = () => {
  const { queryKey: key, queryFn } = subjectsQuery;
  const { data, isError, error, refetch } = useServerQuery({ key, queryFn, staleTime: Infinity });
  // A list that was once fetched stays on show even when a later fetch fails.
  return { subjects: data ?? (isError ? fixedSubjects : noSubjects), isError, error, refetch };
};

type CommunityState = {
  selectedSubject: CommunitySubjectRow;
  setSelectedSubject: (selectedSubject: CommunitySubjectRow) => void;
  /** Never fails. */
  refetchSubjects: () => Promise<void>;
};

export const useCommunityStore = create<CommunityState>()((set) => ({
  selectedSubject: SUBJECT_ALL_DATA,
  setSelectedSubject: (selectedSubject) => set({ selectedSubject }),
  // The hook's endless staleTime isn't passed here, so the client's default decides whether the
  // service is asked.
  refetchSubjects: () => queryClient.prefetchQuery(subjectsQuery),
}));
