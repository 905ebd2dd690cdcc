/*
 * Lays out a single lesson, with the picture in the room left above the speech bubble and the
 * character at the lower right. The measured size of that room sets the size of the picture's
 * frame, and the target lies over the same frame, so both scale together. A page offers one way
 * on, either the target or the button in the bubble. Both call `onNext`, and the parent decides
 * what follows.
 */
import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";

import { icons, images } from "@/assets";
import { Icon, Pressable, Typography } from "@/components";
import { useAnnouncement } from "@/hooks";

import { guideCharacterType, type GuidePage } from "../guides";
import { PointingHand } from "./PointingHand";
import { TapTarget } from "./TapTarget";

/**
 * Width over height. Targets are placed by shares of this frame, so a picture of another shape
 * would be fitted inside it and its targets would sit off.
 */
const PICTURE_RATIO = 3 / 4;
const BUBBLE_COLOR = "#ECE6FA";

type Props = { page: GuidePage; onNext: () => void };

/** One lesson: a picture of the app, and the guide character that explains it. */
export const TutorialContents = ({ page: { picture, character, caption, target }, onNext }: Props) => {
  useAnnouncement(caption);
  // Zero until the first layout, so the picture has no size before `onLayout` reports one.
  const [area, setArea] = useState({ width: 0, height: 0 });
  // The tighter side wins. An area of 360 by 600 gives min(600, 480) = 480, so the frame is 360 by
  // 480; at 360 by 400 it is 300 by 400.
  const height = Math.min(area.height, area.width / PICTURE_RATIO);
  return (
    <View style={styles.page}>
      <View style={styles.area} onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}>
        <View style={{ height, width: height * PICTURE_RATIO }}>
          <Image source={images[picture]} resizeMode="contain" style={styles.picture} />
          {target && <TapTarget target={target} onPress={onNext} />}
        </View>
      </View>
      <View>
        <View style={styles.bubble}>
          <Typography variant="H6_B" color="GRAY11" numberOfLines={3}>
            {caption}
          </Typography>
          {!target && (
            <Pressable onPress={onNext} accessibilityLabel="다음" hitSlop={12} style={styles.next}>
              <Icon name="NEXT_BUTTON" style={styles.nextPicture} />
              <PointingHand turn={-20} style={styles.nextHand} />
            </Pressable>
          )}
        </View>
        <Image source={icons.SPEECH_BUBBLE_TAIL} tintColor={BUBBLE_COLOR} style={styles.tail} />
        <Image source={images[guideCharacterType[character]]} style={styles.character} />
      </View>
    </View>
  );
};

/**
 * The area's margin of -12 takes back part of the page's padding of 20, so the picture may come
 * within 8 of the edge while the bubble keeps 20.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 20, paddingBottom: 12 },
  area: { flex: 1, alignItems: "center", justifyContent: "flex-end", marginHorizontal: -12, marginBottom: 16 },
  picture: { width: "100%", height: "100%" },
  bubble: {
    // The hand reaches over the bubble's tail.
    zIndex: 1,
    minHeight: 150,
    paddingVertical: 24,
    paddingLeft: 24,
    paddingRight: 48,
    borderRadius: 30,
    backgroundColor: BUBBLE_COLOR,
  },
  next: { alignSelf: "flex-start", marginTop: 12 },
  nextPicture: { width: 64, height: 32 },
  nextHand: { position: "absolute", top: 12, right: -18 },
  tail: { width: 26, height: 19, marginTop: -1, marginBottom: 12, marginLeft: 80 },
  character: { position: "absolute", zIndex: 1, right: 0, bottom: 0, width: 150, height: 110 },
});
