/*
 * Lists one hot post for each subject, with the subject's title in front of the post's first line.
 * HotLine gets a subject object even for a post that has none, so it draws the badge and not the
 * hot pill. The block is left out once a read has ended empty.
 */
import { StyleSheet } from "react-native";

import { customRenewalCommunityEventCategories as events, sendClick } from "@/analytics";
import { colors } from "@/constants";
import { queryKeys } from "@/query";

import { fetchHotPostsOfSubject } from "../../shared/reading";
import { HotBlock } from "./HotBlock";
import { HotLine } from "./HotLine";
import { useHotPosts } from "./hotPosts";

/** The hottest post of each subject. */
export const HotPostsOfSubject = () => {
  // The key begins like those of the other hot blocks, and the screen's refresh finds them all by
  // that first part.
  const { rows, isFetching, openPost } = useHotPosts([queryKeys.hotPosts, "ofSubject"], () => fetchHotPostsOfSubject());
  if (!isFetching && rows.length === 0) return null;
  return (
    <HotBlock title="주제별 이야기" isFetching={isFetching} usualHeight={368} boxStyle={styles.box}>
      {rows.map(({ id, body, postSubject }) => (
        <HotLine
          key={id}
          subject={{ title: postSubject?.title }}
          body={body}
          onPress={() => {
            openPost(id);
            sendClick(events.COMM_HOME_THEME_TRENDING_BTN, { label: postSubject?.title });
          }}
        />
      ))}
    </HotBlock>
  );
};

const styles = StyleSheet.create({
  box: {
    marginHorizontal: 20,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: colors.GRAY1,
  },
});
