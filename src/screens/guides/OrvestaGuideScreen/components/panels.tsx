/*
 * Holds the blocks that guide pages place in or between steps. Panel gives the ground, padding and
 * rounded corners, and ModulePanel and Introduction adjust it through the style they pass.
 */
import type { ReactNode } from "react";
import { Image, type ImageRequireSource, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { images } from "@/assets";
import { Typography } from "@/components";
import { colors, radii } from "@/constants";

// What stands on a ground of its own among the steps.

export const Panel = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.panel, style]}>{children}</View>
);

/** The part by which a kickboard is known that stations take. */
export const ModulePanel = () => (
  <Panel style={styles.module}>
    <Image source={images.RX_MODULE} style={styles.modulePicture} />
    <Typography variant="BODY7" color="GRAY8" flex={1}>
      {"오르베스타 스테이션에 주차가능한\n모듈을 확인해 주세요."}
    </Typography>
  </Panel>
);

/**
 * Without a caption just the picture is drawn.
 */
type Half = { source: ImageRequireSource; caption?: string };

/**
 * The tuple type demands exactly two pictures. Both halves have flex 1 and so share the width
 * equally: 291 less the gap of 12 leaves 139.5 apiece, which makes a picture about 251 high.
 */
export const PicturePair = ({ pictures }: { pictures: [Half, Half] }) => (
  <View style={styles.pair}>
    {pictures.map(({ source, caption }, index) => (
      <View key={index} style={styles.half}>
        <Image source={source} style={styles.halfPicture} />
        {caption && (
          <Typography variant="H12_M" color="GRAY8" textAlign="center" mt={8}>
            {caption}
          </Typography>
        )}
      </View>
    ))}
  </View>
);

/** Says what the steps of a group are about. */
export const Introduction = ({ heading, text }: { heading: string; text: string }) => (
  <Panel style={styles.introduction}>
    <Typography variant="H9_B" color="GRAY11">
      {heading}
    </Typography>
    <Typography variant="BODY7" color="GRAY9" mt={4}>
      {text}
    </Typography>
  </Panel>
);

/** Parts two groups. */
export const GroupLine = () => <View style={styles.line} />;

/**
 * Since a passed style comes after panel, module and introduction replace only what they name. The
 * introduction drops the top margin, as an open FoldingMenu already pads 20 there, and sets side
 * margins because it stands outside the padded steps.
 */
const styles = StyleSheet.create({
  panel: { padding: 16, marginTop: 20, borderRadius: radii.sm, backgroundColor: colors.GRAY1 },
  module: { flexDirection: "row", alignItems: "center", gap: 8, padding: 12, marginTop: 12 },
  modulePicture: { width: 40, height: 40 },
  pair: { flexDirection: "row", gap: 12 },
  half: { flex: 1 },
  halfPicture: { width: "100%", height: "auto", aspectRatio: 123 / 221 },
  introduction: { marginTop: 0, marginHorizontal: 20, marginBottom: 28 },
  line: { height: 1, marginVertical: 12, marginHorizontal: 20, backgroundColor: colors.GRAY2 },
});
