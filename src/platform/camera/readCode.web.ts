import jsQR from "jsqr";

import type { CameraProps } from "./types";

/** More than this the reader doesn't need, and each point costs time. */
const MOST_WIDTH = 480;

/** The part of the film that shows, `band` of it alone: the film covers its box and is cut where it doesn't fit. */
const partOnShow = (video: HTMLVideoElement, band = { top: 0, height: video.clientHeight }) => {
  const { videoWidth, videoHeight, clientWidth, clientHeight } = video;
  const scale = Math.max(clientWidth / videoWidth, clientHeight / videoHeight);
  return {
    x: (videoWidth - clientWidth / scale) / 2,
    y: (videoHeight - clientHeight / scale) / 2 + band.top / scale,
    width: clientWidth / scale,
    height: band.height / scale,
  };
};

let canvas: HTMLCanvasElement | undefined;

/** The text of the QR code that the film shows now. */
export const readCode = (video: HTMLVideoElement, band: CameraProps["codeBand"]): string | undefined => {
  if (!video.videoWidth || !video.clientWidth) return undefined;
  const part = partOnShow(video, band);
  const scale = Math.min(1, MOST_WIDTH / part.width);
  canvas ??= document.createElement("canvas");
  canvas.width = Math.round(part.width * scale);
  canvas.height = Math.round(part.height * scale);
  const context = canvas.getContext("2d", { willReadFrequently: true });
  if (!context) return undefined;
  context.drawImage(video, part.x, part.y, part.width, part.height, 0, 0, canvas.width, canvas.height);
  const { data, width, height } = context.getImageData(0, 0, canvas.width, canvas.height);
  return jsQR(data, width, height, { inversionAttempts: "dontInvert" })?.data;
};
