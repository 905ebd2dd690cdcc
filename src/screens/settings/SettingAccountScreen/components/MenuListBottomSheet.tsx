/*
 * Offers two ways to change a picture in a bottom sheet: the album or the default image. The
 * parent owns `visible`, and an effect turns it into calls on the sheet's ref. Both rows, the
 * close header and the sheet itself report back through `onDismiss`.
 */
import { useEffect, useRef } from "react";
import { StyleSheet } from "react-native";

import {
  BottomSheetCloseHeader,
  BottomSheetModal,
  Pressable,
  type SheetModalHandle,
  Typography,
  useBottomSpace,
} from "@/components";
import { strings } from "@/constants";

type Props = {
  visible?: boolean;
  openPhotoLibrary?: () => void;
  setPhotoAsDefault?: () => void;
  /**
   * May come more than once for one closing, from a row and from the sheet, so it must bear
   * repeats.
   */
  onDismiss: () => void;
};

/** Where a new profile picture may come from. */
export const MenuListBottomSheet = ({ visible = false, openPhotoLibrary, setPhotoAsDefault, onDismiss }: Props) => {
  const sheet = useRef<SheetModalHandle>(null);
  const bottomSpace = useBottomSpace();
  // Only a change of `visible` acts on the sheet. The parent must set it to false in `onDismiss`,
  // or the next true is no change and the sheet stays shut.
  useEffect(() => {
    if (visible) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [visible]);
  return (
    <BottomSheetModal
      ref={sheet}
      backdrop="dim"
      handleComponent={() => <BottomSheetCloseHeader onDismiss={onDismiss} />}
      contentsContainerStyle={{ paddingBottom: bottomSpace }}
      onDismiss={onDismiss}
    >
      <MenuItem
        label={strings.SELECT_PICTURE_FROM_ALBUM}
        description={strings.IMAGE_UPLOAD_LIMIT_NOTICE}
        onPress={() => {
          // Without a handler the press still closes the sheet.
          openPhotoLibrary?.();
          onDismiss();
        }}
      />
      <MenuItem
        label={strings.CHANGE_TO_DEFAULT_IMAGE}
        onPress={() => {
          setPhotoAsDefault?.();
          onDismiss();
        }}
      />
    </BottomSheetModal>
  );
};

type ItemProps = { label: string; description?: string; onPress: () => void };

const MenuItem = ({ label, description, onPress }: ItemProps) => (
  <Pressable hitSlop={0} onPress={onPress} style={styles.item}>
    <Typography variant="H5_M" color="GRAY11">
      {label}
    </Typography>
    {!!description && (
      <Typography variant="BODY7" color="GRAY7" mt={4}>
        {description}
      </Typography>
    )}
  </Pressable>
);

const styles = StyleSheet.create({ item: { paddingHorizontal: 20, paddingVertical: 14 } });
