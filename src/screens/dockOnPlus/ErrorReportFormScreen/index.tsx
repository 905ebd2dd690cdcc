/*
 * Collects a station name, photos and a description for the reason chosen before, and sends them
 * as one report. Only the description is required. Sending uploads the photos first, then files
 * the report, and on success closes this form together with the list of reasons; a failure leaves
 * everything filled in for another try.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { customDockOnPlusEventCategories as events, sendClick } from "@/analytics";
import { AppError, requestErrorReport, uploadMediaOrAssets } from "@/api";
import {
  BusyCover,
  BottomBar,
  Button,
  type ChosenPhoto,
  ChosenPhotos,
  InputView,
  KeyboardSpacer,
  TextBox,
  Typography,
} from "@/components";
import { colors, strings } from "@/constants";
import { useBegunForm, useLeaveQuestion, useSingleFlight } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { FormPage } from "@/platform/formPage";
import { openChat, useSnackBarStore } from "@/stores";

import { LARGEST_PHOTO } from "../shared/photoLimit";

/** Describes what is wrong, with photos if there are any. */
export default function ErrorReportFormScreen() {
  const { targetPmId, spotGroupId, errorType } = useScreenRoute<"ErrorReportForm">().params;
  const navigation = useScreenNavigation();
  // Values from a form begun earlier, if there are any. They only seed the states below, so later
  // changes to them have no effect. The two texts go along to ChosenPhotos as well, beside the
  // photos.
  const begun = useBegunForm<{ stationName: string; description: string }>();
  const [stationName, setStationName] = useState(begun?.values.stationName ?? "");
  const [photos, setPhotos] = useState<ChosenPhoto[]>(begun?.photos ?? []);
  const [description, setDescription] = useState(begun?.values.description ?? "");
  const [isSending, setIsSending] = useState(false);
  // Compares the raw texts: a single space already counts as a change, although the button, which
  // trims, stays disabled.
  useLeaveQuestion({
    isChanged: photos.length > 0 || [stationName, description].some((text) => text !== ""),
  });
  const tell = (label: string) => useSnackBarStore.getState().show({ label, position: "top" });

  // Single flight keeps a quick second press from filing the report twice before the disabled look
  // has been rendered.
  const send = useSingleFlight(async () => {
    setIsSending(true);
    sendClick(events.PLUS_ERROR_CONFIRM_BTN);
    try {
      // The upload is awaited while the argument is being built, so a failed upload means that no
      // report is sent. An empty station name goes out as undefined rather than as an empty text.
      await requestErrorReport({
        targetPmId,
        reason: errorType,
        reasonDetail: description,
        mediaIds: await uploadMediaOrAssets(photos, LARGEST_PHOTO),
        spotGroupId,
        stationName: stationName || undefined,
      });
      tell("오류가 성공적으로 접수되었습니다.");
      // The reasons lie below.
      navigation.pop(2);
    } catch (failure) {
      // A failure marked as given up passes without a message; any other is told in a snack bar.
      if (!AppError.from(failure).isGivenUp) tell("오류 제보하기에 실패했습니다.");
    }
    // Reached after success and failure alike, since the catch lets nothing through. Otherwise the
    // cover would stay over the form.
    setIsSending(false);
  });

  return (
    <View style={styles.screen}>
      <FormPage contentContainerStyle={styles.contents}>
        <View>
          <Title>스테이션 이름</Title>
          <InputView
            placeholder="스테이션 이름을 입력해 주세요"
            maxLength={100}
            value={stationName}
            onChangeText={setStationName}
          />
        </View>
        <View>
          <Title>사진 첨부</Title>
          <Typography variant="BODY7" color="GRAY8" mb={4}>
            사진을 첨부해주시면 문제 해결에 큰 도움이 됩니다.
          </Typography>
          <ChosenPhotos photos={photos} onChange={setPhotos} max={3} beside={{ stationName, description }} />
        </View>
        <TextBox
          title="내용 입력"
          placeholder="오류 내용을 입력해 주세요"
          value={description}
          limit={500}
          onChangeText={setDescription}
        />
        <Button type="outline-black" size="H_48" label={strings.GO_TO_CHAT_CONTACT} onPress={openChat} />
      </FormPage>
      <BottomBar>
        <Button label="완료" disabled={!description.trim()} isLoading={isSending} onPress={send} />
      </BottomBar>
      <KeyboardSpacer offsetBottom={0} />
      {isSending && <BusyCover />}
    </View>
  );
}

/**
 * Marks its field as optional, so it heads the station name and the photos only. The description,
 * which must be filled in, has its title from TextBox.
 */
const Title = ({ children }: { children: string }) => (
  <Typography variant="H7_B" color="GRAY11" mb={8}>
    {children}
    <Typography variant="BODY8" color="GRAY6">
      {"  선택"}
    </Typography>
  </Typography>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  contents: { gap: 28, padding: 20 },
});
