/*
 * Shows one story with its comments, a field to write another, and a shared menu to delete, report
 * or edit either. Story and comments come from useCommunityStory, while useComment drives the
 * reply bar. A deletion goes to the service first and then changes the cached data, so the page
 * follows without being read again. The page needs a story to draw; without one it shows the
 * waiting or failure view.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import {
  type NeighborhoodCommentRow,
  type NeighborhoodRow,
  requestDeleteComment,
  requestDeleteNeighborhoodCommunity,
} from "@/api";
import {
  BusyCover,
  CommunityMoreSheet,
  type CommunityMoreSheetHandle,
  type ItemAction,
  KeyboardSpacer,
  LoadingOrFailure,
  PagedList,
  ReplyBar,
  SafeAreaView,
  Typography,
} from "@/components";
import { colors } from "@/constants";
import { useEvent, useSending } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { changeWriting, isProvisional } from "@/query";
import { isMember } from "@/stores";

import { ShortComment } from "../shared/ShortComment";
import { ListHeader } from "./components/ListHeader";
import { countComment, useComment } from "./useComment";
import { useCommunityStory } from "./useCommunityStory";

/**
 * What the menu can be opened for; act tells the two apart by the "topic" field, so that field
 * must stay out of comments.
 */
type Entry = NeighborhoodRow | NeighborhoodCommentRow;

/** A story of the neighbourhood with its comments, and the field to add one. */
export default function CommunityStoryScreen() {
  const navigation = useScreenNavigation();
  const { neighborhoodStoryId } = useScreenRoute<"CommunityStory">().params;
  const { story, failure, refetchStory, comments, reload } = useCommunityStory({ neighborhoodStoryId });
  // isGone is also true while the story is still loading, not just after it was removed.
  const comment = useComment(neighborhoodStoryId, { isGone: !story });
  const menu = useRef<CommunityMoreSheetHandle<Entry>>(null);
  const { isSending, send } = useSending();

  // An entry with a provisional id gets no menu, because the menu's actions send that id to the
  // service.
  const openMenu = useEvent((entry: Entry) => {
    if (isMember() && !isProvisional(entry.id)) menu.current?.expand(entry);
  });
  /** The page closes once the service says that the story isn't there any more. */
  const [isRemoved, setIsRemoved] = useState(false);
  // If the request fails, the await throws and neither the cached story nor isRemoved is touched,
  // so the page stays as it was.
  const removeStory = async ({ id }: NeighborhoodRow) => {
    await requestDeleteNeighborhoodCommunity(id);
    changeWriting("story", id, () => undefined);
    setIsRemoved(true);
  };
  const removeComment = async ({ id }: NeighborhoodCommentRow) => {
    await requestDeleteComment(id);
    changeWriting("storyComment", id, () => undefined);
    // Comes after the deletion for the same reason: a failed one must not lower the count. A story
    // with 5 comments then shows 4.
    countComment(neighborhoodStoryId, -1);
  };
  const act = (entry: Entry, action: ItemAction) => {
    // The menu closes before the action starts, so it doesn't lie over the next screen or the
    // cover shown while sending.
    menu.current?.close();
    // Comments have no topic.
    const isStory = "topic" in entry;
    // Deletions run through send, whose isSending puts the cover over the page.
    if (action === "Delete") return send(() => (isStory ? removeStory(entry) : removeComment(entry)));
    if (action === "Report") {
      navigation.navigate("Report", isStory ? { id: entry.id, isNeighborhoodCommunity: true } : { id: entry.id });
    } else if (isStory) {
      // "as const" keeps the literal types of the two names, which would otherwise widen to string
      // and no longer fit the route's params.
      const params = { type: "Story", previous: "CommunityStory", neighborhoodCommunity: entry } as const;
      navigation.navigate("UpdateCommunity", params);
    } else navigation.navigate("UpdateCommunityComment", { comment: entry });
  };

  // A failure replaces the page only when there is no story; one that was already read stays on
  // screen if a later read fails.
  if (!story || isRemoved) {
    return <LoadingOrFailure failure={failure} onRetry={refetchStory} style={styles.wait} />;
  }
  // The spread comes first, so that reload replaces the comments' own refetch. The line is drawn
  // above each comment but the first, as the header ends with a border of its own. With taps
  // "handled", the buttons in the list react at the first touch while the keyboard is open.
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <PagedList
        query={{ ...comments, refetch: reload }}
        ListHeaderComponent={<ListHeader story={story} onPressMoreButton={openMenu} />}
        empty={
          <Typography variant="BODY5" color="GRAY7" textAlign="center" my={40}>
            첫번째 댓글을 남겨 보세요
          </Typography>
        }
        renderItem={({ item, index }) => (
          <>
            {index > 0 && <View style={styles.line} />}
            <ShortComment
              writer={item.customer ?? undefined}
              pictureUrl={item.customer?.profileMedia?.largeFullUrl}
              createdAt={item.createdAt}
              onPressMore={() => openMenu(item)}
            >
              <Typography variant="BODY6" color="GRAY11">
                {item.description}
              </Typography>
            </ShortComment>
          </>
        )}
        keyboardShouldPersistTaps="handled"
      />
      <ReplyBar reply={comment} placeholder="댓글을 입력해주세요." style={styles.bar} />
      <KeyboardSpacer offsetBottom={0} />
      <CommunityMoreSheet ref={menu} onAction={act} />
      {isSending && <BusyCover />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  wait: { flex: 1, justifyContent: "center", backgroundColor: colors.WHITE },
  line: { height: 1, marginHorizontal: 20, backgroundColor: colors.GRAY3 },
  bar: { borderTopWidth: 1, borderTopColor: colors.GRAY3 },
});
