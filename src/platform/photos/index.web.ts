/*
 * Picks photos through a file input made for each call, and gives every chosen file a blob URL and
 * its measured size. Both entry points share askForFiles, which turns cancelling and unreadable
 * files into results instead of rejections.
 */
import type { Photos, PhotoResult, PickedPhoto } from "./types";

export type { PhotoResult, PickedPhoto } from "./types";

const toPhoto = async (file: File): Promise<PickedPhoto> => {
  const bitmap = await createImageBitmap(file);
  const { width, height } = bitmap;
  // Frees the decoded picture at once; only its measurements are needed.
  bitmap.close();
  return { uri: URL.createObjectURL(file), fileName: file.name, type: file.type, width, height, fileSize: file.size };
};

/** The browser's file dialog, which on a phone offers the camera, too. */
const askForFiles = (options: { limit: number; capture?: string }) =>
  new Promise<PhotoResult>((resolve) => {
    const input = Object.assign(document.createElement("input"), {
      type: "file",
      accept: "image/*",
      multiple: options.limit !== 1,
    });
    if (options.capture) input.setAttribute("capture", options.capture);
    input.oncancel = () => resolve({ didCancel: true });
    input.onchange = async () => {
      // Limit 0 becomes undefined, which keeps all files, where slice(0, 0) would keep none. With
      // limit 3, five chosen files are cut to the first three.
      const files = Array.from(input.files ?? []).slice(0, options.limit || undefined);
      try {
        resolve({ assets: await Promise.all(files.map(toPhoto)) });
      } catch {
        // One unreadable file fails the whole choice, as Promise.all rejects with it.
        resolve({ errorCode: "others", errorMessage: "사진을 읽을 수 없습니다." });
      }
    };
    input.click();
  });

export const pickPhotos: Photos["pickPhotos"] = ({ limit }) => askForFiles({ limit });

export const takePhoto: Photos["takePhoto"] = () => askForFiles({ limit: 1, capture: "environment" });

/** What was picked was the last page's own. */
export const recoverPhotos: Photos["recoverPhotos"] = async (held) =>
  held.filter(({ uri }) => !uri?.startsWith("blob:"));
