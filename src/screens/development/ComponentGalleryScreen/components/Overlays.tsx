/*
 * Gathers the app's overlays behind a row of buttons, so each can be opened by hand. Sheets
 * mounted here open through refs and the centred dialog through local state. Sign-in, reminders,
 * alerts and snacks go through stores and a hook, so they have no element here. The inline sheet
 * is exported apart: its owner mounts it outside the scrolling content and hands an opener back
 * in. Results of the confirm dialog and the photo sheet land in one string shown under the
 * buttons.
 */
import { type Ref, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import {
  AddPhotoSheet,
  BasicBottomSheet,
  BottomSheet,
  BottomSheetFlatList,
  BottomSheetModal,
  Button,
  InputView,
  Modal,
  type SheetHandle,
  type SheetModalHandle,
  Typography,
} from "@/components";
import { useDialog } from "@/hooks";
import { useBottomSheetModalStore, useNotificationReminderSheetStore, useSnackBarStore } from "@/stores";

import { Section } from "./Section";

/**
 * The index starts at 0, so the texts run from "1번째 줄" to "40번째 줄". They all differ, which lets
 * the list use the text itself as its key.
 */
const lines = Array.from({ length: 40 }, (_, index) => `${index + 1}번째 줄`);

/**
 * A handler may return anything, so `ask`, which returns a promise, can be passed as it is.
 */
const Opener = (props: { label: string; onPress: () => unknown }) => (
  <Button size="H_32" type="solid-light-purple" {...props} />
);

/** A sheet inside its screen, beside the page that scrolls. */
export const InlineSheet = ({ ref }: { ref: Ref<SheetHandle> }) => (
  <BottomSheet ref={ref} snapPoints={["30%", "60%", "100%"]}>
    <BottomSheetFlatList
      data={lines}
      keyExtractor={(line: string) => line}
      renderItem={({ item }: { item: string }) => (
        <Typography variant="BODY5" color="GRAY11" style={styles.line}>
          {item}
        </Typography>
      )}
    />
  </BottomSheet>
);

export const Overlays = ({ openInlineSheet }: { openInlineSheet: () => void }) => {
  // Refs stay null until their sheets mount, hence the optional calls; a press before that does
  // nothing.
  const fitted = useRef<SheetHandle>(null);
  // The type argument is the value that travels with `present`: "보낸 값" goes in there and comes
  // back as `data` in the sheet's render function, where it is the heading.
  const modal = useRef<SheetModalHandle<string>>(null);
  // Only the length of what is submitted is used, so two photos leave "2 photos" in `answer`.
  const photos = useRef<SheetModalHandle>(null);
  const [isModalVisible, setIsModalVisible] = useState(false);
  // While this is empty the line below the buttons stays blank. Each new result replaces the last
  // one.
  const [answer, setAnswer] = useState("");
  // Kept here and not in the sheet's content, so typed text outlives closing the sheet.
  const [text, setText] = useState("");
  const { confirm, tell } = useDialog();
  const showSnack = useSnackBarStore((state) => state.show);
  const showSignInModal = useBottomSheetModalStore((state) => state.showSignInModal);
  const setReminderType = useNotificationReminderSheetStore((state) => state.setReminderType);
  // Turning the result into a string matters for false: it shows as "answer: false", where a bare
  // false would leave the line blank. The button inside the modal sheet uses this too, which puts
  // the confirm dialog over an open sheet.
  const ask = async () => setAnswer(String(await confirm("로그아웃 하시겠어요?", "다시 로그인할 수 있어요.")));

  return (
    <>
      <Section title="Sheets, dialogs and messages" row>
        <Opener label="inline sheet" onPress={openInlineSheet} />
        <Opener label="fitted sheet" onPress={() => fitted.current?.expand()} />
        <Opener label="modal sheet" onPress={() => modal.current?.present("보낸 값")} />
        <Opener label="photo sheet" onPress={() => photos.current?.present()} />
        <Opener label="sign-in sheet" onPress={() => showSignInModal()} />
        <Opener label="reminder" onPress={() => setReminderType("ATTENDANCE")} />
        <Opener label="reminder with terms" onPress={() => setReminderType("STORE_WITH_TERMS")} />
        <Opener label="dialog" onPress={() => setIsModalVisible(true)} />
        <Opener label="confirm" onPress={ask} />
        <Opener
          label="error alert"
          onPress={() => {
            // The actions carry labels and no handlers, so a choice runs nothing in this
            // component.
            const actions = [{ label: "다시 시도" }, { label: "취소" }];
            tell({ title: "쿠폰을 받지 못했어요", type: "Error", actions });
          }}
        />
        <Opener
          label="penalty alert"
          onPress={() => {
            tell({ type: "CommunityPenalty", actions: [{ label: "확인" }] });
          }}
        />
        <Opener label="snack, top" onPress={() => showSnack({ label: "저장했어요", position: "top" })} />
        <Opener label="snack, bottom" onPress={() => showSnack({ label: "뒤로가기를 한 번 더 누르면 종료됩니다" })} />
        <Typography variant="BODY7" color="GRAY8">
          {answer && `answer: ${answer}`}
        </Typography>
      </Section>

      <BasicBottomSheet ref={fitted} backdrop="dim">
        <View style={styles.sheet}>
          <Typography variant="H5_B" color="GRAY11">
            내용만큼 높은 시트
          </Typography>
        </View>
      </BasicBottomSheet>
      <BottomSheetModal<string> ref={modal} backdrop="dim">
        {(data) => (
          <View style={styles.sheet}>
            <Typography variant="H5_B" color="GRAY11">
              {data}
            </Typography>
            <InputView label="이름" value={text} onChangeText={setText} />
            <Button label="물어보기" onPress={ask} />
          </View>
        )}
      </BottomSheetModal>
      <AddPhotoSheet ref={photos} max={3} onSubmit={({ length }) => setAnswer(`${length} photos`)} />
      <Modal visible={isModalVisible} onDismiss={() => setIsModalVisible(false)}>
        <View style={styles.sheet}>
          <Typography variant="H5_B" color="GRAY11">
            가운데 대화상자
          </Typography>
          <Button label="닫기" onPress={() => setIsModalVisible(false)} />
        </View>
      </Modal>
    </>
  );
};

const styles = StyleSheet.create({
  sheet: { padding: 20, gap: 16 },
  line: { paddingVertical: 12, paddingHorizontal: 20 },
});
