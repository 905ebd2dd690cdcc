import { AxiosError, type AxiosProgressEvent } from "axios";
import { createStore } from "zustand";

import { TIME_OUT_CODE } from "./client";
import type { RequestSettings } from "./request";

/** For as long a photo may stand still: its last bytes count as sent while the system still holds them. */
const PATIENCE = 30_000;
/** By then most photos are there, and nobody needs to know how far they are. */
const QUICK = 1000;

type Upload = { part: number; isOver: boolean; giveUp: () => void };

/** Those that go together, from the first one's start until none is on its way. */
let uploads: Upload[] = [];

/** How much of them has gone, from 0 to 1; nothing while none is on its way, or not for long. */
export const uploadProgress = createStore<{ part?: number }>()(() => ({}));

const publish = () => {
  if (uploads.every(({ isOver }) => isOver)) uploads = [];
  const sum = uploads.reduce((sent, { part }) => sent + part, 0);
  uploadProgress.setState({ part: uploads.length > 0 ? sum / uploads.length : undefined });
};

export const giveUpUploads = () => uploads.forEach(({ giveUp }) => giveUp());

/** Sends photos, which may take as long as they like while bytes move. */
export const sendPhotos = async <Result>(
  send: (settings: Pick<RequestSettings, "timeout" | "signal" | "onUploadProgress">) => Promise<Result>,
): Promise<Result> => {
  const control = new AbortController();
  let isStuck = false;
  const wait = () =>
    setTimeout(() => {
      isStuck = true;
      control.abort();
    }, PATIENCE);
  let patience = wait();
  const upload: Upload = { part: 0, isOver: false, giveUp: () => control.abort() };
  uploads.push(upload);
  const quick = setTimeout(publish, QUICK);
  const onUploadProgress = ({ loaded, total }: AxiosProgressEvent) => {
    clearTimeout(patience);
    patience = wait();
    upload.part = total ? loaded / total : 0;
    if (uploadProgress.getState().part !== undefined) publish();
  };
  try {
    return await send({ timeout: 0, signal: control.signal, onUploadProgress });
  } catch (failure) {
    throw isStuck ? new AxiosError("The photos stand still", TIME_OUT_CODE) : failure;
  } finally {
    clearTimeout(patience);
    clearTimeout(quick);
    upload.isOver = true;
    publish();
  }
};
