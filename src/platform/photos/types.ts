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
  /** The photo that was taken since then while Android, short of memory, had ended the app behind the camera. */
  findTakenPhoto: (since: number) => Promise<PickedPhoto | undefined>;
};
