/*
 * Shows a paged list of the user's own entries with one menu sheet shared by all rows. A row gets
 * a callback that opens the sheet for its entry, and the chosen action is passed to `onEdit` or
 * `onDelete` with that same entry. The list changes no data itself; that is left to the two
 * handlers.
 */
import { type ReactElement, useRef } from "react";
import { Image, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { PagedList, Typography } from "@/components";
import { colors } from "@/constants";
import { CommentMoreSheet, type CommentMoreSheetHandle } from "@/places/sections/comments";
import { isProvisional, type PagedRows } from "@/query";

type Props<Own> = {
  query: PagedRows<Own>;
  emptyText: string;
  /** `openMenu` offers to change it or to take it away. */
  renderItem: (own: Own, openMenu: () => void) => ReactElement;
  onEdit: (own: Own) => unknown;
  onDelete: (own: Own) => unknown;
};

/** What the user has written at one kind of place. */
export const OwnList = <Own extends { id: number }>({ query, emptyText, renderItem, onEdit, onDelete }: Props<Own>) => {
  const menu = useRef<CommentMoreSheetHandle>(null);
  const openMenu = async (own: Own) => {
    // An entry with a provisional id gets no menu, so neither handler is ever called with such an
    // id.
    if (isProvisional(own.id)) return;
    // The closure holds on to `own` while the sheet is open, so the answer applies to the row that
    // asked even though the sheet is shared. Any result other than the two actions, or a sheet
    // that isn't mounted, does nothing.
    const action = await menu.current?.show();
    if (action === "Edit") onEdit(own);
    if (action === "Delete") onDelete(own);
  };
  return (
    <View style={styles.screen}>
      <PagedList
        query={query}
        empty={<Empty text={emptyText} />}
        renderItem={({ item, index }) => (
          <View style={[styles.row, index > 0 && styles.next]}>{renderItem(item, () => openMenu(item))}</View>
        )}
        contentContainerStyle={styles.list}
      />
      <CommentMoreSheet ref={menu} />
    </View>
  );
};

const Empty = ({ text }: { text: string }) => (
  <View style={styles.empty}>
    <Image source={images.MAIN_CHARACTER_PLACEHOLDER} style={styles.character} />
    <Typography variant="BODY5" color="GRAY7" textAlign="center" mt={12}>
      {text}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  list: { paddingHorizontal: 20, paddingBottom: 40 },
  row: { gap: 12, paddingVertical: 24 },
  next: { borderTopWidth: 1, borderTopColor: colors.GRAY3 },
  empty: { flex: 1, alignItems: "center", justifyContent: "center" },
  character: { width: 100, height: 100 },
});
