/*
 * Shows a short preview of mission comments on the home tab, with ways to write one, to reply and
 * to open the full list. The query result feeds the rows, and the menu and photos of a row open
 * through a single `MissionCommentTools` at the bottom, reached by a ref instead of state. Signing
 * in or out changes both the request and its cache key. A parent can load the rows again through
 * the `refetch` handle.
 */
import { type Ref, useImperativeHandle, useRef } from "react";
import { StyleSheet, View } from "react-native";

import { customHomeEventCategories as events, sendClick } from "@/analytics";
import { requestFetchMissionComments, requestFetchMissionCommentsWithCustomer } from "@/api";
import {
  Button,
  ChatBanner,
  Icon,
  LoadFailure,
  MissionCommentItem,
  MissionCommentTools,
  type MissionCommentToolsHandle,
  Pressable,
  Typography,
} from "@/components";
import { colors, strings } from "@/constants";
import { useAuthCheckNavigation } from "@/hooks";
import { queryKeys, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

import { Panel } from "./Panel";

/**
 * Serves as the page size and marks the last row: with 3, rows 0 and 1 get a line below them and
 * row 2 gets none.
 */
const SHOWN = 3;
const MINUTE = 60_000;

/** The newest mission comments. */
export const Community = ({ ref }: { ref?: Ref<{ refetch: () => Promise<unknown> }> }) => {
  const navigation = useAuthCheckNavigation();
  const isMember = useUserStore(({ user }) => !!user);
  const { data, error, refetch } = useServerQuery({
    key: [isMember ? queryKeys.missionCommentsWithCustomer : queryKeys.missionComments, { pageSize: SHOWN }],
    // The request follows the same flag as the key, so the answer for a guest and the one for a
    // customer lie in separate cache entries and neither is shown in place of the other.
    queryFn: () =>
      (isMember ? requestFetchMissionCommentsWithCustomer : requestFetchMissionComments)({ pageSize: SHOWN }),
    retry: false,
    staleTime: MINUTE,
    gcTime: MINUTE,
  });
  useImperativeHandle(ref, () => ({ refetch }), [refetch]);
  const tools = useRef<MissionCommentToolsHandle>(null);
  // Empty while loading and after a failure, so the banner and the buttons still stand without
  // rows.
  const rows = data?.rows ?? [];

  return (
    <View>
      <View style={styles.heading}>
        <Typography variant="H5_B" color="GRAY11">
          커뮤니티
        </Typography>
        <Pressable
          onPress={() => {
            sendClick(events.HOME_COMMUNITY_WRITE_BTN);
            navigation.navigate("InputComment");
          }}
          style={styles.write}
        >
          <Icon name="PENCIL" size={20} />
          <Typography variant="BODY7" color="GRAY8">
            글쓰기
          </Typography>
        </Pressable>
      </View>
      <Panel style={styles.panel}>
        <ChatBanner onPress={() => sendClick(events.HOME_COMMUNITY_ERROR_BTN)} />
        {!data && error && <LoadFailure failure={error} onRetry={refetch} />}
        {rows.map((comment, index) => (
          <View key={comment.id} style={index < SHOWN - 1 && styles.line}>
            <MissionCommentItem
              comment={comment}
              onPressMore={() => {
                sendClick(events.HOME_COMMUNITY_MENU_BTN);
                // One set of tools serves all rows, so the comment has to be passed along with the
                // tap.
                tools.current?.openMenu(comment);
              }}
              onPressReply={() => navigation.navigate("CommunityReply", { id: comment.id })}
              onPressMedia={(mediaId) => tools.current?.openPhotos(comment, mediaId)}
            />
          </View>
        ))}
        <Button
          label="전체 글 보기"
          type="solid-light-gray"
          size="H_48"
          onPress={() => {
            sendClick(events.HOME_COMMUNITY_ALL_BTN);
            navigation.navigate("CommunityList", { previous: "Home" });
          }}
          style={styles.all}
        />
      </Panel>
      <MissionCommentTools ref={tools} deletedMessage={strings.COMPLETE_DELETE_MESSAGE} />
    </View>
  );
};

const styles = StyleSheet.create({
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  write: { flexDirection: "row", alignItems: "center", gap: 4, minHeight: 44 },
  panel: { overflow: "hidden" },
  line: { borderBottomWidth: 1, borderBottomColor: colors.GRAY3 },
  all: { margin: 20 },
});
