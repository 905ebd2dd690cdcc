import type { ReactNode, Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type CameraPhoto = { uri: string; width: number; height: number };

export type CameraHandle = {
  /** What the camera sees now, as a JPEG. Fails while it isn't ready. */
  takePhoto: () => Promise<CameraPhoto>;
};

/** The back camera's picture, filling its box. It works while it is mounted, and needs the permission before. */
export type CameraProps = {
  ref?: Ref<CameraHandle>;
  /** Told the text of each QR code in sight, again and again; without it none are looked for. */
  onCode?: (text: string) => void;
  /** Where codes are looked for, in points from the upper edge; phones look in the whole picture. */
  codeBand?: { top: number; height: number };
  isTorchOn?: boolean;
  /** The camera doesn't start: the device has none, or another app holds it. */
  onFailure?: () => void;
  style?: StyleProp<ViewStyle>;
};

export type CameraView = (props: CameraProps) => ReactNode;
