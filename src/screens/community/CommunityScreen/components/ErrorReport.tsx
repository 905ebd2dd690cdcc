/*
 * Draws a centred panel with a picture, two lines of text and a button that opens the chat; it
 * takes no props and keeps no state.
 */
import { Image, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { Button, Typography } from "@/components";
import { openChat } from "@/stores";

/** Where to tell of an error, in place of posts. */
export const ErrorReport = () => (
  <View style={styles.panel}>
    <Image source={images.ERROR_REPORT_KAKAO} style={styles.picture} />
    <Typography variant="H6_M" color="GRAY11" textAlign="center" mt={20}>
      {"오류 문의 및 제보는\n오르베스타 카카오채널로 문의주세요"}
    </Typography>
    <Typography variant="BODY6" color="GRAY7" textAlign="center" mt={8} mb={24}>
      더 정확한 답변을 받으실 수 있어요
    </Typography>
    <Button size="H_48" label="문의하러 가기" onPress={openChat} />
  </View>
);

/**
 * The panel fills the space its parent gives it, so its contents are centred in the whole area.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: "center", justifyContent: "center", padding: 20 },
  picture: { width: 154, height: 154 },
});
