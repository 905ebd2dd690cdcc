/*
 * Edits one comment's text in a form that starts from the comment in the route. isChanged ties the
 * parts together: it enables the header button and goes to the question asked on leaving.
 * Submitting sends the new text, then rewrites the loaded comment row and goes back, so a failed
 * request leaves both the row and the form alone.
 */
import { useLayoutEffect, useState } from "react";
import { StyleSheet } from "react-native";

import { type NeighborhoodCommentRow, requestEditComment } from "@/api";
import { HeaderAction, KeyboardSpacer, SafeAreaView, TextBox } from "@/components";
import { colors } from "@/constants";
import { useEvent, useFocusOnArrival, useLeaveQuestion, useSending } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { FormPage } from "@/platform/formPage";
import { changeWriting } from "@/query";

/** Changes a comment that one has written under a neighbourhood story. */
export default function UpdateCommunityCommentScreen() {
  const navigation = useScreenNavigation();
  const { comment } = useScreenRoute<"UpdateCommunityComment">().params;
  const [description, setDescription] = useState(comment.description);
  const field = useFocusOnArrival();
  const { send } = useSending();
  // Blank text doesn't count, nor does the text it began with: starting from "안녕", both "   " and
  // "안녕" give false, and "안녕!" gives true.
  const isChanged = description.trim() !== "" && description !== comment.description;
  useLeaveQuestion({
    isChanged,
    title: "다음에 수정할까요?",
    description: "지금까지 쓴 내용은 저장되지 않아요.",
  });

  // The effect that sets the header doesn't list description, so the button relies on useEvent to
  // send the text as it stands at the press.
  const submit = useEvent(() =>
    send(async () => {
      await requestEditComment({ commentId: comment.id, body: description });
      changeWriting<NeighborhoodCommentRow>("storyComment", comment.id, (shown) => ({
        ...shown,
        description: description.trim(),
      }));
      navigation.goBack();
    }),
  );
  // A layout effect puts the button in place before the screen is painted, and again when
  // isChanged turns.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <HeaderAction label="수정하기" isEnabled={isChanged} onPress={submit} />,
    });
  }, [isChanged, navigation, submit]);

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <FormPage contentContainerStyle={styles.form}>
        <TextBox
          ref={field}
          title="댓글"
          value={description}
          onChangeText={setDescription}
          limit={500}
          placeholder="댓글을 입력해주세요."
        />
      </FormPage>
      <KeyboardSpacer offsetBottom={0} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ form: { padding: 20 } });
