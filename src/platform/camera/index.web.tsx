import { useEffect, useImperativeHandle, useRef } from "react";
import { View } from "react-native";

import { testControls } from "../testControls.web";
import { useEvent } from "../useEvent";
import { readCode } from "./readCode.web";
import { openStream } from "./stream.web";
import type { CameraProps } from "./types";

export type { CameraHandle, CameraPhoto } from "./types";

/** Milliseconds between two looks for a code: each costs some of them. */
const READING_PAUSE = 250;

export const Camera = ({ ref, onCode, codeBand, isTorchOn = false, onFailure, style }: CameraProps) => {
  const video = useRef<HTMLVideoElement>(null);
  const track = useRef<MediaStreamTrack>(undefined);
  const tellFailure = useEvent(() => onFailure?.());
  const look = useEvent(() => {
    const text = testControls.shownCode ?? (video.current && readCode(video.current, codeBand));
    testControls.shownCode = null;
    if (text) onCode?.(text);
  });

  useEffect(() => {
    let isOver = false;
    const stream = openStream();
    stream
      .then((opened) => {
        if (isOver || !video.current) return;
        video.current.srcObject = opened;
        track.current = opened.getVideoTracks()[0];
      })
      .catch(() => !isOver && tellFailure());
    return () => {
      isOver = true;
      void stream.then((opened) => opened.getTracks().forEach((one) => one.stop())).catch(() => {});
    };
  }, [tellFailure]);

  const isReading = onCode !== undefined;
  useEffect(() => {
    if (!isReading) return;
    const timer = setInterval(look, READING_PAUSE);
    return () => clearInterval(timer);
  }, [isReading, look]);

  useEffect(() => {
    // Few cameras of browsers have a light, and the common type doesn't know it.
    const light = { torch: isTorchOn } as MediaTrackConstraintSet;
    void track.current?.applyConstraints({ advanced: [light] }).catch(() => {});
  }, [isTorchOn]);

  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      const { videoWidth: width = 0, videoHeight: height = 0 } = video.current ?? {};
      if (!video.current || width === 0) throw new Error("The camera isn't ready");
      const canvas = Object.assign(document.createElement("canvas"), { width, height });
      canvas.getContext("2d")?.drawImage(video.current, 0, 0);
      const photo = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, "image/jpeg", 1));
      if (!photo) throw new Error("No JPEG");
      return { uri: URL.createObjectURL(photo), width, height };
    },
  }));

  return (
    <View style={[{ overflow: "hidden" }, style]}>
      <video
        ref={video}
        autoPlay
        muted
        playsInline
        aria-hidden
        style={{ position: "absolute", width: "100%", height: "100%", objectFit: "cover" }}
      />
    </View>
  );
};
