/*
 * Fits a picture into the window and lets it be pinched and dragged. Both gestures note where they
 * start, then write the shared scale and offsets, from which the animated style places the picture
 * without a React render. When a pinch ends, the parent learns whether the picture is enlarged,
 * and its answer comes back as canMove, which switches dragging on. The picture's own size, known
 * once it has loaded, sets how far it may be dragged.
 */
import { Image } from "expo-image";
import { useState } from "react";
import { ActivityIndicator, type ImageRequireSource, StyleSheet, useWindowDimensions, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

import { colors } from "@/constants";

import { useAnotherTry } from "./useAnotherTry";

/** A picture of the app, or the address of one. */
export type PictureSource = ImageRequireSource | string;

type Size = { width: number; height: number };

/** How far from the middle a picture may come to rest: never so far that the window shows an edge of it. */
const restingPlace = (offset: number, pictureLength: number, windowLength: number) => {
  "worklet";
  // A picture 1200 long in a window of 400 may rest up to (1200 - 400) / 2 = 400 from the middle,
  // so an offset of 500 comes back to 400. One shorter than the window has a limit of 0 and
  // returns to the middle.
  const limit = Math.max(0, (pictureLength - windowLength) / 2);
  return Math.min(limit, Math.max(-limit, offset));
};

type Props = {
  image: PictureSource;
  /** Whether the picture takes single fingers; otherwise they are its surroundings' to swipe. */
  canMove: boolean;
  setCanMove: (canMove: boolean) => void;
};

/** A picture as large as the window allows. Two fingers zoom it about the middle; while zoomed, one moves it. */
export const ZoomableImage = ({ image, canMove, setCanMove }: Props) => {
  const window = useWindowDimensions();
  const [isLoading, setIsLoading] = useState(true);
  const { key, onError } = useAnotherTry();
  // Zero until the picture has loaded; the sizes below are then zero too.
  const [picture, setPicture] = useState<Size>({ width: 0, height: 0 });

  // The first operand keeps a width of 0 from being divided by. A picture of 1000 by 500 in a
  // window of 400 by 800 gives the smaller of 0.4 and 1.6, so it is fitted to 400 by 200.
  const fit = picture.width && Math.min(window.width / picture.width, window.height / picture.height);
  const fitted = { width: picture.width * fit, height: picture.height * fit };

  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  // Gesture events count from where the fingers began, so each update starts from these values.
  // Starting from the current ones would add the same movement again with each event.
  const start = useSharedValue({ scale: 1, x: 0, y: 0 });
  const rememberStart = () => {
    "worklet";
    start.set({ scale: scale.get(), x: x.get(), y: y.get() });
  };

  const pinch = Gesture.Pinch()
    .onStart(rememberStart)
    .onUpdate((event) => {
      const from = start.get();
      scale.set(from.scale * event.scale);
      // The offsets grow with the scale, which keeps the same point of the picture in the middle
      // of the window: from scale 2 and x 50, a pinch of 1.5 gives scale 3 and x 75.
      x.set(from.x * event.scale);
      y.set(from.y * event.scale);
    })
    .onEnd(() => {
      // The gesture runs on the UI thread, while the setter belongs to React, so the call is sent
      // over.
      scheduleOnRN(setCanMove, scale.get() > 1);
      // Below 1 the picture would be smaller than its fitted size, so it eases back to that size
      // and to the middle.
      if (scale.get() >= 1) return;
      scale.set(withTiming(1));
      x.set(withTiming(0));
      y.set(withTiming(0));
    });
  const move = Gesture.Pan()
    .enabled(canMove)
    .maxPointers(1)
    .onStart(rememberStart)
    .onUpdate(({ translationX, translationY }) => {
      x.set(start.get().x + translationX);
      y.set(start.get().y + translationY);
    })
    .onEnd(() => {
      // While dragged, the picture may go past its limit; on release it glides back. The limit
      // needs the size as zoomed, hence the fitted length times the scale.
      x.set(withTiming(restingPlace(x.get(), fitted.width * scale.get(), window.width)));
      y.set(withTiming(restingPlace(y.get(), fitted.height * scale.get(), window.height)));
    });

  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  return (
    <GestureDetector gesture={Gesture.Race(pinch, move)} touchAction={canMove ? "none" : "pan-x"}>
      <View style={styles.page}>
        <Animated.View style={place}>
          <Image
            key={key}
            source={image}
            contentFit="contain"
            style={{ width: window.width, height: window.height }}
            onLoad={({ source }) => setPicture({ width: source.width, height: source.height })}
            onLoadEnd={() => setIsLoading(false)}
            onError={() => {
              // A failed picture must not leave the spinner turning. The call after it lets
              // useAnotherTry change the key when a lost connection is back, which mounts the
              // image anew.
              setIsLoading(false);
              onError();
            }}
          />
        </Animated.View>
        {isLoading && (
          <View style={[StyleSheet.absoluteFill, styles.page]} pointerEvents="none">
            <ActivityIndicator color={colors.MAIN5} />
          </View>
        )}
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, alignItems: "center", justifyContent: "center" } });
