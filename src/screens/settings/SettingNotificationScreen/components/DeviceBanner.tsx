/*
 * Tells that the phone's notifications are off and leads to the settings where they can be turned
 * on. The whole box is one press target, so the line with the chevron needs no handler of its own.
 * Whether the banner appears is up to its owner; it checks no permission itself.
 */
import { StyleSheet, View } from "react-native";

import { customMoreEventCategories, sendClick } from "@/analytics";
import { Icon, Pressable, Typography } from "@/components";
import { colors } from "@/constants";
import { openSettings } from "@/platform/permissions";

const openDeviceSettings = async () => {
  // The click is reported only after the settings have opened, so it counts successful openings
  // rather than presses.
  await openSettings();
  sendClick(customMoreEventCategories.NOTIFICATIONSETTING_DEVICE_BTN);
};

/** For a phone that shows no notifications of the app, whatever is chosen below. */
export const DeviceBanner = () => (
  <Pressable onPress={() => void openDeviceSettings()} style={styles.box}>
    <Icon name="BELL_DENIED" size={48} />
    <Typography variant="H8_B" color="GRAY11" textAlign="center" mt={8}>
      현재 기기 알림이 꺼져 있어요!
    </Typography>
    <Typography variant="BODY9" color="GRAY8" textAlign="center" mt={4}>
      오르베스타의 중요한 알림을 푸시로 받을 수 없어요.
    </Typography>
    <View style={styles.link}>
      <Typography variant="H10_M" color="MAIN5">
        기기 알림 켜러 가기
      </Typography>
      <Icon name="CHEVRON_RIGHT" size={16} color="MAIN5" />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  box: {
    alignItems: "center",
    marginHorizontal: 20,
    marginTop: 12,
    padding: 20,
    borderRadius: 12,
    backgroundColor: colors.GRAY1,
  },
  link: { flexDirection: "row", alignItems: "center", gap: 2, marginTop: 12 },
});
