import { Image, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { Typography } from "@/components";
import { colors } from "@/constants";

/** What the alert says once there is a new spot of the user's own. */
export const PersonalSpotCreated = () => (
  <View style={styles.body}>
    <Typography variant="H4_B" color="GRAY11" textAlign="center" accessibilityRole="header">
      내 스팟을 만들었어요!
    </Typography>
    <Image source={images.MAIN_CHARACTER} style={styles.character} resizeMode="contain" />
    <Typography variant="BODY6" color="GRAY8" textAlign="center">
      {"지금부터 내 스팟에 매일 방문하여\n체크인하고 포인트를 받아보세요!"}
    </Typography>
  </View>
);

/** And once a neighbourhood spot has been asked for. */
export const SharedSpotCreated = () => (
  <View style={styles.body}>
    <Typography variant="H4_B" color="GRAY11" textAlign="center" accessibilityRole="header">
      {"동네 스팟이\n생성될 예정이에요"}
    </Typography>
    <Typography variant="BODY6" color="GRAY8" textAlign="center" mt={8}>
      동네스팟은 2주에 한 번씩 생성!
    </Typography>
    <Image source={images.CREATE_SHARED_SPOT} style={styles.spot} resizeMode="contain" />
    <View style={styles.next}>
      <Typography variant="BODY7" color="GRAY8" textAlign="center">
        {"동네 스팟이 생성되면\n매일 방문하여 체크인 해 보세요!"}
      </Typography>
    </View>
  </View>
);

const styles = StyleSheet.create({
  body: { alignItems: "center" },
  character: { width: 94, height: 96, marginVertical: 20 },
  spot: { width: 166, height: 156, marginVertical: 20 },
  next: { alignSelf: "stretch", padding: 14, borderRadius: 10, backgroundColor: colors.GRAY1 },
});
