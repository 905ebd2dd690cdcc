/*
 * Shows the hot posts of the chosen subject and opens the one that is pressed. Each subject has
 * its own place in the query cache, because the key holds its id. The block is left out once a
 * read has ended without rows.
 */
import { StyleSheet } from "react-native";

import { customRenewalCommunityEventCategories as events, sendClick } from "@/analytics";
import { colors } from "@/constants";
import { queryKeys } from "@/query";

import { labelOf } from "../../shared/labelOf";
import { fetchHotPosts } from "../../shared/reading";
import { HotBlock } from "./HotBlock";
import { HotLine } from "./HotLine";
import { useHotPosts } from "./hotPosts";

/** What is read most right now, in the chosen subject; 0 stands for all of them. */
export const HotPostsCurrent = ({ subjectId }: { subjectId: number }) => {
  const key = [queryKeys.hotPosts, "current", subjectId];
  // The id 0 is falsy and goes out as undefined, so 0 asks across all subjects while 7 asks for
  // subject 7.
  const { rows, isFetching, openPost } = useHotPosts(key, () => fetchHotPosts(subjectId || undefined));
  if (!isFetching && rows.length === 0) return null;
  return (
    <HotBlock
      title="실시간 인기글"
      isFetching={isFetching}
      usualHeight={148}
      style={styles.first}
      boxStyle={styles.box}
    >
      {rows.map(({ id, body }) => (
        <HotLine
          key={id}
          body={body}
          onPress={() => {
            // The event carries a label made from the body, since the rows here show no subject.
            openPost(id);
            sendClick(events.COMM_HOME_TRENDING_BTN, { label: labelOf(body) });
          }}
        />
      ))}
    </HotBlock>
  );
};

const styles = StyleSheet.create({
  first: { marginTop: 12 },
  box: {
    marginHorizontal: 20,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: colors.PLUS1,
  },
});
