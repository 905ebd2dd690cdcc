/*
 * Builds a bottom sheet whose rows depend on who wrote the entry and whether it is a post. The
 * caller opens it through the ref with a Target, which carries both the entry and the callback, so
 * one sheet can serve a post and its comments. A press hands the chosen action to that callback;
 * nothing is carried out here, and the sheet isn't closed here either.
 */
import type { Ref } from "react";
import { StyleSheet, TouchableOpacity } from "react-native";

import type { IconName } from "@/assets";
import { BottomSheetModal, Icon, type SheetModalHandle, Typography, useBottomSpace } from "@/components";
import type { Post } from "@/models";
import { useUserStore } from "@/stores";

export type PostAction = "edit" | "delete" | "report" | "scrap" | "share";

type Target = { post: Post | Post.ChildPost; onAction: (action: PostAction) => void };
export type ActionSheetHandle = SheetModalHandle<Target>;

type Row = { action: PostAction; icon: IconName; label: string };

/**
 * The first group depends on the writer, the second on the type. One's own post gets edit, delete,
 * scrap and share; somebody else's comment gets report alone. An action appears at most once, so
 * it can serve as the React key.
 */
const rowsFor = (post: Post | Post.ChildPost, userId: number): Row[] => [
  ...(post.customer.id === userId
    ? ([
        { action: "edit", icon: "PENCIL", label: "수정하기" },
        { action: "delete", icon: "TRASH", label: "삭제하기" },
      ] as const)
    : ([{ action: "report", icon: "WARNING", label: "신고하기" }] as const)),
  ...(post.type === "POST"
    ? ([
        { action: "scrap", icon: "BOOKMARK", label: post.postScrap ? "저장 취소하기" : "저장하기" },
        { action: "share", icon: "SHARE", label: "공유하기" },
      ] as const)
    : []),
];

/** What a member can do with a post, a comment or a reply. */
export const ActionSheet = ({ ref }: { ref: Ref<ActionSheetHandle> }) => {
  const bottomSpace = useBottomSpace();
  // Without a user id there is no telling whose entry it is, so the sheet shows no rows.
  const userId = useUserStore(({ user }) => user?.id);
  return (
    <BottomSheetModal<Target>
      ref={ref}
      backdrop="dim"
      handleComponent={null}
      contentsContainerStyle={{ paddingTop: 12, paddingBottom: bottomSpace + 40 }}
    >
      {({ post, onAction }) =>
        userId !== undefined &&
        rowsFor(post, userId).map(({ action, icon, label }) => (
          <TouchableOpacity
            key={action}
            activeOpacity={0.5}
            onPress={() => onAction(action)}
            accessibilityRole="button"
            style={styles.row}
          >
            <Icon name={icon} />
            <Typography variant="H7_M" color="GRAY11" ml={10}>
              {label}
            </Typography>
          </TouchableOpacity>
        ))
      }
    </BottomSheetModal>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingVertical: 16, paddingHorizontal: 20 },
});
