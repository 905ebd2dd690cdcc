import { CameraView } from "expo-camera";
import { useEffect, useImperativeHandle, useRef } from "react";

import type { CameraView as View } from "./types";

export type { CameraHandle, CameraPhoto } from "./types";

export const Camera: View = ({ ref, onCode, isTorchOn = false, onFailure, style }) => {
  const camera = useRef<CameraView>(null);
  const isOpen = useRef(false);
  const giveUp = useRef(() => {});
  // Android never answers for a camera that goes, as behind a call, while its photo is being written.
  useEffect(() => () => giveUp.current(), []);

  useImperativeHandle(ref, () => ({
    takePhoto: () =>
      new Promise((resolve, reject) => {
        giveUp.current = () => reject(new Error("The camera isn't ready"));
        // Asked before it is open, Android never answers either, and iOS ends the app.
        if (!camera.current || !isOpen.current) return giveUp.current();
        camera.current
          .takePictureAsync({ quality: 1 })
          .then(({ uri, width, height }) => resolve({ uri, width, height }))
          .catch(reject);
      }),
  }));

  return (
    <CameraView
      ref={camera}
      facing="back"
      enableTorch={isTorchOn}
      barcodeScannerSettings={onCode && { barcodeTypes: ["qr"] }}
      onBarcodeScanned={onCode && (({ data }) => onCode(data))}
      onCameraReady={() => {
        isOpen.current = true;
      }}
      onMountError={onFailure}
      style={style}
    />
  );
};
