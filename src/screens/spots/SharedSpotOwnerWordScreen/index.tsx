/*
 * Lets the owner of a spot write, change or clear the short text about it. The text starts as the
 * route's `word` and stays in local state until the header action sends it. Once the service has
 * accepted it, the cached spot gets the trimmed text and the screen goes back. A cover lies over
 * the form while the request runs.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { requestEditSpotOwnerWord } from "@/api";
import { BusyCover, KeyboardSpacer, TextBox, Typography } from "@/components";
import { colors } from "@/constants";
import { useLeaveQuestion, useSending } from "@/hooks";
import { changed, type SharedSpot } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { FormPage } from "@/platform/formPage";
import { dismissKeyboard } from "@/platform/keyboard";
import { changeRow, queryKeys } from "@/query";
import { useSnackBarStore } from "@/stores";

import { useHeaderAction } from "../shared/useHeaderAction";

/** Characters. */
const LIMIT = 70;

const leaveQuestions = {
  edit: { title: "다음에 수정할까요?", description: "지금까지 쓴 내용은 저장되지 않아요" },
  first: { title: "소개글 작성을 취소할까요?", description: "지금까지 쓴 내용은 저장되지 않아요." },
};

/** What the owner of a neighbourhood spot says about it. */
export default function SharedSpotOwnerWordScreen() {
  const navigation = useScreenNavigation();
  const { spotId, word } = useScreenRoute<"SharedSpotOwnerWord">().params;
  const [text, setText] = useState(word ?? "");
  const { isSending, send } = useSending();

  // A missing word and an empty text count as the same, so an untouched first form isn't taken for
  // a changed one.
  useLeaveQuestion({
    isChanged: text !== (word ?? ""),
    ...(word ? leaveQuestions.edit : leaveQuestions.first),
  });
  useHeaderAction({
    label: "완료",
    isEnabled: text.trim() !== "",
    // An empty text takes the word away.
    isPressable: true,
    onPress: () => {
      dismissKeyboard();
      // A text that is exactly the given word needs no request. The comparison doesn't trim: "Hi"
      // turned into "Hi " counts as a change and is sent.
      if (text === word) return navigation.goBack();
      void send(async () => {
        await requestEditSpotOwnerWord(spotId, text);
        // Reached only when the request has resolved, so a refused text doesn't get into the
        // cache. " Hi " is cached as "Hi"; an empty one becomes undefined, as if there were no
        // word.
        changeRow<SharedSpot>(queryKeys.spotGroup(spotId), spotId, (spot) =>
          changed<SharedSpot>(spot, { ownerWord: text.trim() || undefined }),
        );
        navigation.goBack();
      });
    },
  });

  return (
    <View style={styles.screen}>
      <FormPage contentContainerStyle={styles.form}>
        <View style={styles.notice}>
          <Typography variant="BODY7" color="GRAY8">
            동네 스팟을 표현할 수 있는 한마디를 작성해 주세요.
          </Typography>
        </View>
        <TextBox
          title="소개글"
          value={text}
          onChangeText={setText}
          limit={LIMIT}
          overflow="refuse"
          height={120}
          onOverflow={() => useSnackBarStore.getState().show({ label: `${LIMIT}자를 넘었어요`, position: "top" })}
          placeholder="스팟의 주인으로서 소개글을 작성해 주세요."
        />
      </FormPage>
      <KeyboardSpacer offsetBottom={0} />
      {isSending && <BusyCover />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  form: { gap: 28, padding: 20 },
  notice: { padding: 14, borderRadius: 10, backgroundColor: colors.GRAY1 },
});
