import { Image, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { BottomBar, Button, Typography } from "@/components";
import { spotActivityType, strings } from "@/constants";
import { TextLink } from "@/missions/TextLink";
import { useScreenNavigation, useScreenRoute } from "@/navigation";

/** This kickboard has paid its points today; it may be ridden or taken out all the same. */
export default function DeviceActivityConfirmScreen() {
  const { previous, deviceViewActivity, selectedSlotNumber, spotGroupId, isGbike, fromStation } =
    useScreenRoute<"DeviceActivityConfirm">().params;
  const navigation = useScreenNavigation();
  const isDockOff = previous === spotActivityType.DOCK_OUT;

  const goOn = () => {
    if (isDockOff) return navigation.navigate("QrCamera", { isRental: true });
    const slot = { deviceViewActivity, spotGroupId, selectedSlotNumber, fromStation, isGbike };
    navigation.navigate("DeviceActivityGuide", { ...slot, fromConfirm: true });
  };

  return (
    <View style={styles.screen}>
      <View style={styles.contents}>
        <Typography variant="H2_B" color="GRAY11" accessibilityRole="header">
          {isDockOff
            ? strings.ALREADY_GOT_THE_POINT_OF_DOCK_OFF_DESCRIPTION
            : strings.ALREADY_GOT_THE_POINT_OF_RENTAL_DESCRIPTION}
        </Typography>
        {!isDockOff && (
          <Typography variant="BODY5" color="GRAY8" mt={12}>
            {strings.TAKE_POINT_ADDITIONAL_POINT_DESCRIPTION}
          </Typography>
        )}
        <Image source={images.STACKED_COIN} style={styles.picture} resizeMode="contain" alt="" />
      </View>
      <BottomBar>
        <Button
          label={isDockOff ? strings.KEEP_DOCK_OFF_DESCRIPTION : strings.KEEP_RENTAL_DESCRIPTION}
          onPress={goOn}
        />
        <TextLink label={strings.GO_TO_HOME} onPress={() => navigation.navigate("MainTab", { screen: "Mission" })} />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  contents: { flex: 1, paddingTop: 20, paddingHorizontal: 20 },
  picture: { flex: 1, width: "100%", marginVertical: 16 },
});
