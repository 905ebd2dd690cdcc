/*
 * Tells the customer that this kickboard pays no more points today and lets them go on without
 * them. The button hands the device to the rules screen together with a flag saying the benefit is
 * spent, and the link returns to the first screen of the stack. Nothing is requested or stored
 * here.
 */
import { Image, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { BottomBar, Button, Typography } from "@/components";
import { TextLink } from "@/missions/TextLink";
import { useScreenNavigation, useScreenRoute } from "@/navigation";

import { useDockOnHeader } from "../useDockOnHeader";

/** This kickboard has paid its points today; it may be docked all the same. */
export default function DockOnConfirmScreen() {
  const { device } = useScreenRoute<"DockOnConfirm">().params;
  const navigation = useScreenNavigation();
  useDockOnHeader();
  // The rules screen passes alreadyGotBenefit on to the guide, where true removes the promise of
  // points and starts the dock-on as an ordinary one, even for a device with hasGoldenChance.
  return (
    <View style={styles.screen}>
      <View style={styles.contents}>
        <Typography variant="H2_B" color="GRAY11" accessibilityRole="header">
          {"오늘 이미 포인트를 받은 기기\n입니다. 포인트는 한 기기당\n하루에 한 번만 제공됩니다."}
        </Typography>
        <Typography variant="BODY5" color="GRAY8" mt={12}>
          {"스테이션 근처에 있는 다른 킥보드를 주워심은 후\n추가로 포인트를 받아보세요."}
        </Typography>
        <Image source={images.STACKED_COIN} style={styles.picture} resizeMode="contain" />
      </View>
      <BottomBar>
        <Button
          label="계속 주워심을래요"
          onPress={() => navigation.navigate("DockOnRequiredGuide", { device, alreadyGotBenefit: true })}
        />
        <TextLink label="홈으로 이동" onPress={() => navigation.popToTop()} />
      </BottomBar>
    </View>
  );
}

/**
 * Contents and picture both flex, so the picture takes the height that the texts leave and the
 * bottom bar keeps its own.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  contents: { flex: 1, paddingTop: 20, paddingHorizontal: 20 },
  picture: { flex: 1, width: "100%", marginVertical: 16 },
});
