/*
 * Picks the content of the event's bottom sheet by the status it is given: connecting for an
 * unlinked user, the event's steps for the others. Because `type` is a prop, a changed status
 * swaps the content while the sheet stays open.
 */
import type { RefObject } from "react";
import { StyleSheet } from "react-native";

import { BottomSheetModal, type SheetModalHandle, useBottomSpace } from "@/components";
import { colors, hederaEventStatus, type HederaEventStatus } from "@/constants";

import { ConnectContent } from "./ConnectContent";
import { ParticipateContent } from "./ParticipateContent";

/**
 * An object ref, not a callback: the parent presents the sheet through it, and `close` reads the
 * same `current`.
 */
type Props = { ref: RefObject<SheetModalHandle | null>; type: HederaEventStatus };

/** First the wallet is connected, then the event's steps are taken. */
export const WalletConnectSheet = ({ ref, type }: Props) => {
  const bottomSpace = useBottomSpace();
  const close = () => ref.current?.close();
  return (
    <BottomSheetModal
      ref={ref}
      backdrop="dim"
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
