/** Bytes of the largest photo that is sent. */
export const LARGEST_PHOTO = 3 * 1024 * 1024;
