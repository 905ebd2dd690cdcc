/*
 * Lists what the user has written or saved, for the kind named by the route's pageType. COMMUNITY
 * splits into a post tab and a comment tab, and each list is told whether its page is on show. The
 * other kinds have a single post list, which counts as shown all the time.
 */
import { useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { TabPages } from "@/components";
import { colors } from "@/constants";
import { useScreenNavigation, useScreenRoute } from "@/navigation";

import { CommentList } from "./components/CommentList";
import { PostList } from "./components/PostList";

const titles = {
  COMMUNITY: "커뮤니티 작성글",
  PERSONAL_SPOT: "내 스팟 작성글",
  STATION: "스테이션 작성글",
  BOOKMARK: "내가 저장한 글",
};

const tabs = [
  { key: "POST", title: "게시글" },
  { key: "COMMENT", title: "댓글" },
];

/** One kind of what the user has written or saved. */
export default function CommunityMyListScreen() {
  const navigation = useScreenNavigation();
  const { pageType = "COMMUNITY" } = useScreenRoute<"CommunityMyList">().params ?? {};
  // A pageType without a title falls back to COMMUNITY, so the header has a title to show.
  const kind = pageType in titles ? pageType : "COMMUNITY";
  const [tab, setTab] = useState(0);
  // A layout effect sets the title before the screen is painted.
  useLayoutEffect(() => navigation.setOptions({ title: titles[kind] }), [kind, navigation]);
  return (
    <View style={styles.screen}>
      {kind === "COMMUNITY" ? (
        <TabPages
          tabs={tabs}
          index={tab}
          onChangeIndex={setTab}
          lineHeight={2}
          renderPage={({ key }, isShown) =>
            key === "POST" ? <PostList kind={kind} isShown={isShown} /> : <CommentList isShown={isShown} />
          }
        />
      ) : (
        <PostList kind={kind} isShown />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.WHITE } });
