/*
 * Takes one photo, uploads it and attaches the resulting media to the activity from the route,
 * then hands on to the plus map. The camera is mounted only while the screen is focused, the app
 * is active, access is granted and nothing is being sent. A failure is told to the user, and the
 * camera comes back for another try. Two dark bars and a bordered cut-out between them form the
 * viewfinder.
 */
import { useIsFocused } from "@react-navigation/native";
import { useLayoutEffect, useRef, useState } from "react";
import { Image, StyleSheet, View } from "react-native";

import { AppError, requestCreateParkingPhoto, uploadMediaOrAssets } from "@/api";
import { icons } from "@/assets";
import {
  BusyCover,
  HeaderAction,
  ParkingPhotoGuideSheet,
  Pressable,
  type SheetModalHandle,
  Typography,
  useBottomSpace,
} from "@/components";
import { colors, errors } from "@/constants";
import { useAppState, useCameraAccess, useDialog, useSingleFlight } from "@/hooks";
import { TorchButton } from "@/missions/TorchButton";
import { useScreenNavigation, useScreenRoute, useWhenInFront } from "@/navigation";
import { Camera, type CameraHandle } from "@/platform/camera";

import { openPlusMap } from "../shared/openPlusMap";
import { LARGEST_PHOTO } from "../shared/photoLimit";

/** A photo of the parked kickboard, in case it gets towed. */
export default function ParkingCameraScreen() {
  const { activityId } = useScreenRoute<"ParkingCamera">().params;
  const navigation = useScreenNavigation();
  const { setOptions } = navigation;
  const whenInFront = useWhenInFront();
  const { tellFailure } = useDialog();
  const isFocused = useIsFocused();
  const isActive = useAppState() === "active";
  const { isPermitted, tellMissing } = useCameraAccess();
  const camera = useRef<CameraHandle>(null);
  const guide = useRef<SheetModalHandle>(null);
  const [isTorchOn, setIsTorchOn] = useState(false);
  const [isSending, setIsSending] = useState(false);
  const bottomSpace = useBottomSpace();

  useLayoutEffect(
    () =>
      setOptions({
        headerRight: () => <HeaderAction label="촬영 가이드" isEnabled onPress={() => guide.current?.present()} />,
      }),
    [setOptions],
  );

  const takePhoto = useSingleFlight(async () => {
    // With no camera mounted the whole chain yields undefined, the same as a rejected capture, so
    // both end in the CAPTURE_FAIL message.
    const photo = await camera.current?.takePhoto().catch(() => undefined);
    if (!photo) return tellFailure(AppError.of({ message: errors.CAPTURE_FAIL }));
    // Set after the capture, because it unmounts the camera that the photo comes from.
    setIsSending(true);
    try {
      // One file goes in, so the first id is the photo's. The create request needs that id and has
      // to wait for the upload. If either call throws, the photo isn't kept and the user has to
      // take a new one.
      const [mediaId] = await uploadMediaOrAssets([{ ...photo, type: "image/jpeg" }], LARGEST_PHOTO);
      await requestCreateParkingPhoto({ activityId, mediaId });
      whenInFront(openPlusMap);
    } catch (failure) {
      tellFailure(failure);
    }
    // Reached after a failure as well, since the catch swallows the error; otherwise the busy
    // cover would stay and the camera would not return.
    setIsSending(false);
  });

  return (
    <View style={styles.screen}>
      {isFocused && isActive && isPermitted && !isSending && (
        <Camera ref={camera} isTorchOn={isTorchOn} onFailure={tellMissing} style={StyleSheet.absoluteFill} />
      )}
      <View style={[styles.dark, styles.upper]}>
        <Typography variant="H5_B" color="WHITE" textAlign="center" accessibilityRole="header">
          주차 사진을 촬영해주세요
        </Typography>
        <Typography variant="BODY7" color="WHITE" textAlign="center" mt={4}>
          견인되는 경우를 대비해 주차 사진이 반드시 필요해요.
        </Typography>
      </View>
      <View style={styles.middle}>
        <View style={styles.shade} />
        <View style={styles.frame} />
      </View>
      <View style={[styles.dark, styles.lower, { paddingBottom: bottomSpace }]}>
        <View style={styles.side}>
          <TorchButton isOn={isTorchOn} onPress={() => setIsTorchOn(!isTorchOn)} />
        </View>
        <Pressable accessibilityLabel="촬영하기" onPress={takePhoto}>
          <Image source={icons.CAPTURE} style={styles.shutter} />
        </Pressable>
        <View style={styles.side} />
      </View>
      <ParkingPhotoGuideSheet ref={guide} onClose={() => guide.current?.close()} />
      {isSending && <BusyCover />}
    </View>
  );
}

const DARK = "rgba(0, 0, 0, 0.7)";
/**
 * The window's distance from the left and right edges. The shade starts at 20 - 100 = -80, and its
 * border of 100 ends at 20, just where the white frame begins.
 */
const SIDE = 20;
/**
 * The shade's outer radius is 100 + 16 = 116. Taking off the border width of 100 leaves 16 on the
 * inside, so its corners match those of the frame.
 */
const ROUND = 16;
/** So wide that its own outer corners lie off the screen. */
const SHADE = 100;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.BLACK },
  dark: { backgroundColor: DARK },
  upper: { paddingVertical: 20, paddingHorizontal: 20 },
  middle: { flex: 1, overflow: "hidden" },
  // A border around the window, round inside.
  shade: {
    position: "absolute",
    top: -SHADE,
    bottom: -SHADE,
    left: SIDE - SHADE,
    right: SIDE - SHADE,
    borderWidth: SHADE,
    borderRadius: SHADE + ROUND,
    borderColor: DARK,
  },
  frame: {
    position: "absolute",
    top: 0,
    bottom: 0,
    left: SIDE,
    right: SIDE,
    borderWidth: 3,
    borderRadius: ROUND,
    borderColor: colors.WHITE,
  },
  lower: { flexDirection: "row", alignItems: "center", justifyContent: "center", paddingTop: 20 },
  side: { flex: 1, alignItems: "center" },
  shutter: { width: 72, height: 72 },
});
