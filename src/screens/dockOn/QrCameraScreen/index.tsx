/*
 * Holds the scanner's state and joins its parts: the route's params choose a mode, the mode
 * chooses the texts, events and scan, and codes from the camera go through useOneByOne to that
 * scan. The window's band, measured by ScanFrame, is kept here so that the camera gets it too. The
 * camera is mounted while the screen is focused, the app is active and access is granted.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { StatusBar, StyleSheet, View } from "react-native";

import { sendClick, sendView } from "@/analytics";
import { useBackArrow } from "@/components";
import { colors } from "@/constants";
import { useAppState, useCameraAccess, useLocationPermission } from "@/hooks";
import { TorchButton } from "@/missions/TorchButton";
import { useScreenRoute } from "@/navigation";
import { Camera } from "@/platform/camera";
import { config } from "@/platform/config";

import { DeveloperButtons } from "./components/DeveloperButtons";
import { type Band, ScanFrame } from "./components/ScanFrame";
import { modes } from "./modes";
import { useDockOnPlusScan } from "./useDockOnPlusScan";
import { useDockOnScan } from "./useDockOnScan";
import { useOneByOne } from "./useOneByOne";
import { useRentalScan } from "./useRentalScan";

/** The one scanner of the kickboard missions: what it was opened with decides whose code it reads. */
export default function QrCameraScreen() {
  const { device, plusDevice, targetStationId, isRental } = useScreenRoute<"QrCamera">().params ?? {};
  // isRental wins over plusDevice, and without params the plain dockOn applies.
  const modeName = isRental ? "rental" : plusDevice ? "dockOnPlus" : "dockOn";
  const mode = modes[modeName];
  const isFocused = useIsFocused();
  const isActive = useAppState() === "active";
  const { isPermitted, tellMissing } = useCameraAccess();
  useLocationPermission({ autoWatch: false });

  const [isDeveloping, setIsDeveloping] = useState(false);
  // Hooks have to run in the same order on each render, so the three scans are built regardless of
  // the mode and one is picked by name afterwards.
  const scans = {
    dockOn: useDockOnScan({ picked: device, isUnchecked: isDeveloping }),
    dockOnPlus: useDockOnPlusScan({ picked: plusDevice, targetStationId, isUnchecked: isDeveloping }),
    rental: useRentalScan({ picked: device, isTalkative: isDeveloping }),
  };
  const takeCode = useOneByOne(scans[modeName]);

  const [band, setBand] = useState<Band>();
  const [isTorchOn, setIsTorchOn] = useState(false);
  const isCameraOn = isFocused && isActive;
  // The cleanup runs when the camera goes off or comes on, and on unmount, so the torch doesn't
  // light by itself when the camera returns.
  useEffect(() => () => setIsTorchOn(false), [isCameraOn]);

  useBackArrow({ event: mode.backEvent, tintColor: colors.WHITE });
  useEffect(() => sendView(mode.viewEvent), [mode]);

  return (
    <View style={styles.screen}>
      {isFocused && <StatusBar barStyle="light-content" />}
      {isCameraOn && isPermitted && (
        <Camera
          onCode={takeCode}
          codeBand={band}
          isTorchOn={isTorchOn}
          onFailure={tellMissing}
          style={StyleSheet.absoluteFill}
        />
      )}
      <ScanFrame mode={mode} isDeveloping={isDeveloping} band={band} onBand={setBand}>
        <TorchButton
          isOn={isTorchOn}
          onPress={() => {
            setIsTorchOn(!isTorchOn);
            sendClick(mode.torchEvent);
          }}
        />
      </ScanFrame>
      {config.ENV !== "PRODUCTION" && (
        <DeveloperButtons isDeveloping={isDeveloping} onToggle={() => setIsDeveloping(!isDeveloping)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.BLACK } });
