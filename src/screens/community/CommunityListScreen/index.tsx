/*
 * Shows mission comments page by page, either everybody's or the user's own, depending on how the
 * screen was reached. The same request serves both; a customer id narrows it to one writer. Rows
 * report presses to analytics and leave the menu and the photo view to one shared
 * `MissionCommentTools`, reached through a ref. The list is also hooked up to reload when the
 * screen gets focus.
 */
import { useEffect, useLayoutEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";

import { customCommunityEventCategories as events, sendClick, sendView } from "@/analytics";
import { requestFetchMissionCommentsWithCustomer } from "@/api";
import {
  ChatBanner,
  HeaderAction,
  MissionCommentItem,
  MissionCommentTools,
  type MissionCommentToolsHandle,
  PagedList,
  Placeholder,
  SafeAreaView,
} from "@/components";
import { colors, strings } from "@/constants";
import { useDialog, useReloadOnFocus } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { queryKeys, usePagedQuery } from "@/query";
import { isMember, useUserStore } from "@/stores";

/** As much of a text as an event tells. */
const labelOf = ({ body }: { body: string }) => ({ label: body.slice(0, 10) });

/** What people tell about missions, or what the user has written of that. */
export default function CommunityListScreen() {
  const navigation = useScreenNavigation();
  const myId = useUserStore(({ user }) => user?.id);
  // Both conditions are needed. Somebody without a user id who arrives from "More" gets the common
  // list, with its title and its write button.
  const isMine = useScreenRoute<"CommunityList">().params?.previous === "More" && myId !== undefined;
  const customerId = isMine ? myId : undefined;
  const { tellFailure } = useDialog();
  // The two lists have separate keys, so pages of one are never shown as the other's. `customerId`
  // is undefined for the common list.
  const comments = usePagedQuery({
    key: isMine ? queryKeys.missionCommentsWithCustomer : queryKeys.missionComments,
    queryFn: (page) => requestFetchMissionCommentsWithCustomer({ page, customerId }),
    retry: false,
    onFailed: tellFailure,
  });
  useReloadOnFocus(comments.refetch);
  const tools = useRef<MissionCommentToolsHandle>(null);

  useEffect(() => sendView(events.COMMUNITY), []);
  useLayoutEffect(() => {
    // The click is counted before membership is checked, so presses by people who aren't members
    // are recorded too. Membership is read at the moment of the press, not when the header is set.
    const write = () => {
      sendClick(events.COMMUNITY_POST_BTN);
      if (isMember()) navigation.navigate("InputComment");
    };
    // The user's own list has no write action: `headerRight` is set to undefined outright, which
    // also clears a button set earlier if `isMine` changes.
    navigation.setOptions({
      title: isMine ? strings.WHAT_I_WROTE : "커뮤니티",
      headerRight: isMine ? undefined : () => <HeaderAction label={strings.WRITING} isEnabled onPress={write} />,
    });
  }, [isMine, navigation]);

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <ChatBanner onPress={() => sendClick(events.COMMUNITY_ERROR_BTN)} />
      <PagedList
        query={comments}
        empty={<Placeholder prefix="목록" />}
        onEndReachedThreshold={0.5}
        renderItem={({ item, index }) => (
          <>
            {index > 0 && <View style={styles.line} />}
            <MissionCommentItem
              comment={item}
              onPressLike={() => sendClick(events.COMMUNITY_POSTING_LIKE_BTN, labelOf(item))}
              onPressMore={() => tools.current?.openMenu(item)}
              onPressReply={() => {
                sendClick(events.COMMUNITY_POSTING_COMMENT_BTN, labelOf(item));
                navigation.navigate("CommunityReply", { id: item.id });
              }}
              onPressMedia={(mediaId) => tools.current?.openPhotos(item, mediaId)}
            />
          </>
        )}
      />
      <MissionCommentTools
        ref={tools}
        onChoose={(comment) => sendClick(events.COMMUNITY_POSTING_DETAIL_BTN, labelOf(comment))}
        deletedMessage={strings.COMPLETE_DELETE_MESSAGE}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ line: { height: 1, marginHorizontal: 20, backgroundColor: colors.GRAY3 } });
