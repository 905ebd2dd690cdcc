/*
 * Shows an invitation to signed-in users at most once a day, by asking the stored date under one
 * key whether it is due. The effect runs again when the user or `disabled` changes, and its
 * cleanup stops a check that is still waiting.
 */
import { useEffect, useState } from "react";
import { Image, StyleSheet } from "react-native";

import { images } from "@/assets";
import { Button, Modal } from "@/components";
import { storageKey } from "@/constants";
import { useUserStore } from "@/stores";

import { isDue, markShown } from "./daily";
import { Box, Title } from "./Popup";

const KEY = storageKey.common.STORE_ONBOARDING_POPUP_LATEST_SAW_DATE;

/** Invites store owners, once a day, to register their store. */
export const StoreOnboardingPopup = ({ disabled = false }: { disabled?: boolean }) => {
  const userId = useUserStore((state) => state.user?.id);
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    if (userId === undefined || disabled) return;
    let isWanted = true;
    const showIfDue = async () => {
      // `isWanted` is read after the wait, as the user may have changed meanwhile; a cancelled
      // check then doesn't use up the day.
      if (!(await isDue(KEY)) || !isWanted) return;
      // Stored before showing: if the write fails, the invitation stays hidden.
      await markShown(KEY);
      setIsShown(true);
    };
    showIfDue().catch(() => {});
    return () => {
      isWanted = false;
    };
  }, [userId, disabled]);
  return (
    <Modal visible={isShown} dismissable={false} contentContainerStyle={styles.card}>
      <Title>{"매장 스팟을\n등록해 보세요!"}</Title>
      <Image source={images.STORE_ONBOARDING_POPUP} style={styles.picture} resizeMode="contain" />
      <Box>{"현재 운영중인 매장이 있다면\n오르베스타 비즈에 가입하고\n매장 스팟을 등록하여 홍보해 보세요!"}</Box>
      <Button label="확인" onPress={() => setIsShown(false)} style={styles.button} />
    </Modal>
  );
};

const styles = StyleSheet.create({
  card: { padding: 20, borderRadius: 12 },
  picture: { width: "100%", maxWidth: 167, aspectRatio: 167 / 134, marginTop: 12, alignSelf: "center" },
  button: { marginTop: 24 },
});
