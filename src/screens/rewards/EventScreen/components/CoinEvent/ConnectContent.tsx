/*
 * Takes the user from two consents to a wallet linked on the server. The button records the
 * agreement and, if no address is known, opens the wallet view; it never links by itself. An
 * effect does that once address, UNLINKED status and agreement are all present, in whatever order
 * they arrive, so a new connection and an old one take the same path.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { requestLinkHederaWallet } from "@/api";
import { Button, TermsItem, Typography } from "@/components";
import { hederaEventStatus } from "@/constants";
import { useEvent, useFirstPress, useSingleFlight } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { disconnect } from "@/platform/wallet";
import { useSnackBarStore } from "@/stores";

import { showHederaEventStatus, useHederaEventStatus } from "../../../shared/useHederaEventStatus";
import { CustomConnectView } from "./CustomConnectView";
import { useWalletAccount } from "./walletAccount";

/** Presses within this time after the last one are ignored. */
const PAUSE = 5000;

/** What has to be agreed to, each with the id of its text. */
const consents = [
  { id: 1, label: "개인정보 제3자 제공 동의" },
  { id: 2, label: "개인정보 수집/이용 동의" },
];

const tell = (label: string) => useSnackBarStore.getState().show({ label, position: "bottom-safe-area" });

/** Connects the user's wallet with the event, after two consents. */
export const ConnectContent = ({ onClose }: { onClose: () => void }) => {
  const navigation = useScreenNavigation();
  const [given, setGiven] = useState<number[]>([]);
  // Apart from given, because ticking both boxes isn't yet the press that agrees to the linking.
  const [hasAgreed, setHasAgreed] = useState(false);
  const [isConnecting, setIsConnecting] = useState(false);
  const address = useWalletAccount((state) => state.address);
  const { eventStatus, refetch } = useHederaEventStatus();
  const wallets = useRef<{ open: () => void }>(null);

  const link = useSingleFlight(async (walletAddr: string) => {
    // A failure becomes false instead of being thrown, so that the status can still decide. If the
    // request fails but refetch gives LINKED, isDone is true and the user is told of success.
    const isLinked = await requestLinkHederaWallet({ walletAddr }).then(
      () => true,
      () => false,
    );
    if (isLinked) showHederaEventStatus(hederaEventStatus.LINKED);
    // The answer alone may have been lost.
    const isDone = isLinked || (await refetch()) === hederaEventStatus.LINKED;
    onClose();
    if (isDone) return tell("Tamrix 지갑 연동이 완료되었습니다.");
    tell("지갑 연동에 실패했습니다. 다시 시도해주세요.");
    // Forgets the address after a failure, so the next attempt opens the wallet view again instead
    // of reusing this connection.
    useWalletAccount.setState({ address: undefined });
    await disconnect();
  });
  const isUnlinked = eventStatus === hederaEventStatus.UNLINKED;
  // The effect depends on linkWallet; if its identity changed with each render, the effect would
  // run again and could send the request anew.
  const linkWallet = useEvent(link);
  useEffect(() => {
    // A wallet may still be connected from before.
    if (address && isUnlinked && hasAgreed) void linkWallet(address);
  }, [address, isUnlinked, hasAgreed, linkWallet]);

  // With an address at hand the agreement alone sets off the effect. Otherwise the button shows
  // its loading state until the wallet view reports that it has closed.
  const connect = useFirstPress(() => {
    setHasAgreed(true);
    if (address) return;
    setIsConnecting(true);
    wallets.current?.open();
  }, PAUSE);

  return (
    <View style={styles.page}>
      <Typography variant="H5_B" color="GRAY11">
        Tamrix 지갑을 연동하려면 아래 동의가 필요합니다.
      </Typography>
      <View>
        {consents.map(({ id, label }) => (
          <TermsItem
            key={id}
            title={label}
            optional={false}
            suffix=""
            checked={given.includes(id)}
            onChecked={(isGiven) => {
              // Ticking 2 when [1] is given makes [1, 2], which is as long as consents and enables
              // the button; unticking 1 leaves [2] and disables it.
              setGiven(isGiven ? [...given, id] : given.filter((other) => other !== id));
              // Any change to a consent takes the agreement back, so an address that arrives later
              // can't be linked without another press of the button.
              setHasAgreed(false);
            }}
            onDetail={() => {
              onClose();
              navigation.navigate("TermsHardCoding", { id });
            }}
          />
        ))}
      </View>
      <Button
        label="동의하고 Tamrix 지갑 연동하기"
        disabled={given.length < consents.length || !isUnlinked}
        isLoading={isConnecting}
        onPress={connect}
        style={styles.button}
      />
      <CustomConnectView ref={wallets} onClose={() => setIsConnecting(false)} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { gap: 12 },
  button: { marginTop: 12 },
});
