/*
 * Lays out what the sheet tells about one partner kickboard, with texts on the left, a picture on
 * the right and the action below them. The action depends on the mission filter in the map store
 * and not on the device, so a change of filter swaps the button while the device stays the same.
 * Docking on is left to DockOnButtons and its hook, while renting goes straight from here to the
 * QR camera.
 */
import { Image, StyleSheet, View } from "react-native";

import { customDockOffEventCategories, sendClick } from "@/analytics";
import { Button, Typography } from "@/components";
import { colors, KickboardMissionFilter, radii } from "@/constants";
import { MapElements } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { useMapFilterStore } from "@/stores";

import { getShownSerial } from "../sections/shownSerial";
import { useFarePolicy } from "../sections/useFarePolicy";
import { DockOnButtons } from "./DockOnButtons";

export const Contents = ({ device }: { device: MapElements.Device }) => {
  // The golden chance wins over the module: a kickboard with both is tagged and coloured as
  // golden, one with the module alone gets the short tag, and one with neither the third. The
  // battery is compared with undefined further down, so a charge of 0 still shows as "0%".
  const { company, companyEnum, battery, hasRxModule, hasGoldenChance } = device;
  // Selects the one field, so other changes in the map store don't render this again.
  const filter = useMapFilterStore((state) => state.kickboardMissionFilter);
  const fare = useFarePolicy(device);
  return (
    <View style={styles.contents}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <View style={[styles.tag, hasGoldenChance && styles.golden]}>
            <Typography variant="H11_M" color={hasGoldenChance ? "WHITE" : "GRAY11"}>
              {hasGoldenChance ? "황금 킥보드" : hasRxModule ? "킥보드" : "일반 킥보드"}
            </Typography>
          </View>
          <Typography variant="H5_B" color="GRAY11" numberOfLines={1} accessibilityRole="header">
            {[company.name, getShownSerial(device)].filter(Boolean).join(" ")}
          </Typography>
          <View style={styles.facts}>
            {battery !== undefined && (
              <Typography variant="BODY7" color="GRAY8" accessibilityLabel={`충전 ${battery}%`}>
                {`${battery}%`}
              </Typography>
            )}
            <Typography variant="BODY7" color="GRAY8" numberOfLines={1}>
              {fare}
            </Typography>
          </View>
        </View>
        <Image source={MapElements.Device.getMedia(companyEnum, hasGoldenChance)} style={styles.picture} />
      </View>
      {hasGoldenChance && (
        <View style={styles.note}>
          <Typography variant="H10_M" color="GRAY11" textAlign="center">
            황금 킥보드 zuva하면 최대 3,000P 획득 가능!
          </Typography>
        </View>
      )}
      {filter === KickboardMissionFilter.DOCK_ON_WITHOUT_RENTAL && <DockOnButtons device={device} />}
      {filter === KickboardMissionFilter.RENTAL && <RentalButton device={device} />}
    </View>
  );
};

/**
 * The isRental flag is what sets this scan apart from the one useDockOn opens, which hands over
 * the device alone.
 */
const RentalButton = ({ device }: { device: MapElements.Device }) => {
  const navigation = useScreenNavigation();
  return (
    <Button
      label="빌려타기"
      onPress={() => {
        const key = customDockOffEventCategories.MAP_KICK_RENT_PIN1_MODAL_RENT_BTN;
        sendClick(key);
        navigation.navigate("QrCamera", { device, isRental: true });
      }}
    />
  );
};

/**
 * The texts take the width that the picture of 60 and the gap of 16 leave over. In contents,
 * space-between pushes the last child, normally the button, to the bottom of the sheet.
 */
const styles = StyleSheet.create({
  contents: { flex: 1, justifyContent: "space-between", gap: 10, paddingTop: 4, paddingHorizontal: 20 },
  row: { flexDirection: "row", alignItems: "center", gap: 16 },
  texts: { flex: 1, alignItems: "flex-start" },
  tag: {
    marginBottom: 6,
    paddingVertical: 3,
    paddingHorizontal: 9,
    borderRadius: radii.full,
    backgroundColor: colors.GRAY2,
  },
  golden: { backgroundColor: colors.YELLOW5 },
  facts: { alignSelf: "stretch", flexDirection: "row", flexWrap: "wrap", columnGap: 24, minHeight: 20, marginTop: 2 },
  picture: { width: 60, height: 60 },
  note: { paddingVertical: 7, borderRadius: 8, backgroundColor: colors.YELLOW9 },
});
