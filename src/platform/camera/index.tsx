import { CameraView } from "expo-camera";
import { useImperativeHandle, useRef } from "react";

import type { CameraView as View } from "./types";

export type { CameraHandle, CameraPhoto } from "./types";

export const Camera: View = ({ ref, onCode, isTorchOn = false, onFailure, style }) => {
  const camera = useRef<CameraView>(null);

  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      const photo = await camera.current?.takePictureAsync({ quality: 1 });
      if (!photo) throw new Error("The camera isn't ready");
      return { uri: photo.uri, width: photo.width, height: photo.height };
    },
  }));

  return (
    <CameraView
      ref={camera}
      facing="back"
      enableTorch={isTorchOn}
      barcodeScannerSettings={onCode && { barcodeTypes: ["qr"] }}
      onBarcodeScanned={onCode && (({ data }) => onCode(data))}
      onMountError={onFailure}
      style={style}
    />
  );
};
