/*
 * Draws a notice box with three texts on the left and a picture on the right. It keeps no state;
 * `style` is applied last, so a caller can override the padding and even the ground.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { images } from "@/assets";
import { type ColorName, colors, strings } from "@/constants";

import { Typography } from "../primitives/Typography";

/**
 * `background` is a key of `colors`, not a colour value.
 */
type Props = { background?: ColorName; style?: StyleProp<ViewStyle> };

/** Reminds that only kickboards with the service's module earn anything, and shows the module. */
export const PlusBenefitsCaution = ({ background = "GRAY1", style }: Props) => (
  <View style={[styles.box, { backgroundColor: colors[background] }, style]}>
    <View style={styles.texts}>
      <Typography variant="H7_B" color="GRAY11">
        {strings.PLUS_BENEFITS_CAUTION_HEADING}
      </Typography>
      <Typography variant="BODY7" color="GRAY11" mt={2}>
        {"오르베스타에서 혜택을 받으려면\n모듈이 부착된 킥보드를 이용해야 해요."}
      </Typography>
      <Typography variant="BODY8" color="GRAY6" mt={8}>
        {strings.PLUS_BENEFITS_CAUTION_DESCRIPTION_2}
      </Typography>
    </View>
    <Image source={images.RX_MODULE2} style={styles.picture} alt="RX_MODULE" />
  </View>
);

/**
 * `texts` takes what the picture and the gap leave over: in a box 335 wide that is 335 - 40 - 80 -
 * 12 = 203.
 */
const styles = StyleSheet.create({
  box: { flexDirection: "row", gap: 12, padding: 20, paddingBottom: 60 },
  texts: { flex: 1 },
  picture: { width: 80, height: 80 },
});
