import { useEffect, useState } from "react";
import { Image, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { Button, Modal, Typography } from "@/components";
import { strings } from "@/constants";
import { useUserStore } from "@/stores";

import { isDueOutsideSuwon } from "./isDueOutsideSuwon";

/** Tells signed-in users elsewhere that the service runs in Suwon, and offers the way there. */
export const AreaPopup = ({ onPressMove }: { onPressMove: () => void }) => {
  const user = useUserStore((state) => state.user);
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    if (!user) return;
    isDueOutsideSuwon()
      .then((isDue) => isDue && setIsOpen(true))
      // Without a position there is nothing to tell.
      .catch(() => {});
  }, [user]);

  const close = () => setIsOpen(false);
  const move = () => {
    close();
    onPressMove();
  };
  return (
    <Modal visible={isOpen} dismissable={false} contentContainerStyle={styles.dialog}>
      <Typography variant="H3_B" textAlign="center">
        {strings.AREA_POPUP_MESSAGE}
      </Typography>
      <Typography variant="BODY5" textAlign="center">
        {strings.AREA_POPUP_DESCRIPTION}
      </Typography>
      <Image source={images.SUWON_AREA} style={styles.picture} />
      <View style={styles.buttons}>
        <Button type="solid-light-gray" label={strings.ACTION_DO_NEXT} onPress={close} style={styles.button} />
        <Button label={strings.ACTION_MOVE} onPress={move} style={styles.button} />
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  dialog: { gap: 12, padding: 20 },
  picture: { width: 180, height: 170, alignSelf: "center" },
  buttons: { flexDirection: "row", gap: 8, marginTop: 8 },
  button: { flex: 1 },
});
