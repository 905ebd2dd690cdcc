/** A stored picture: the same one in four sizes. */
export type MediaRow = {
  id: number;
  bufferFullUrl: string;
  smallFullUrl: string;
  mediumFullUrl: string;
  largeFullUrl: string;
};
