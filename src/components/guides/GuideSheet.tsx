/*
 * Lays out one guide in a scrolling bottom sheet: picture, heading, rows with icons, and a footer
 * with the confirm button. The content arrives as a plain `Guide` object, so a further guide needs
 * data and no new layout. Opening and closing belong to whoever holds `ref`, which goes straight
 * to the modal; the button calls `onConfirm` and closes nothing by itself.
 */
import type { ReactNode, Ref } from "react";
import { Image, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { type IconName, type ImageName, images } from "@/assets";
import { type ColorName, colors, strings } from "@/constants";
import { openChat } from "@/stores/openChat";

import { UnorderedListItem } from "../lists/UnorderedListItem";
import { Button } from "../primitives/Button";
import { Icon } from "../primitives/Icon";
import { Pressable } from "../primitives/Pressable";
import { Typography } from "../primitives/Typography";
import { useBottomSpace } from "../primitives/useSafeAreaInsets";
import { BottomSheetModal, type SheetModalHandle } from "../sheets/BottomSheetModal";

export type Guide = {
  picture: ImageName;
  heading: string;
  /**
   * `text` is also the React key of its row, so two rows of one guide must not share it. `details`
   * goes under the text, in the same column beside the icon.
   */
  rows: { icon: IconName; iconColor?: ColorName; text: string; details?: ReactNode }[];
};

type Props = {
  ref?: Ref<SheetModalHandle>;
  guide: Guide;
  onConfirm?: () => void;
  /** Adds the grey section with these notes and the way to ask us. */
  notes?: string[];
};

/** Explains one feature at the moment the user asks. */
export const GuideSheet = ({ ref, guide, onConfirm, notes }: Props) => {
  const { top } = useSafeAreaInsets();
  // With notes the footer adds 20 to this: a bottom space of 34 becomes 54, and stays 34 without
  // them.
  const bottomSpace = useBottomSpace();
  // An empty `notes` array still counts as given: the footer gets its tint, the extra space and
  // the chat link, and just the list with its heading is left out.
  return (
    <BottomSheetModal ref={ref} backdrop="dim" isScrollable topInset={top} contentsContainerStyle={styles.sheet}>
      <View style={styles.guide}>
        <Image source={images[guide.picture]} style={styles.picture} />
        <Typography variant="H5_B" color="GRAY11" mt={24}>
          {guide.heading}
        </Typography>
        {guide.rows.map(({ icon, iconColor, text, details }) => (
          <View key={text} style={styles.row}>
            <Icon name={icon} color={iconColor} />
            <View style={styles.rowTexts}>
              <Typography variant="BODY5" color="GRAY8">
                {text}
              </Typography>
              {details}
            </View>
          </View>
        ))}
      </View>
      <View style={[styles.footer, notes && styles.notes, { paddingBottom: bottomSpace + (notes ? 20 : 0) }]}>
        {!!notes?.length && (
          <View style={styles.noteList}>
            <Typography variant="H7_M" color="GRAY11">
              유의사항
            </Typography>
            {notes.map((note) => (
              <UnorderedListItem key={note} label={note} labelStyle={{ color: colors.GRAY10 }} />
            ))}
          </View>
        )}
        {notes && <ChatLink />}
        <Button label={strings.SUBMIT} onPress={onConfirm} />
      </View>
    </BottomSheetModal>
  );
};

/**
 * `alignSelf` keeps the link as wide as its contents, so the empty room to its right takes no
 * presses.
 */
const ChatLink = () => (
  <Pressable onPress={openChat} accessibilityRole="link" style={styles.chat}>
    <Typography variant="BUTTON3" color="GRAY11">
      채팅 문의하기
    </Typography>
    <Icon name="CHEVRON_RIGHT" size={20} />
  </Pressable>
);

/**
 * The picture gets its height from its width by `aspectRatio`: 335 wide gives 120 high, 402 gives
 * 144. `rowTexts` flexes so that a long text wraps beside the icon instead of running out of the
 * row.
 */
const styles = StyleSheet.create({
  sheet: { paddingTop: 12 },
  guide: { paddingHorizontal: 20 },
  picture: { width: "100%", height: "auto", aspectRatio: 335 / 120, borderRadius: 12 },
  row: { flexDirection: "row", gap: 8, marginTop: 16 },
  rowTexts: { flex: 1 },
  footer: { marginTop: 32, paddingHorizontal: 20 },
  notes: { paddingTop: 20, backgroundColor: colors.GRAY1 },
  noteList: { gap: 8, marginBottom: 12 },
  chat: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", minHeight: 44, marginBottom: 12 },
});
