import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { Image, StyleSheet, View } from "react-native";

import { customCheckInEventCategories as events, sendClick, sendView } from "@/analytics";
import { images } from "@/assets";
import { Button, Modal, Typography } from "@/components";
import { SpotType } from "@/models";
import { useSpotTicketsQuery } from "@/hooks";
import { useScreenNavigation } from "@/navigation";

/** First the stamp that earned the ticket is seen to fall onto the board. */
const PAUSE = 1500;

/** Offers to open a neighbourhood spot to those who hold a ticket, after each answer that has one. */
export const SharedSpotPermissionModal = () => {
  const navigation = useScreenNavigation();
  const isFocused = useIsFocused();
  const [isOffered, setIsOffered] = useState(false);
  const { data: tickets = [] } = useSpotTicketsQuery(({ length }) => {
    setIsOffered(length > 0);
    if (length > 0) sendView(events.checkinmission_creation_popup);
  });

  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), PAUSE);
    return () => clearTimeout(timer);
  }, []);

  const close = (key: string) => {
    setIsOffered(false);
    sendClick(key);
  };
  const create = () => {
    close(events.checkinmission_creation_popup_create_btn);
    navigation.navigate("AddSpotSearchOnMap", { type: SpotType.SHARED });
  };

  return (
    <Modal visible={isReady && isOffered && isFocused} dismissable={false} contentContainerStyle={styles.box}>
      <Typography variant="H4_B" color="GRAY11" textAlign="center">
        {"동네 스팟을 만들 수 있는\n기회가 생겼어요!"}
      </Typography>
      <Image source={images.SHARED_SPOT_PERMISSION_MODAL} style={styles.picture} resizeMode="contain" />
      <Typography variant="BODY6" color="GRAY8" textAlign="center">
        {`현재 보유한 생성권 : 총 ${tickets.length}회`}
      </Typography>
      <View style={styles.actions}>
        <Button
          type="solid-light-gray"
          label="다음에"
          style={styles.action}
          onPress={() => close(events.checkinmission_creation_popup_next_btn)}
        />
        <Button label="만들기" style={styles.action} onPress={create} />
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  box: { padding: 20, paddingTop: 28 },
  picture: { width: "100%", height: "auto", aspectRatio: 295 / 156, marginVertical: 16, borderRadius: 12 },
  actions: { flexDirection: "row", gap: 12, marginTop: 24 },
  action: { flex: 1 },
});
