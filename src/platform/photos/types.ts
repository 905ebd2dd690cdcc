export type PickedPhoto = {
  uri: string;
  fileName: string;
  /** Its content type, such as "image/jpeg". */
  type: string;
  width: number;
  height: number;
  /** Bytes. */
  fileSize: number;
};

/** Just picked, or one that the service has. */
export type HeldPhoto = object & { uri?: string };

/** Exactly one of: the user turned back, a failure, the photos. */
export type PhotoResult = {
  didCancel?: true;
  errorCode?: string;
  errorMessage?: string;
  assets?: PickedPhoto[];
};

export type Photos = {
  /** The system's photo library; `limit` 0 sets none. */
  pickPhotos: (options: { limit: number }) => Promise<PhotoResult>;
  /** The system's camera, which takes one photo. */
  takePhoto: () => Promise<PhotoResult>;
  /**
   * What is left of a form's photos when the app has ended since then, and the one that was taken meanwhile: Android,
   * short of memory, may end the app behind the camera.
   */
  recoverPhotos: (held: HeldPhoto[], since: number) => Promise<HeldPhoto[]>;
};
