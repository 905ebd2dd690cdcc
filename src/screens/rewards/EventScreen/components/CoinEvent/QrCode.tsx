import encode from "qrcode-generator";
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";

import { colors } from "@/constants";

/** The light border without which a reader doesn't find the code. */
const BORDER = 2;

/** A text as a code that another phone's camera reads. */
export const QrCode = ({ text, size }: { text: string; size: number }) => {
  const code = encode(0, "L");
  code.addData(text);
  code.make();
  const count = code.getModuleCount();
  const places = Array.from({ length: count }, (_, place) => place);
  const squares = places.flatMap((y) => places.filter((x) => code.isDark(y, x)).map((x) => `M${x} ${y}h1v1h-1z`));
  const side = count + 2 * BORDER;
  return (
    <View accessible accessibilityRole="image" accessibilityLabel="지갑 연결 QR 코드" style={styles.paper}>
      <Svg width={size} height={size} viewBox={`${-BORDER} ${-BORDER} ${side} ${side}`}>
        <Path d={squares.join("")} fill={colors.BLACK} />
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({ paper: { backgroundColor: colors.WHITE } });
