/*
 * Draws a card about inviting friends; a tap anywhere on it reports the click and then opens
 * `InviteFriends`.
 */
import { Image, StyleSheet } from "react-native";

import { customHomeEventCategories, sendClick } from "@/analytics";
import { images } from "@/assets";
import { Typography } from "@/components";
import { useAuthCheckNavigation } from "@/hooks";

import { Panel } from "./Panel";

export const InviteFriend = () => {
  const navigation = useAuthCheckNavigation();
  const open = () => {
    sendClick(customHomeEventCategories.HOME_INVITATION_BTN);
    navigation.navigate("InviteFriends");
  };
  return (
    <Panel onPress={open} style={styles.panel}>
      <Typography variant="H6_M" color="GRAY11">
        {"친구 초대하고\n"}
        <Typography inherit bold color="MAIN5">
          1,000 포인트 받기
        </Typography>
      </Typography>
      <Image source={images.HOME_INVITE_FRIEND} style={styles.picture} />
    </Panel>
  );
};

/**
 * The picture's height comes from its width: in a panel 335 wide it is about 154 wide and 96 high.
 * At the maximum width of 160 it is 100 high, just the height of the panel, so a wider panel
 * doesn't cut it off.
 */
const styles = StyleSheet.create({
  panel: { justifyContent: "center", height: 100, paddingHorizontal: 20, overflow: "hidden" },
  // On a narrow phone the text needs more than half of the panel.
  picture: { position: "absolute", right: 0, bottom: 0, width: "46%", height: "auto", maxWidth: 160, aspectRatio: 1.6 },
});
