/*
 * Offers two rows, the photo library and the camera, in a bottom sheet that its owner opens
 * through the ref. A press hands the row's steps to one shared runner, which shows whatever they
 * throw as an alert. Both ways end in the same submit step, which closes the sheet before the
 * owner hears of the photos. Library photos are checked against the size limit first, while the
 * camera asks for permission first and passes its photo on as it is.
 */
import { type Ref, useImperativeHandle, useRef } from "react";
import { StyleSheet, TouchableOpacity } from "react-native";

import { useDialog } from "@/hooks/useDialog";
import { useSingleFlight } from "@/hooks/useSingleFlight";
import { dismissKeyboard } from "@/platform/keyboard";
import { openSettings, requestPermission } from "@/platform/permissions";
import { type PhotoResult, type PickedPhoto, pickPhotos, takePhoto } from "@/platform/photos";

import { Icon } from "../primitives/Icon";
import { Typography } from "../primitives/Typography";
import { useBottomSpace } from "../primitives/useSafeAreaInsets";
import { BottomSheetModal, type SheetModalHandle } from "../sheets/BottomSheetModal";

/** The largest photo that is taken from the library, in bytes. */
const SIZE_LIMIT = 10 * 1024 * 1024;

type Props = {
  ref?: Ref<SheetModalHandle>;
  /** The most photos that one pick from the library gives. */
  max?: number;
  /** Around whatever leads out of the app. */
  leaveFor?: <Result>(step: () => Promise<Result>) => Promise<Result>;
  /** Receives at least one photo; without any the owner keeps what it has. */
  onSubmit: (photos: PickedPhoto[]) => void;
};

/** Takes photos from the phone's library or its camera. */
export const AddPhotoSheet = ({ ref, max = 1, leaveFor = (step) => step(), onSubmit }: Props) => {
  const sheet = useRef<SheetModalHandle>(null);
  const bottomSpace = useBottomSpace();
  const { alert, confirm } = useDialog();
  const close = () => sheet.current?.close();

  const submit = (photos: PickedPhoto[]) => {
    close();
    // The sheet has closed by now even if nothing passed the size check; the owner is then simply
    // not called.
    if (photos.length > 0) onSubmit(photos);
  };

  // The owner gets this wrapper and not the inner sheet's handle, so that each opening puts the
  // keyboard away first. Both ways to close do the same.
  useImperativeHandle(ref, () => ({
    present: () => {
      dismissKeyboard();
      sheet.current?.present();
    },
    snapToIndex: (index) => sheet.current?.snapToIndex(index),
    dismiss: close,
    close,
  }));

  const pickFromLibrary = async () => {
    const { errorCode, errorMessage, assets = [] }: PhotoResult = await leaveFor(() => pickPhotos({ limit: max }));
    // The code is tested before the message, so a result with both shows this fixed text and not
    // the library's own words.
    if (errorCode) throw new Error("유효하지 않은 이미지입니다");
    if (errorMessage) throw new Error(errorMessage);
    // A cancelled pick ends here without an alert, and the sheet stays open for another try.
    if (assets.length === 0) return;
    // The limit itself still passes: 10485760 bytes are accepted, 10485761 are not. A size of 0
    // fails as well.
    const accepted = assets.filter(({ fileSize }) => fileSize > 0 && fileSize <= SIZE_LIMIT);
    submit(accepted);
    // Thrown only after the submit, so the photos that passed are kept: of two with one too large,
    // the owner gets one and the user still reads why the other is gone.
    if (accepted.length < assets.length) throw new Error("10MB 이하 JPG, PNG 파일만 업로드해주세요");
  };

  const takeWithCamera = async () => {
    const permission = await requestPermission("camera");
    if (permission !== "granted" && permission !== "limited") {
      const wantsSettings = await confirm(
        "카메라 사용 권한을 허용해주세요",
        "사진 촬영을 위해 카메라 권한이 필요합니다",
        {
          altOK: "설정으로 이동",
          altCancel: "취소",
        },
      );
      // The sheet closes whichever answer was given; only a yes goes on to the settings.
      close();
      if (wantsSettings) await openSettings();
      return;
    }
    const { errorMessage, assets = [] } = await leaveFor(takePhoto);
    if (errorMessage) throw new Error(errorMessage);
    if (assets.length > 0) submit(assets);
  };

  const run = useSingleFlight(async (steps: () => Promise<void>) => {
    try {
      await steps();
    } catch (failure) {
      // Not awaited, so the run ends while the alert is still on screen.
      void alert(failure instanceof Error ? failure.message : String(failure));
    }
  });

  return (
    <BottomSheetModal
      ref={sheet}
      backdrop="dim"
      handleComponent={null}
      contentsContainerStyle={{ padding: 20, paddingBottom: bottomSpace + 40 }}
    >
      <Row icon="GALLERY" label="사진 보관함" onPress={() => run(pickFromLibrary)} />
      <Row icon="CAMERA" label="사진 찍기" onPress={() => run(takeWithCamera)} />
    </BottomSheetModal>
  );
};

type RowProps = { icon: "GALLERY" | "CAMERA"; label: string; onPress: () => void };

const Row = ({ icon, label, onPress }: RowProps) => (
  <TouchableOpacity activeOpacity={0.5} onPress={onPress} accessibilityRole="button" style={styles.row}>
    <Icon name={icon} />
    <Typography variant="H6_M" color="GRAY11" ml={10}>
      {label}
    </Typography>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  // The rows' padding is the space between them, so that a thumb can't miss.
  row: { flexDirection: "row", alignItems: "center", paddingVertical: 20 },
});
