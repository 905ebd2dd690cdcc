/*
 * Draws the community tab as a single paged list, with the subjects and the hot blocks as its
 * header. The subject chosen in the store decides everything else: which posts are read, which
 * blocks appear and what the writing button passes on. Routes, the row and its sheet all change
 * that one store value. The error report subject uses the same list, but with a fixed empty query,
 * so it shows its own content and reads no posts.
 */
import { useBottomTabBarHeight } from "@react-navigation/bottom-tabs";
import { type RouteProp, useFocusEffect, useRoute } from "@react-navigation/native";
import { useEffect, useLayoutEffect, useRef } from "react";
import { type FlatList, StyleSheet, View } from "react-native";

import { customRenewalCommunityEventCategories as events, sendClick, sendView } from "@/analytics";
import type { PostListRow } from "@/api";
import { CommunityPostCard, PagedList, Placeholder, SectionBoundary, Typography } from "@/components";
import { colors } from "@/constants";
import { useEvent } from "@/hooks";
import { type TabParams, useScreenNavigation } from "@/navigation";
import { queryClient, queryKeys, readAnew, usePagedQuery } from "@/query";
import { SUBJECT_ALL_DATA, SUBJECT_ERROR_REPORT, useCommunityStore } from "@/stores";

import { labelOf } from "../shared/labelOf";
import { fetchPosts } from "../shared/reading";
import { ErrorReport } from "./components/ErrorReport";
import { HotPostsCurrent } from "./components/HotPostsCurrent";
import { HotPostsOfSubject } from "./components/HotPostsOfSubject";
import { HotPostsWeekly } from "./components/HotPostsWeekly";
import { SubjectRow } from "./components/SubjectRow";
import { SuggestionPosts } from "./components/SuggestionPosts";
import { WritingButton } from "./components/WritingButton";

/** The post after which the service's suggestions stand. */
const BEFORE_SUGGESTIONS = 4;

/** The list under "오류제보", which never asks the service for anything. */
const noPosts = {
  rows: [],
  isPending: false,
  isError: false,
  hasNextPage: false,
  // Answers as a read that went well, so refreshing the list under this subject works without a
  // request.
  refetch: () => Promise.resolve({ isError: false }),
};

/** The neighbourhood's talk: hot posts, and all posts of the chosen subject. */
export default function CommunityScreen() {
  const { params } = useRoute<RouteProp<TabParams, "Community">>();
  const navigation = useScreenNavigation();
  const tabBarHeight = useBottomTabBarHeight();
  const list = useRef<FlatList<PostListRow>>(null);
  const { selectedSubject: subject, setSelectedSubject, refetchSubjects } = useCommunityStore();
  const isAll = subject.id === SUBJECT_ALL_DATA.id;
  const isErrorReport = subject.id === SUBJECT_ERROR_REPORT.id;

  // Every opening brings an object of its own, also with the subject of the last one.
  useLayoutEffect(() => {
    // A layout effect runs before the frame is painted, so the route's subject is taken over
    // before the previous one shows. Params without a subject leave the choice as it is.
    if (params?.subject) setSelectedSubject(params.subject);
  }, [params, setSelectedSubject]);

  // The list stays mounted when the subject changes, so it would otherwise keep the offset reached
  // in the last subject.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [subject.id]);

  // The subject's id is part of the key, which keeps the pages of each subject apart. Under the
  // error report the query is switched off here, and its refetch must be avoided as well, since
  // disabling a query doesn't stop a refetch by hand.
  const posts = usePagedQuery({
    key: [...queryKeys.posts, subject.id],
    pageSize: 10,
    queryFn: (page, pageSize) => fetchPosts({ page, pageSize, postSubjectId: subject.id }),
    enabled: !isErrorReport,
    retry: false,
  });

  // useFocusEffect runs its callback again when it gets a new function. A plain inline one would
  // report a view at each render, so the callback goes through useEvent.
  const takeFocus = useEvent(() => {
    sendView(events.COMM_HOME);
    if (!isErrorReport) readAnew(posts.refetch);
  });
  useFocusEffect(takeFocus);

  // Refreshes what the paged query doesn't cover. The first part of the key matches all the hot
  // blocks, and "active" limits it to those on screen, so the blocks shown only under all subjects
  // aren't read while another one is chosen.
  const refreshRest = () =>
    Promise.all([queryClient.refetchQueries({ queryKey: [queryKeys.hotPosts], type: "active" }), refetchSubjects()]);

  const openPost = useEvent(({ id, body }: PostListRow) => {
    navigation.navigate("Post", { id });
    sendClick(events.COMM_HOME_LIST_BTN, { label: labelOf(body) });
  });

  // For the error report noPosts is spread last, so that it overrides what the switched-off query
  // says. Suggestions follow index 4, the fifth post, and a list with fewer posts has none. The
  // mark of a pinned post is shown only within a subject, not among all posts. Each header block
  // has a boundary of its own, so that one that fails to draw doesn't take the list with it.
  return (
    <View style={styles.screen}>
      <PagedList
        ref={list}
        query={isErrorReport ? { ...posts, ...noPosts } : posts}
        empty={isErrorReport ? <ErrorReport /> : <Placeholder />}
        onRefresh={refreshRest}
        renderItem={({ item, index }) => (
          <>
            <CommunityPostCard
              post={item}
              size="large"
              isTopFixed={item.isTopFixed && !isAll}
              onPress={openPost}
              style={styles.post}
            />
            {isAll && index === BEFORE_SUGGESTIONS ? (
              <SectionBoundary>
                <SuggestionPosts />
              </SectionBoundary>
            ) : (
              <View style={styles.line} />
            )}
          </>
        )}
        ListHeaderComponent={
          <>
            <SubjectRow />
            {!isErrorReport && (
              <>
                <SectionBoundary>
                  <HotPostsCurrent subjectId={subject.id} />
                </SectionBoundary>
                <SectionBoundary>{isAll && <HotPostsOfSubject />}</SectionBoundary>
                <SectionBoundary>{isAll && <HotPostsWeekly />}</SectionBoundary>
                <Typography variant="H5_B" color="GRAY11" accessibilityRole="header" style={styles.heading}>
                  {isAll ? "전체 글" : `${subject.title} 최신글`}
                </Typography>
              </>
            )}
          </>
        }
        // Cards with photos take long to draw: few at a time leave the finger its frames.
        maxToRenderPerBatch={2}
        updateCellsBatchingPeriod={16}
        windowSize={9}
        contentContainerStyle={{ paddingBottom: tabBarHeight + 20 }}
      />
      {!isErrorReport && <WritingButton subject={isAll ? undefined : subject} bottom={tabBarHeight + 36} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  heading: { marginTop: 32, paddingHorizontal: 20 },
  post: { paddingVertical: 24, paddingHorizontal: 20 },
  line: { height: 1, marginHorizontal: 20, backgroundColor: colors.GRAY3 },
});
