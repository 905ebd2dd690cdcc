/*
 * Renders the button that leads into the coin event and the sheet behind it. A press makes sure
 * that a status is known, stops users whose wallet was linked before, and otherwise presents the
 * sheet, whose content follows the status. Two effects react to the status as well: one looks up
 * the wallet's account while the user is unlinked, the other announces the bonus event.
 */
import { useEffect, useRef, useState } from "react";
import { ActivityIndicator, Image, StyleSheet, View } from "react-native";

import { requestFetchHederaLinkStatus } from "@/api";
import { images, lotties } from "@/assets";
import { EdgeFade, Pressable, type SheetModalHandle, Typography, useBottomSpace } from "@/components";
import { colors, hederaEventStatus } from "@/constants";
import { useAppState, useDialog, useFirstPress } from "@/hooks";
import { Animation } from "@/platform/animation";
import { getAccount } from "@/platform/wallet";

import { useHederaEventStatus } from "../../../shared/useHederaEventStatus";
import { AlertContents } from "./AlertContents";
import { useWalletAccount } from "./walletAccount";
import { WalletConnectSheet } from "./WalletConnectSheet";

/** Presses within this time after the last one are ignored. */
const PAUSE = 5000;

/**
 * Partial on purpose: a status without an entry, or no status yet, falls back to the general label
 * in the button.
 */
const labels: Partial<Record<string, string>> = {
  [hederaEventStatus.UNLINKED]: "Tamrix 지갑 연동하기",
  [hederaEventStatus.BONUS_EVENT_COMPLETED]: "이벤트 참여 완료",
};

const BonusNews = () => (
  <AlertContents
    title={"보너스 이벤트에\n참여할 수 있어요!"}
    text="2,000P를 추가로 교환할 수 있어요!"
    picture={<Image source={images.CHARACTER_COIN_WALKING} style={styles.walking} />}
    notes={["지금부터 zuva, 체크인을 진행하고", "획득한 오르베스타 포인트로", "헤데라 코인을 교환할 수 있어요."]}
  />
);

type Props = { gradient?: boolean };

/** At the bottom of the coin event's page: the way into all of its steps. */
export const WalletConnectButton = ({ gradient = true }: Props) => {
  const appState = useAppState();
  const bottomSpace = useBottomSpace();
  const { eventStatus, readAgain } = useHederaEventStatus(true);
  const sheet = useRef<SheetModalHandle>(null);
  const [isBusy, setIsBusy] = useState(false);

  const isUnlinked = eventStatus === hederaEventStatus.UNLINKED;
  // Depends on the boolean and not on the status itself, so a change between two linked statuses
  // doesn't run it again. The address found goes to the shared `useWalletAccount` store.
  useEffect(() => {
    if (!isUnlinked) return;
    // Without the wallets' service there is none to be found.
    getAccount().then(
      (address) => useWalletAccount.setState({ address }),
      () => {},
    );
  }, [isUnlinked]);

  const { alert, tellFailure } = useDialog();
  // Also runs on mount, so the news appears when the page opens with this status already known.
  // `alert` is a dependency: if its identity changed, the news would show again.
  useEffect(() => {
    if (eventStatus !== hederaEventStatus.EVENT_2_COMPLETED) return;
    // The exchange that leads there ends on a page of its own.
    void alert("", <BonusNews />);
  }, [alert, eventStatus]);

  const openSheet = async () => {
    // The page may have opened without an answer.
    const status = eventStatus ?? (await readAgain().catch(tellFailure));
    // If reading the status failed, `tellFailure` has been called with the reason, and the sheet
    // stays closed.
    if (!status) return;
    // The link history is requested only for an unlinked status; the `&&` spares the others the
    // request. If it throws, the sheet isn't presented, and `press` catches the error.
    if (status === hederaEventStatus.UNLINKED && (await requestFetchHederaLinkStatus()).row.isLinked) {
      return void alert(
        "지갑 연동 이력이 있어요!",
        "지갑을 연동한 후 오르베스타 탈퇴 및 재가입한 경우라면, 다음 이벤트를 기다려 주세요!",
      );
    }
    sheet.current?.present();
  };
  // `openSheet` can reject, so its errors are caught before the last line; otherwise the spinner
  // would stay in place of the button.
  const press = useFirstPress(async () => {
    setIsBusy(true);
    // The connection's own messages say what is wrong.
    await openSheet().catch(() => {});
    setIsBusy(false);
  }, PAUSE);

  // The sheet is mounted together with the button, so its ref is there by the time of a press.
  // Until a status has come it is given UNLINKED.
  return (
    <View>
      {gradient && <EdgeFade />}
      <View style={[styles.bar, { paddingBottom: bottomSpace }]}>
        {isBusy ? (
          <View style={[styles.button, styles.busy]}>
            <ActivityIndicator color={colors.GRAY11} />
          </View>
        ) : (
          <Pressable onPress={press} opacity={0.8} hitSlop={0} style={styles.button}>
            <Animation
              // Players stand still after the app was in the background.
              key={appState}
              source={lotties.CHECKINABLE_BUTTON_BACKGROUND}
              autoPlay
              loop
              isCovering
              style={styles.animation}
            />
            <Typography variant="BUTTON2" color="WHITE">
              {(eventStatus && labels[eventStatus]) ?? "Tamrix 이벤트 참여하기"}
            </Typography>
          </Pressable>
        )}
      </View>
      <WalletConnectSheet ref={sheet} type={eventStatus ?? hederaEventStatus.UNLINKED} />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 20, backgroundColor: colors.WHITE },
  button: {
    alignItems: "center",
    justifyContent: "center",
    height: 56,
    borderRadius: 10,
    backgroundColor: colors.MAIN5,
    overflow: "hidden",
  },
  busy: { backgroundColor: colors.GRAY4 },
  animation: { position: "absolute", top: 0, bottom: 0, left: 0, right: 0, aspectRatio: undefined },
  walking: { alignSelf: "stretch", width: "100%", height: "auto", aspectRatio: 295 / 156 },
});
