import { useScreenNavigation } from "@/navigation";
import { closePlaces, useSubjects } from "@/stores";

/** Leads to the community tab with a subject chosen; to the tab as it is while the subjects aren't known. */
export const useOpenSubject = () => {
  const navigation = useScreenNavigation();
  const { subjects } = useSubjects();
  return (title?: string) => {
    const subject = subjects.find((row) => row.title === title);
    closePlaces();
    navigation.navigate("MainTab", { screen: "Community", params: { subject } });
  };
};
