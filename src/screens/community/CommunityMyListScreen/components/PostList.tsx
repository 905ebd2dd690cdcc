/*
 * Lists posts of one kind, chosen by `kind`, and opens the one that is pressed. The kind picks the
 * filters, the text for an empty list and the name under which `useOwnEntries` is asked for the
 * entries. `isShown` is handed on to that hook.
 */
import { StyleSheet, View } from "react-native";

import type { PostFilters, PostListRow } from "@/api";
import { CommunityPostCard, PagedList } from "@/components";
import { colors } from "@/constants";
import { useEvent } from "@/hooks";
import { useScreenNavigation } from "@/navigation";

import { Empty } from "./Empty";
import { useOwnEntries } from "./useOwnEntries";

type Kind = "COMMUNITY" | "PERSONAL_SPOT" | "STATION" | "BOOKMARK";

/**
 * Typed as a full record, so a new kind won't compile without its filters. BOOKMARK alone leaves
 * out `isMyPost`, as saved posts may be by others.
 */
const filters: Record<Kind, PostFilters> = {
  COMMUNITY: { depth: 1, isMyPost: true },
  PERSONAL_SPOT: { postLocationEnum: "PERSONAL_SPOT", isMyPost: true },
  STATION: { postLocationEnum: "STATION", isMyPost: true },
  BOOKMARK: { isScrap: true },
};

/**
 * Partial on purpose: COMMUNITY and STATION have no entry and fall back to the general text in
 * `PostList`.
 */
const emptyTexts: Partial<Record<Kind, string>> = {
  PERSONAL_SPOT: "내 스팟에 작성한 글이 없어요",
  BOOKMARK: "내가 저장한 글이 없어요",
};

export const PostList = ({ kind, isShown }: { kind: Kind; isShown: boolean }) => {
  const navigation = useScreenNavigation();
  const posts = useOwnEntries(kind, filters[kind], isShown);
  const openPost = useEvent(({ id }: PostListRow) => navigation.navigate("Post", { id }));
  return (
    <PagedList
      query={posts}
      empty={<Empty text={emptyTexts[kind] ?? "커뮤니티에 작성한 글이 없어요"} />}
      renderItem={({ item, index }) => (
        <View style={index > 0 && styles.next}>
          <CommunityPostCard post={item} size="large" onPress={openPost} style={styles.card} />
        </View>
      )}
      contentContainerStyle={styles.list}
    />
  );
};

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20, paddingBottom: 40 },
  card: { paddingVertical: 24 },
  next: { borderTopWidth: 1, borderTopColor: colors.GRAY3 },
});
