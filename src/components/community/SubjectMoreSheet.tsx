/*
 * Puts the subject chips into a bottom sheet that its owner opens through a ref. A choice goes to
 * the owner and closes the sheet.
 */
import { type Ref, useImperativeHandle, useRef } from "react";

import type { CommunitySubjectRow } from "@/api";
import { dismissKeyboard } from "@/platform/keyboard";

import { Typography } from "../primitives/Typography";
import { useBottomSpace } from "../primitives/useSafeAreaInsets";
import { BottomSheetModal, type SheetModalHandle } from "../sheets/BottomSheetModal";
import { SubjectButtons, type SubjectButtonsProps } from "./SubjectButtons";

type Props = Omit<SubjectButtonsProps, "onPress"> & {
  ref?: Ref<SheetModalHandle>;
  title?: string;
  /**
   * Takes the place of onPress, which is left out above because the sheet has to close as well.
   */
  select: (subject: CommunitySubjectRow) => void;
};

/** All subjects of the community, to choose one. */
export const SubjectMoreSheet = ({ ref, title = "주제", select, ...buttons }: Props) => {
  const sheet = useRef<SheetModalHandle>(null);
  const bottomSpace = useBottomSpace();
  const close = () => sheet.current?.close();
  // The inner sheet is looked up at each call, so a call before it is mounted does nothing. The
  // keyboard is dismissed before the sheet comes up.
  useImperativeHandle(ref, () => ({
    present: () => {
      dismissKeyboard();
      sheet.current?.present();
    },
    snapToIndex: (index) => sheet.current?.snapToIndex(index),
    dismiss: close,
    close,
  }));
  return (
    <BottomSheetModal
      ref={sheet}
      backdrop="dim"
      handleComponent={null}
      contentsContainerStyle={{ padding: 20, paddingTop: 24, paddingBottom: bottomSpace + 40 }}
    >
      <Typography variant="H4_B" color="GRAY11" mb={24}>
        {title}
      </Typography>
      <SubjectButtons
        {...buttons}
        onPress={(subject) => {
          // The owner hears first; a promise from select isn't waited for.
          select(subject);
          close();
        }}
      />
    </BottomSheetModal>
  );
};
