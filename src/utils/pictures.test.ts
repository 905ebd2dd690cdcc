/*
 * Checks how pictures are made to fit a size limit, with a mocked encoder that computes file sizes
 * from the sides it is asked for. Its uri records the source and those sides, so a result shows
 * what it was made from.
 */
import { reencodeJpeg } from "@/platform/images";

import { newResizeImage, resizeImageAsync } from "./pictures";

jest.mock("@/platform/images", () => ({ reencodeJpeg: jest.fn() }));

const encoder = jest.mocked(reencodeJpeg);

/** An encoder whose files have `bytesPerPixel`, or one size whatever the sides. */
const encodeWith = (sizeOf: (width: number, height: number) => number) =>
  encoder.mockImplementation(async ({ uri, maxWidth, maxHeight }) => ({
    uri: `${uri}-${maxWidth}x${maxHeight}`,
    path: uri,
    name: "a.jpg",
    width: maxWidth,
    height: maxHeight,
    size: sizeOf(maxWidth, maxHeight),
  }));

const photo = { uri: "photo", width: 1000, height: 500, type: "image/png" };

// The reset removes the encoder's implementation too, so each test has to call encodeWith before
// it resizes.
beforeEach(() => jest.resetAllMocks());

test("a picture shrinks from its source until it fits, the limit included", async () => {
  encodeWith((width, height) => width * height);
  // 600 × 300 is exactly 180,000, so a size equal to the limit passes. A uri without a second pair
  // of sides proves that the source was encoded again, not the first result.
  await expect(newResizeImage({ asset: photo, maxSize: 180_000 })).resolves.toMatchObject({
    uri: "photo-600x300",
    type: "jpeg",
  });
  expect(encoder).toHaveBeenCalledTimes(2);
});

test("a picture that can't get small enough fails instead of shrinking for ever", async () => {
  const onError = jest.fn();
  encodeWith(() => 200);
  await expect(newResizeImage({ asset: photo, maxSize: 100, onError })).rejects.toThrow("용량");
  expect(onError).toHaveBeenCalledTimes(1);

  // This size falls with the sides but stays above 6,000,000, and a limit holds although none is
  // passed.
  encodeWith((width, height) => 6_000_000 + width * height);
  await expect(resizeImageAsync(photo)).rejects.toThrow("용량");
});

test("what was encoded anew is called a JPEG, whatever was picked", async () => {
  encodeWith(() => 1);
  const heic = { ...photo, type: "image/heic" };
  // The size of 1 fits at once, so the sides stay 1000 by 500.
  await expect(resizeImageAsync(heic)).resolves.toEqual({ uri: "photo-1000x500", name: "a.jpg", type: "image/jpeg" });
});
