export type ReencodeJpeg = (request: {
  uri: string;
  /** Upper bounds of the source's sides, before it is turned; a picture is never enlarged. */
  maxWidth: number;
  maxHeight: number;
  /** 0 to 100. */
  quality: number;
  /** Degrees, clockwise. */
  rotation: number;
}) => Promise<JpegPicture>;

export type JpegPicture = {
  uri: string;
  path: string;
  name: string;
  /** Bytes. */
  size: number;
  width: number;
  height: number;
};
