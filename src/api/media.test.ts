import { reencodeJpeg } from "@/platform/images";

import { uploadMediaOrAssets } from "./media";
import { requestBody } from "./request";

jest.mock("@/platform/images", () => ({ reencodeJpeg: jest.fn() }));
jest.mock("@/platform/upload", () => ({
  appendPicture: async (form: FormData, part: string, { uri }: { uri: string }) => form.append(part, uri),
}));
jest.mock("./request", () => ({ requestBody: jest.fn() }));

const photo = { uri: "photo", width: 1000, height: 500, type: "image/png" };

test("new pictures are uploaded, the others keep their ids, all in order", async () => {
  jest.mocked(reencodeJpeg).mockImplementation(async ({ uri, maxWidth, maxHeight }) => ({
    uri: `${uri}-${maxWidth}x${maxHeight}`,
    path: uri,
    name: "a.jpg",
    width: maxWidth,
    height: maxHeight,
    size: 1,
  }));
  const send = jest.mocked(requestBody).mockImplementation(async ({ requestBody: form }) => ({
    rows: [{ id: String((form as FormData).get("image")).length }],
  }));
  await expect(uploadMediaOrAssets([{ id: 7 }, photo, { id: 9 }])).resolves.toEqual([7, "photo-1000x500".length, 9]);
  expect(send).toHaveBeenCalledTimes(1);

  // Sent again are only those that didn't arrive.
  const other = { ...photo, uri: "other photo" };
  send.mockRejectedValueOnce(new Error("lost"));
  await expect(uploadMediaOrAssets([photo, other])).rejects.toThrow("lost");
  await expect(uploadMediaOrAssets([photo, other])).resolves.toEqual([14, 20]);
  expect(send).toHaveBeenCalledTimes(3);

  await expect(uploadMediaOrAssets([{ ...photo, type: undefined }])).rejects.toThrow("Unknown image type.");
});
