import { useEffect, useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { customCommunityEventCategories as events, sendClick, sendView } from "@/analytics";
import {
  requestCreateMissionComment,
  requestFetchMissionCommentsWithCustomer,
  requestUpdateMissionComment,
} from "@/api";
import {
  BusyCover,
  HeaderAction,
  KeyboardSpacer,
  MessageBanner,
  PhotoStrip,
  SafeAreaView,
  SectionTitle,
  TextBox,
  useBackArrow,
} from "@/components";
import { colors } from "@/constants";
import {
  useBegunForm,
  useEvent,
  useFocusOnArrival,
  useLeaveQuestion,
  useScreenBackPress,
  useSelectPhoto,
  useSending,
  useWriteOnce,
} from "@/hooks";
import { build, changed, type MediaEntry, mediaOf, MissionComment, type MissionCommentReply } from "@/models";
import { navigationRef, useScreenNavigation, useScreenRoute } from "@/navigation";
import { FormPage } from "@/platform/formPage";
import { keyboardDismissMode } from "@/platform/keyboard";
import { addRow, changeWriting, queryKeys } from "@/query";
import { useSnackBarStore, useUserStore } from "@/stores";
import { now, storedPhotos } from "@/utils";

const MAX_TEXT = 500;
const MAX_PHOTOS = 3;
const photosOf = (written?: MissionComment | MissionCommentReply) =>
  written && "missionCommentMedias" in written ? written.missionCommentMedias : [];

/** Writes a mission comment, or changes one or a reply. */
export default function InputCommentScreen() {
  const navigation = useScreenNavigation();
  const { params } = useScreenRoute<"InputComment">();
  // A link may bring anything.
  const written = typeof params?.id === "number" && typeof params.body === "string" ? params : undefined;
  const hasPhotos = !written || "missionCommentMedias" in written;
  const begun = useBegunForm<{ body: string }>();
  const [body, setBody] = useState(begun?.values.body ?? written?.body ?? "");
  const { selectedImages, addPhoto, removePhoto, uploadImages } = useSelectPhoto({
    images: photosOf(written),
    beside: { body },
  });
  const field = useFocusOnArrival();
  const { isSending, send } = useSending();
  const writeOnce = useWriteOnce();

  useEffect(() => sendView(events.COMMUNITY_WRITING), []);
  useLeaveQuestion({
    isChanged: body !== (written?.body ?? ""),
    title: written ? "다음에 수정할까요?" : "다음에 글을 남길까요?",
    onStep: (step) => {
      if (step === "leave") sendClick(events.POPUP_WRITING_QUIT_GOOUT_BTN);
      if (step === "stay") sendClick(events.POPUP_WRITING_QUIT_CANCEL_BTN);
    },
  });

  const reportQuit = () => sendView(events.POPUP_WRITING_QUIT);
  useBackArrow({
    onPress: () => {
      reportQuit();
      navigationRef.goBack();
    },
  });
  useScreenBackPress(() => {
    reportQuit();
    return false;
  });

  const create = (missionCommentMediaIds?: string[]) =>
    writeOnce({
      written: { body, medias: missionCommentMediaIds },
      create: (deed) => requestCreateMissionComment({ body, missionCommentMediaIds }, deed),
      readOwn: async () =>
        (await requestFetchMissionCommentsWithCustomer({ customerId: useUserStore.getState().user?.id })).rows,
      edit: (id) => requestUpdateMissionComment({ id, body, missionCommentMediaIds: missionCommentMediaIds ?? [] }),
    });
  const showAccepted = (id: number, medias: MediaEntry[]) => {
    const accepted = { body: body.trim(), ...(hasPhotos && { missionCommentMedias: medias }) };
    if (written) return changeWriting("missionComment", id, (row) => changed(row, accepted));
    const { nick, profileMedia } = useUserStore.getState().user ?? {};
    const createdAt = now().toISOString();
    const counts = { heartCnt: 0, childMissionCommentsCount: 0 };
    const comment = build(MissionComment, {
      id,
      nick,
      profileMedia,
      createdAt,
      isMyComment: true,
      ...counts,
      ...accepted,
    });
    for (const key of [queryKeys.missionComments, queryKeys.missionCommentsWithCustomer]) addRow(key, comment);
  };

  const isSameAs = (old: MissionComment | MissionCommentReply) =>
    body === old.body &&
    String(mediaOf(photosOf(old)).map(({ id }) => id)) === String(selectedImages.map(({ id }) => id));

  const submit = useEvent(() => {
    sendClick(events.COMMUNITY_WRITING_FINISH_BTN);
    if (written && isSameAs(written)) return navigation.goBack();
    return send(async () => {
      const mediaIds = await uploadImages("mission-comment");
      if (!mediaIds) return;
      const missionCommentMediaIds = mediaIds.map(String);
      const medias = storedPhotos(selectedImages, mediaIds);
      if (!written) showAccepted(await create(mediaIds.length > 0 ? missionCommentMediaIds : undefined), medias);
      else {
        await requestUpdateMissionComment({ id: written.id, body, ...(hasPhotos && { missionCommentMediaIds }) });
        showAccepted(written.id, medias);
        useSnackBarStore.getState().show({ label: "수정되었습니다", position: "top" });
      }
      navigation.goBack();
    });
  });

  const isEdit = written !== undefined;
  const hasText = body.trim() !== "";
  useLayoutEffect(() => {
    navigation.setOptions({
      title: isEdit ? "글 수정" : "글쓰기",
      headerRight: () => <HeaderAction label={isEdit ? "수정하기" : "남기기"} isEnabled={hasText} onPress={submit} />,
    });
  }, [hasText, isEdit, navigation, submit]);

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <FormPage keyboardDismissMode={keyboardDismissMode} contentContainerStyle={styles.form}>
        <MessageBanner message="건전한 커뮤니티 문화를 위해 욕설, 비방 등 타인을 불쾌하게 하는 글의 등록은 삼가주세요." />
        <TextBox
          ref={field}
          title="글쓰기"
          value={body}
          onChangeText={setBody}
          limit={MAX_TEXT}
          overflow="refuse"
          placeholder="자유롭게 작성해 주세요."
        />
        {hasPhotos && (
          <View>
            <SectionTitle>사진</SectionTitle>
            <PhotoStrip
              addresses={selectedImages.map(({ uri }) => uri)}
              max={MAX_PHOTOS}
              onPressAdd={() => {
                sendClick(events.COMMUNITY_WRITING_PHOTO_BTN);
                void addPhoto();
              }}
              onPressRemove={removePhoto}
              tile="last"
            />
          </View>
        )}
      </FormPage>
      <KeyboardSpacer offsetBottom={0} />
      {isSending && <BusyCover />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ form: { gap: 20, padding: 20 } });
