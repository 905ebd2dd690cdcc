/*
 * Lays the scanner's texts, its children and the window's brackets over the camera's picture and
 * darkens what lies outside the window. The column is laid out first; onLayout then reports the
 * band's place through onBand, and the parent hands it back as band. With it, Darkness cuts the
 * hole where the brackets stand. Until that report arrives the whole picture is dark.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import Svg, { Path } from "react-native-svg";

import { Icon, Typography, useBottomSpace, useSafeAreaInsets } from "@/components";
import { colors } from "@/constants";

import type { Mode } from "../modes";

/** The arrow lies over the picture. */
const HEADER_HEIGHT = 56;
/**
 * Side of the square window as well as the band's height. The band, the brackets and the hole are
 * sized from it, so they change together.
 */
const BAND_HEIGHT = 206;
/** On a shorter screen the torch would be out of reach below the drawing. */
const HEIGHT_FOR_DRAWING = 620;

/** Where on the screen the window is. */
export type Band = { top: number; height: number };

type Props = {
  mode: Mode;
  isDeveloping: boolean;
  /** Once `onBand` has told it. */
  band?: Band;
  /**
   * Called from onLayout, so again when the band moves, for instance because the text above it
   * wraps differently.
   */
  onBand: (band: Band) => void;
  /** Below the information. */
  children: ReactNode;
};

/** Darkens the camera's picture but for the window into which the code belongs. */
export const ScanFrame = ({ mode, isDeveloping, band, onBand, children }: Props) => {
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const bottomSpace = useBottomSpace();
  return (
    <View style={styles.frame}>
      <Darkness band={band} />
      <View style={[styles.upper, { paddingTop: top + HEADER_HEIGHT }]}>
        {height - top >= HEIGHT_FOR_DRAWING && <Icon name="QR_BACKGROUND" size={60} />}
        <Typography variant="H5_B" color="WHITE" textAlign="center" mt={12} accessibilityRole="header">
          {"킥보드 상단의\nQR코드를 찍어주세요"}
        </Typography>
      </View>
      <View
        style={styles.band}
        onLayout={({ nativeEvent: { layout } }) => onBand({ top: layout.y, height: layout.height })}
      >
        <View style={styles.window}>
          {corners.map((corner, index) => (
            <View key={index} style={[styles.corner, corner]} />
          ))}
        </View>
      </View>
      <View style={styles.lower}>
        <ScrollView contentContainerStyle={[styles.contents, { paddingBottom: bottomSpace }]}>
          <View style={styles.information}>
            {mode.title && (
              <Typography variant="H7_B" color="WHITE" textAlign="center" mb={6}>
                {mode.title}
              </Typography>
            )}
            <Typography variant="BODY6" color="WHITE" textAlign="center">
              {isDeveloping ? `${mode.text}\n${mode.developmentText}` : mode.text}
            </Typography>
          </View>
          {children}
        </ScrollView>
      </View>
    </View>
  );
};

const EDGE = 4;
const ROUND = 16;

/** One piece, so that no seam shows beside the window. */
const Darkness = ({ band }: { band?: Band }) => {
  const { width, height } = useWindowDimensions();
  // Straight part of one side, without its two rounded corners: 206 - 2 * 16 = 174.
  const side = BAND_HEIGHT - 2 * ROUND;
  // A quarter circle drawn clockwise from the current point; x and y are 1 or -1 and give the
  // direction in which it ends.
  const corner = (x: number, y: number) => `a${ROUND} ${ROUND} 0 0 1 ${x * ROUND} ${y * ROUND}`;
  // Starts right after the upper left corner and runs clockwise. On a width of 390 that is x =
  // 108; the top edge ends at 282 and its arc at 298, and the left edge lies at 92, so the hole is
  // 206 wide and centred like the window.
  const hole =
    band &&
    `M${(width - side) / 2} ${band.top}h${side}${corner(1, 1)}v${side}${corner(-1, 1)}h${-side}${corner(-1, -1)}v${-side}${corner(1, -1)}z`;
  // With evenodd, the area inside both outlines stays unfilled. Both run clockwise, so the default
  // nonzero rule would paint the window too.
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Path d={`M0 0h${width}v${height}h${-width}z${hole ?? ""}`} fillRule="evenodd" fill="rgba(0, 0, 0, 0.9)" />
    </Svg>
  );
};

const corners = [
  { top: 0, left: 0, borderTopWidth: EDGE, borderLeftWidth: EDGE, borderTopLeftRadius: ROUND },
  { top: 0, right: 0, borderTopWidth: EDGE, borderRightWidth: EDGE, borderTopRightRadius: ROUND },
  { bottom: 0, left: 0, borderBottomWidth: EDGE, borderLeftWidth: EDGE, borderBottomLeftRadius: ROUND },
  { bottom: 0, right: 0, borderBottomWidth: EDGE, borderRightWidth: EDGE, borderBottomRightRadius: ROUND },
];

const styles = StyleSheet.create({
  frame: { flex: 1 },
  upper: { alignItems: "center", paddingBottom: 24 },
  band: { alignItems: "center", height: BAND_HEIGHT },
  window: { width: BAND_HEIGHT, height: BAND_HEIGHT },
  corner: { position: "absolute", width: 36, height: 36, borderColor: colors.WHITE },
  lower: { flex: 1 },
  contents: { flexGrow: 1, alignItems: "center", justifyContent: "space-evenly", gap: 16, padding: 20 },
  information: {
    width: "100%",
    maxWidth: 520,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.GRAY10,
  },
});
