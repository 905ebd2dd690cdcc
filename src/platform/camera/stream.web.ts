/*
 * Supplies the camera's video stream: a street painted on a canvas when the test controls grant
 * the camera, and the device's own otherwise.
 */
import { testControls } from "../testControls.web";

/** A street in the evening, for a test that grants the camera itself and so has none. */
const paintedStream = (): MediaStream => {
  const canvas = Object.assign(document.createElement("canvas"), { width: 720, height: 1280 });
  const stream = canvas.captureStream(1);
  const context = canvas.getContext("2d");
  if (!context) throw new Error("No canvas");
  const paint = (color: string, x: number, y: number, width: number, height: number) => {
    context.fillStyle = color;
    context.fillRect(x, y, width, height);
  };
  paint("#8E97A8", 0, 0, 720, 700);
  // Each block stands on the ground line at y = 700: the height 300 at index 1 is painted from x =
  // 150, y = 400, and being 130 wide it leaves 20 of sky before the next.
  [90, 300, 210, 380, 160].forEach((height, index) => paint("#6B7280", index * 150, 700 - height, 130, height));
  paint("#B9B4AC", 0, 700, 720, 580);
  paint("#3F3F46", 340, 430, 26, 620);
  paint("#3F3F46", 250, 420, 206, 24);
  paint("#3F3F46", 330, 1020, 330, 34);
  return stream;
};

/**
 * Bare values are wishes to the browser, not demands: a device with only a front camera still
 * gives a stream.
 */
export const openStream = async (): Promise<MediaStream> =>
  testControls.permissions.camera
    ? paintedStream()
    : navigator.mediaDevices.getUserMedia({ video: { facingMode: "environment", width: 1280, height: 720 } });
