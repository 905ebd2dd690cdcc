/*
 * Takes one photo, resizes it, uploads it and attaches the uploaded media to a spot activity, then
 * gives way to the next screen. The shutter runs `takePhoto`, which gets the picture through the
 * camera ref and hands it to `send`, where each step needs the one before. The route's `previous`
 * chooses both the heading and the screen that follows. Failed steps end in `tellFailure`, and the
 * user stays here to try again.
 */
import { useIsFocused } from "@react-navigation/native";
import { useRef, useState } from "react";
import { Image, StatusBar, StyleSheet, View } from "react-native";

import { AppError, requestCreateSpotActivityMedia, requestUploadImage } from "@/api";
import { icons } from "@/assets";
import { BusyCover, Pressable, Typography, useBackArrow, useBottomSpace, useSafeAreaInsets } from "@/components";
import { colors, errors, spotActivityType, strings } from "@/constants";
import { useAppState, useCameraAccess, useDialog, useSingleFlight } from "@/hooks";
import { useHeldScreen, useScreenNavigation, useScreenRoute } from "@/navigation";
import { Camera, type CameraHandle, type CameraPhoto } from "@/platform/camera";
import { tellAnywhere } from "@/stores";
import { resizeImageAsync } from "@/utils";

/** A photo proves how the kickboard was left. */
export default function CameraScreen() {
  const { previous, spotActivityId, fromConfirm = false } = useScreenRoute<"Camera">().params;
  const isDockOn = previous === spotActivityType.DOCK_ON;
  const navigation = useScreenNavigation();
  const isFocused = useIsFocused();
  const isActive = useAppState() === "active";
  const { isPermitted, tellMissing } = useCameraAccess();
  // Null while the camera below is not mounted, that is out of focus, with the app not active or
  // without permission. `takePhoto` then ends up without a photo and tells of a failed capture.
  const camera = useRef<CameraHandle>(null);
  const [isSending, setIsSending] = useState(false);
  const { top } = useSafeAreaInsets();
  const bottomSpace = useBottomSpace();

  const { tellFailure } = useDialog();
  // With `fromConfirm` the question leaves out the warning about missed points. The first action
  // has no handler, so choosing it starts nothing from here.
  useHeldScreen(true, () =>
    tellAnywhere({
      title: fromConfirm ? strings.TEMPLATE_CONFIRM_CLOSE(strings.DOCK_OFF) : strings.IF_NOT_TAKE_PICTURE_NO_POINT,
      actions: [
        { label: strings.ACTION_TAKE_PICTURE },
        { label: strings.ACTION_END, onPress: () => navigation.navigate("MainTab", { screen: "Mission" }) },
      ],
    }),
  );
  useBackArrow({ tintColor: colors.WHITE });

  const send = async (photo: CameraPhoto) => {
    const image = await resizeImageAsync({ ...photo, type: "image/jpeg" }).catch(() => {
      // Whatever the resizing threw is replaced, so the user reads the same message as for a
      // failed capture. Upload failures below keep their own.
      throw AppError.of({ message: errors.CAPTURE_FAIL });
    });
    const { rows } = await requestUploadImage({ image, folderName: "device" });
    // Attaching needs both ids. If one is missing, the user stays on this screen and `takePhoto`
    // takes the cover away again.
    if (!rows.at(0)?.id || spotActivityId === undefined) return;
    await requestCreateSpotActivityMedia({ id: spotActivityId, successMediaId: rows[0].id });
    // Replacing takes the camera off the stack, so going back from the next screen does not return
    // to a finished photo.
    if (isDockOn) navigation.replace("Roulette", { previous: "Camera" });
    else navigation.replace("QrPoint", { spotActivityId });
  };

  const takePhoto = useSingleFlight(async () => {
    // The optional chain and the catch both give undefined, so a missing camera and a failed shot
    // take the same path below.
    const photo = await camera.current?.takePhoto().catch(() => undefined);
    if (!photo) return tellFailure(AppError.of({ message: errors.CAPTURE_FAIL }));
    // The cover goes up once there is a photo, so it does not hide the preview during the shot.
    setIsSending(true);
    // Catching here lets the next line run after a failure too; otherwise the cover would stay
    // over the shutter.
    await send(photo).catch(tellFailure);
    setIsSending(false);
  });

  return (
    <View style={styles.screen}>
      {isFocused && <StatusBar barStyle="light-content" />}
      {isFocused && isActive && isPermitted && (
        <Camera ref={camera} onFailure={tellMissing} style={StyleSheet.absoluteFill} />
      )}
      <View style={[styles.dark, styles.upper, { paddingTop: top + HEADER_HEIGHT }]}>
        <Typography variant="H3_B" color="WHITE" textAlign="center" accessibilityRole="header">
          {strings.TEMPLATE_CAPTURE_DEVICE_ACTIVITY(isDockOn ? strings.DOCK_ON : strings.DOCK_OFF)}
        </Typography>
      </View>
      <View style={styles.frame} />
      <View style={[styles.dark, styles.lower, { paddingBottom: bottomSpace }]}>
        <Pressable accessibilityLabel={strings.ACTION_TAKE_PICTURE} onPress={takePhoto}>
          <Image source={icons.SHUTTER} style={styles.shutter} />
        </Pressable>
      </View>
      {isSending && <BusyCover />}
    </View>
  );
}

/** The arrow lies over the picture. */
const HEADER_HEIGHT = 56;

/**
 * The frame alone has `flex: 1`, so the dark bars are as high as their contents and the clear
 * window takes the rest.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.BLACK },
  dark: { alignItems: "center", backgroundColor: "rgba(0, 0, 0, 0.7)" },
  upper: { paddingHorizontal: 20, paddingBottom: 20 },
  frame: { flex: 1, borderWidth: 3, borderColor: colors.WHITE },
  lower: { paddingTop: 24 },
  shutter: { width: 72, height: 73 },
});
