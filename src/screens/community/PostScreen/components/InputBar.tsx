/*
 * Lays out the writing bar under a post: the strip of chosen photos, the button that adds more,
 * the text field and the send button. It holds no draft itself; text, photos and submit come from
 * the answer object that the screen made with useAnswer, and changes go back through its setters.
 * The field ref comes from the screen as well, so that useAnswer can focus the input drawn here.
 */
import { type RefObject, useRef } from "react";
import { StyleSheet, TextInput, View } from "react-native";

import { customRenewalCommunityEventCategories as events, sendClick } from "@/analytics";
import { ChosenPhotos, type ChosenPhotosHandle, IconButton, Pressable } from "@/components";
import { colors, typoPresets } from "@/constants";
import { useBottomSheetModalStore, useSnackBarStore, useUserStore } from "@/stores";

import type { useAnswer } from "../useAnswer";

/**
 * Limits both the button below and the strip. The snack bar's message spells out the number 3, so
 * it has to change along with this.
 */
const MAX_PHOTOS = 3;
const MAX_TEXT = 500;

type Props = { field: RefObject<TextInput | null>; answer: ReturnType<typeof useAnswer> };

/** Where a comment or a reply is written. */
export const InputBar = ({ field, answer }: Props) => {
  const isGuest = useUserStore(({ user }) => !user);
  const strip = useRef<ChosenPhotosHandle>(null);
  const { text, setText, photos, setPhotos, beside, goForPhotos, placeholder, submit } = answer;

  // The strip is drawn without a tile of its own, so this button opens its picker through the ref.
  // With two photos 2 < 3 holds and the picker opens; with three the message shows instead.
  const addPhotos = () => {
    sendClick(events.COMM_POST_COMMENT_PIC_BTN);
    if (photos.length < MAX_PHOTOS) return strip.current?.present();
    useSnackBarStore.getState().show({ label: "사진은 최대 3장까지 올릴 수 있어요", position: "top" });
  };

  // For a guest a clear Pressable is the last child of the row and so lies on top of it: a tap on
  // the field or on either button opens the sign-in sheet. The submit behaviour "submit" leaves
  // the field focused when the return key sends; useAnswer puts the keyboard away once the entry
  // has been made.
  return (
    <View style={styles.bar}>
      <ChosenPhotos
        ref={strip}
        photos={photos}
        onChange={setPhotos}
        max={MAX_PHOTOS}
        beside={beside}
        onAdd={goForPhotos}
        tile="none"
        style={styles.photos}
      />
      <View style={styles.row}>
        <IconButton name="IMAGE_FADED" label="사진 추가" onPress={addPhotos} />
        <TextInput
          ref={field}
          allowFontScaling={false}
          value={text}
          onChangeText={setText}
          maxLength={MAX_TEXT}
          placeholder={placeholder}
          placeholderTextColor={colors.GRAY6}
          accessibilityLabel={placeholder}
          returnKeyType="send"
          submitBehavior="submit"
          onSubmitEditing={submit}
          style={styles.field}
        />
        <IconButton
          name="SEND"
          label="보내기"
          size={28}
          color={text ? "MAIN5" : "GRAY4"}
          disabled={!text.trim()}
          onPress={submit}
        />
        {isGuest && (
          <Pressable
            accessibilityLabel="로그인하고 댓글 남기기"
            onPress={() => useBottomSheetModalStore.getState().showSignInModal()}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderTopColor: colors.GRAY3, backgroundColor: colors.WHITE },
  photos: { flexGrow: 0, paddingTop: 4, paddingHorizontal: 20 },
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 56, paddingHorizontal: 20 },
  field: {
    flex: 1,
    minWidth: 0,
    height: 44,
    fontFamily: typoPresets.BODY5.fontFamily,
    fontSize: 16,
    color: colors.GRAY11,
  },
});
