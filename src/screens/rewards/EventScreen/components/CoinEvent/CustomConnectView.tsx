/*
 * Shows a bottom sheet that connects a wallet. The parent calls `open` through the ref, which
 * starts a connection and presents the sheet. `useWalletConnection` then supplies a link and a
 * state, and `contents` turns the two into a retry, a spinner, a QR code or a button that opens
 * the wallet. A successful connection closes the sheet, and its dismissal reaches the parent
 * through `onClose`.
 */
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import {
  BottomSheetModal,
  Button,
  Icon,
  Loading,
  Pressable,
  type SheetModalHandle,
  Typography,
  useBottomSpace,
} from "@/components";
import { colors } from "@/constants";
import { useAnnouncement } from "@/hooks";
import { copyText } from "@/platform/clipboard";
import { useSnackBarStore } from "@/stores";

import { QrCode } from "./QrCode";
import { useWalletConnection } from "./useWalletConnection";

const APPROVE = "Tamrix 앱에서 연결을 승인해 주세요.";

type Props = { ref?: Ref<{ open: () => void }>; onClose: () => void };

/** Leads to the wallet app on this phone, or shows its code to a wallet on another one. */
export const CustomConnectView = ({ ref, onClose }: Props) => {
  const sheet = useRef<SheetModalHandle>(null);
  const bottomSpace = useBottomSpace();
  const [hasCode, setHasCode] = useState(false);
  const { link, state, begin, ask } = useWalletConnection({ onConnected: () => sheet.current?.close() });
  useImperativeHandle(ref, () => ({
    // `hasCode` would otherwise keep its value from the last opening. `begin` isn't awaited, as it
    // settles only when the connection does, and the sheet has to be visible in the meantime.
    open: () => {
      setHasCode(false);
      void begin();
      sheet.current?.present();
    },
  }));

  useAnnouncement(state === "asking" && APPROVE);

  const copyLink = async () => {
    if (!link) return;
    await copyText(link);
    useSnackBarStore.getState().show({ label: "복사되었습니다", position: "bottom-safe-area" });
  };

  const contents = () => {
    // Checked before the link: a failed attempt leaves `link` set, so the other order would go on
    // offering a connection that has ended.
    if (state === "failed") {
      return (
        <>
          <Typography variant="BODY6" color="GRAY8" textAlign="center">
            {"지갑과 연결하지 못했어요.\nTamrix 앱이 설치되어 있는지 확인해 주세요."}
          </Typography>
          <Button type="outline-purple" size="H_48" label="다시 시도" onPress={begin} />
        </>
      );
    }
    // `begin` clears the old link, and the new one comes through the callback given to `connect`,
    // so there is a gap to fill.
    if (!link) return <Loading />;
    if (hasCode) {
      return (
        <>
          <QrCode text={link} size={220} />
          <Button type="solid-light-gray" size="H_48" label="링크 복사하기" onPress={copyLink} />
        </>
      );
    }
    return (
      <>
        <Pressable onPress={ask} disabled={state === "asking"} accessibilityLabel="Tamrix" style={styles.wallet}>
          <View style={styles.picture}>
            <Icon name="COIN_SMILE" size={40} />
          </View>
          <Typography variant="H9_M" color="GRAY11">
            Tamrix
          </Typography>
        </Pressable>
        {state === "asking" && (
          <Typography variant="BODY7" color="GRAY8">
            {APPROVE}
          </Typography>
        )}
      </>
    );
  };

  // The switch at the bottom only flips `hasCode`. Both ways use the same link, so changing
  // between them starts no new connection.
  return (
    <BottomSheetModal
      ref={sheet}
      backdrop="dim"
      onDismiss={onClose}
      contentsContainerStyle={{ paddingHorizontal: 20, paddingBottom: bottomSpace }}
    >
      <Typography variant="H5_B" color="GRAY11" textAlign="center" accessibilityRole="header" my={12}>
        탐릭스(Tamrix) 앱을 선택해 주세요
      </Typography>
      <View style={styles.contents}>{contents()}</View>
      {link && state !== "failed" && (
        <Button
          type="outline-black"
          size="H_48"
          label={hasCode ? "이 휴대폰의 지갑으로 연결" : "다른 휴대폰의 지갑으로 연결"}
          onPress={() => setHasCode(!hasCode)}
        />
      )}
    </BottomSheetModal>
  );
};

const styles = StyleSheet.create({
  contents: { alignItems: "center", justifyContent: "center", gap: 16, minHeight: 180, paddingVertical: 16 },
  wallet: { alignItems: "center", gap: 8, padding: 8 },
  picture: {
    alignItems: "center",
    justifyContent: "center",
    width: 64,
    height: 64,
    borderRadius: 16,
    backgroundColor: colors.GRAY1,
  },
});
