/*
 * Draws the form that writes or changes a text with photos, and puts its send action into the
 * screen header. The text and photos live in local state, started from a begun form if there is
 * one, else from `old`. Submitting uploads the photos first, hands the trimmed text and the media
 * ids to `onSubmit`, and leaves the screen only after that promise has resolved. A rejected upload
 * or `onSubmit` therefore leaves the form standing with its contents.
 */
import { type ReactNode, useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { uploadMediaOrAssets } from "@/api";
import {
  BusyCover,
  type ChosenPhoto,
  ChosenPhotos,
  HeaderAction,
  KeyboardSpacer,
  SectionTitle,
  TextBox,
  useBottomSpace,
} from "@/components";
import { colors } from "@/constants";
import { useBegunForm, useEvent, useFocusOnArrival, useLeaveQuestion, useSending } from "@/hooks";
import { type Media, mediaOf } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { FormPage } from "@/platform/formPage";
import { dismissKeyboard, keyboardDismissMode } from "@/platform/keyboard";
import { useSnackBarStore } from "@/stores";
import { storedPhotos } from "@/utils";

const MAX_TEXT = 500;
const MAX_PHOTOS = 3;

/** A text with the media ids of its photos, and the photos as they show from now on. */
export type Written = { body: string; medias: number[]; photos: Media[] };

type Props = {
  /** What is changed; without it something new is written. */
  old?: { body: string; images?: Media[] };
  title?: string;
  leaveQuestion?: string;
  /** Above the form. */
  children?: ReactNode;
  label: string;
  placeholder: string;
  height?: number;
  /** Without a text nothing can be sent that is of use; who tries all the same is told why. */
  needsText?: boolean;
  hasPhotos?: boolean;
  /** Sends it, and shows it where it stands. */
  onSubmit: (written: Written) => Promise<void>;
};

/** A text with photos about a place: written, or changed. */
export const Editor = ({
  old,
  title = old ? "글 수정" : "글쓰기",
  leaveQuestion = "다음에 글을 남길까요?",
  children,
  label,
  placeholder,
  height,
  needsText = false,
  hasPhotos = true,
  onSubmit,
}: Props) => {
  const navigation = useScreenNavigation();
  const bottomSpace = useBottomSpace();
  // Kept in state so that the same array is there on each render. `isChanged` compares photos by
  // identity, and a fresh `[]` per render would make an untouched form look changed.
  const [oldPhotos] = useState<ChosenPhoto[]>(old?.images ?? []);
  const begun = useBegunForm<{ body: string }>();
  const [photos, setPhotos] = useState(begun?.photos ?? oldPhotos);
  // A begun form wins over the old text. `??` lets an emptied begun text stay empty, where `||`
  // would bring the old one back.
  const [body, setBody] = useState(begun?.values.body ?? old?.body ?? "");
  const field = useFocusOnArrival(!old);
  const { isSending, send } = useSending();

  const isEdit = old !== undefined;
  const isEmpty = body === "" && photos.length === 0;
  // Typing "ab" over "a" and then going back to "a" counts as unchanged, since texts are compared
  // by value. Photos are compared by reference, so a new array with the same photos counts as a
  // change.
  const isChanged = old ? body !== old.body || photos !== oldPhotos : !isEmpty;
  useLeaveQuestion({ isChanged, title: isEdit ? "다음에 수정할까요?" : leaveQuestion });
  // An edit that changes nothing goes back without a request or a snack bar. Otherwise the upload
  // has to come first, because both `medias` and the photos to show are built from the ids it
  // returns.
  const submit = useEvent(() => {
    if (isEdit && !isChanged) return navigation.goBack();
    return send(async () => {
      const medias = await uploadMediaOrAssets(photos);
      await onSubmit({ body: body.trim(), medias, photos: mediaOf(storedPhotos(photos, medias)) });
      dismissKeyboard();
      navigation.goBack();
      if (isEdit) useSnackBarStore.getState().show({ label: "수정되었습니다", position: "top" });
    });
  });

  // With `needsText`, photos or spaces alone don't make the form ready. The header action stays
  // pressable in that case, so the press still reaches `submit`.
  const isReady = needsText ? body.trim() !== "" : !isEmpty;
  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerRight: () => (
        <HeaderAction
          label={isEdit ? "수정하기" : "남기기"}
          isEnabled={isReady}
          isPressable={isReady || needsText}
          onPress={submit}
        />
      ),
    });
  }, [isEdit, isReady, navigation, needsText, submit, title]);

  return (
    <View style={styles.screen}>
      <FormPage keyboardDismissMode={keyboardDismissMode} contentContainerStyle={{ paddingBottom: bottomSpace }}>
        {children}
        <View style={styles.form}>
          <TextBox
            ref={field}
            title={label}
            isRequired={needsText}
            value={body}
            onChangeText={setBody}
            limit={MAX_TEXT}
            overflow="refuse"
            height={height}
            placeholder={placeholder}
          />
          {hasPhotos && (
            <View>
              <SectionTitle>사진</SectionTitle>
              <ChosenPhotos photos={photos} onChange={setPhotos} max={MAX_PHOTOS} beside={{ body }} tile="last" />
            </View>
          )}
        </View>
      </FormPage>
      <KeyboardSpacer offsetBottom={0} />
      {isSending && <BusyCover />}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  form: { gap: 20, paddingVertical: 24, paddingHorizontal: 20 },
});
