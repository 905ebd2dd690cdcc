import { useScreenNavigation } from "@/navigation";
import { useServerQuery } from "@/query";

/** The list of a block; a failed read leaves the rows of the last answer, or none. */
export const useHotPosts = <Row>(key: readonly unknown[], queryFn: () => Promise<Row[]>) => {
  const navigation = useScreenNavigation();
  const { data: rows = [], isFetching, refetch } = useServerQuery({ key, queryFn, retry: false });
  return { rows, isFetching, refetch, openPost: (id: number) => navigation.navigate("Post", { id }) };
};
