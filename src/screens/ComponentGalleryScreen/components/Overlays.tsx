/*
 * Puts sheets, dialogs, alerts and snack bars behind a row of buttons, so that each can be opened
 * by hand. Those rendered here are opened through refs or, for the centred dialog, through state;
 * the others are asked for through shared stores or `useDialog`. What the confirmation and the
 * photo sheet give back ends up in one `answer`, shown beside the buttons, where the later
 * replaces the earlier.
 */
import { useRef, useState } from "react";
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
import {
  useAlertStore,
  useBottomSheetModalStore,
  useNotificationReminderSheetStore,
  useSnackBarStore,
} from "@/stores";

import { Section } from "./Section";

/**
 * The number keeps the texts distinct, which the list needs because it uses each text as its own
 * key.
 */
const lines = Array.from({ length: 40 }, (_, index) => `${index + 1}번째 줄`);

export const Overlays = () => {
  const inline = useRef<SheetHandle>(null);
  const fitted = useRef<SheetHandle>(null);
  // The type argument is the value handed to `present`, which the sheet's render function receives
  // as `data` and draws as its title.
  const modal = useRef<SheetModalHandle<string>>(null);
  const photos = useRef<SheetModalHandle>(null);
  const [isModalVisible, setIsModalVisible] = useState(false);
  const [answer, setAnswer] = useState("");
  // Held here and not inside the sheet's content, so what was typed doesn't depend on that content
  // staying mounted.
  const [text, setText] = useState("");
  const { confirm } = useDialog();
  // Selecting `show` alone keeps this component from being drawn again when other fields of the
  // store change.
  const showAlert = useAlertStore((state) => state.show);
  const showSnack = useSnackBarStore((state) => state.show);
  // `String` matters for a refusal: `false` becomes the non-empty text "false" and is shown as
  // "answer: false", while a bare `false` would draw nothing.
  const ask = async () => setAnswer(String(await confirm("로그아웃 하시겠어요?", "다시 로그인할 수 있어요.")));

  // Each entry becomes one button, its name serving as label and React key, so a new overlay needs
  // only a new line here. The refs are null until their sheets are mounted, hence the `?.`. Index
  // 0 is the first snap point, so the inline sheet opens at 30%.
  const openers = {
    "inline sheet": () => inline.current?.snapToIndex(0),
    "fitted sheet": () => fitted.current?.expand(),
    "modal sheet": () => modal.current?.present("보낸 값"),
    "photo sheet": () => photos.current?.present(),
    "sign-in sheet": () => useBottomSheetModalStore.getState().showSignInModal(),
    // `getState` reads the store at the moment of the press, without subscribing this component to
    // it.
    reminder: () => useNotificationReminderSheetStore.getState().setReminderType("ATTENDANCE"),
    "reminder with terms": () => useNotificationReminderSheetStore.getState().setReminderType("STORE_WITH_TERMS"),
    // Only this state shows the dialog, so both its `onDismiss` and its button must set it back to
    // false.
    dialog: () => setIsModalVisible(true),
    confirm: ask,
    "error alert": () =>
      showAlert({ title: "쿠폰을 받지 못했어요", type: "Error", actions: [{ label: "다시 시도" }, { label: "취소" }] }),
    "penalty alert": () => showAlert({ type: "CommunityPenalty", actions: [{ label: "확인" }] }),
    "snack, top": () => showSnack({ label: "저장했어요", position: "top" }),
    "snack, bottom": () => showSnack({ label: "뒤로가기를 한 번 더 누르면 종료됩니다" }),
  };

  return (
    <>
      <Section title="Sheets, dialogs and messages" row>
        {Object.entries(openers).map(([name, open]) => (
          <Button key={name} size="H_32" type="solid-light-purple" label={name} onPress={open} />
        ))}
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
      <BottomSheet ref={inline} snapPoints={["30%", "60%", "100%"]}>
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
    </>
  );
};

const styles = StyleSheet.create({
  sheet: { padding: 20, gap: 16 },
  line: { paddingVertical: 12, paddingHorizontal: 20 },
});
