import { useLayoutEffect, useState } from "react";
import { StyleSheet } from "react-native";

import { requestUpdatePost, uploadMediaOrAssets } from "@/api";
import {
  BusyCover,
  type ChosenPhoto,
  ChosenPhotos,
  HeaderAction,
  KeyboardSpacer,
  SafeAreaView,
  SectionTitle,
  TextBox,
} from "@/components";
import { colors, withParticle } from "@/constants";
import { useBegunForm, useEvent, useLeaveQuestion, useSending } from "@/hooks";
import type { ChildPostRow } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { FormPage } from "@/platform/formPage";
import { dismissKeyboard } from "@/platform/keyboard";
import { changeWriting } from "@/query";
import { useSnackBarStore } from "@/stores";
import { storedPhotos } from "@/utils";

/** Changes a comment or a reply that one has written. */
export default function EditCommunityCommentScreen() {
  const navigation = useScreenNavigation();
  const { postType, data } = useScreenRoute<"EditCommunityComment">().params;
  const name = postType === "COMMENT" ? "댓글" : "답글";
  const begun = useBegunForm<{ body: string }>();
  const [body, setBody] = useState(begun?.values.body ?? data.body);
  const [oldPhotos] = useState<ChosenPhoto[]>(data.postMediasWithoutId);
  const [photos, setPhotos] = useState(begun?.photos ?? oldPhotos);
  const { isSending, send } = useSending();

  useLeaveQuestion({ isChanged: body !== data.body || photos !== oldPhotos, title: "다음에 수정할까요?" });
  const submit = useEvent(() =>
    send(async () => {
      const mediaIds = await uploadMediaOrAssets(photos);
      await requestUpdatePost({ postId: data.id, body, mediaIds });
      const accepted = { body: body.trim(), postMedias: storedPhotos(photos, mediaIds) };
      changeWriting<ChildPostRow>("post", data.id, (row) => ({ ...row, ...accepted }));
      dismissKeyboard();
      navigation.goBack();
      useSnackBarStore.getState().show({ label: "수정되었습니다.", position: "top" });
    }),
  );
  const canSubmit = body.trim() !== "";
  useLayoutEffect(() => {
    navigation.setOptions({
      title: `${name} 수정`,
      headerRight: () => <HeaderAction label="완료" isEnabled={canSubmit} onPress={submit} />,
    });
  }, [canSubmit, name, navigation, submit]);

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <FormPage contentContainerStyle={styles.form}>
        <TextBox
          title="글쓰기"
          value={body}
          onChangeText={setBody}
          limit={500}
          placeholder={`${withParticle(name, "을/를")} 입력해주세요.`}
        />
        <SectionTitle>사진</SectionTitle>
        <ChosenPhotos photos={photos} onChange={setPhotos} max={3} beside={{ body }} />
      </FormPage>
      <KeyboardSpacer offsetBottom={0} />
      {isSending && <BusyCover />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ form: { gap: 12, padding: 20 } });
