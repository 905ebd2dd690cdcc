import { type Ref, useImperativeHandle, useRef } from "react";
import { StyleSheet } from "react-native";

import { BottomSheetModal, type SheetModalHandle, useBottomSpace } from "@/components";
import { colors, hederaEventStatus, type HederaEventStatus } from "@/constants";

import { ConnectContent } from "./ConnectContent";
import { ParticipateContent } from "./ParticipateContent";

export type WalletConnectSheetHandle = { present: () => void; close: () => void };

type Props = {
  ref?: Ref<WalletConnectSheetHandle>;
  type: HederaEventStatus;
  setIsVisible: (isVisible: boolean) => void;
};

/** First the wallet is connected, then the event's steps are taken. */
export const WalletConnectSheet = ({ ref, type, setIsVisible }: Props) => {
  const sheet = useRef<SheetModalHandle>(null);
  const bottomSpace = useBottomSpace();
  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({
    present: () => {
      setIsVisible(true);
      sheet.current?.present();
    },
    close,
  }));
  return (
    <BottomSheetModal
      ref={sheet}
      backdrop="dim"
      onDismiss={() => setIsVisible(false)}
      handleIndicatorStyle={styles.handle}
      contentsContainerStyle={{ paddingTop: 12, paddingHorizontal: 20, paddingBottom: bottomSpace }}
    >
      {type === hederaEventStatus.UNLINKED ? (
        <ConnectContent onClose={close} />
      ) : (
        <ParticipateContent onClose={close} />
      )}
    </BottomSheetModal>
  );
};

const styles = StyleSheet.create({ handle: { width: 48, backgroundColor: colors.GRAY8 } });
