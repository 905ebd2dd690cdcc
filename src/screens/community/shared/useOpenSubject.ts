import { requestFetchCommunitySubjects } from "@/api";
import { useScreenNavigation } from "@/navigation";
import { closePlaces } from "@/stores";

/** Leads to the community tab with a subject chosen; without an answer, to the tab as it is. */
export const useOpenSubject = () => {
  const navigation = useScreenNavigation();
  return async (title: string) => {
    const { rows } = await requestFetchCommunitySubjects().catch(() => ({ rows: [] }));
    // Somebody may have gone elsewhere meanwhile.
    if (!navigation.isFocused()) return;
    const subject = rows.find((row) => row.title === title);
    closePlaces();
    navigation.navigate("MainTab", { screen: "Community", params: { subject } });
  };
};
