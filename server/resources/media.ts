/*
 * Takes uploaded pictures into the world's media and answers one row for each file. Both paths run
 * the same handler, so small and big images are treated alike.
 */
import { Hono } from "hono";

import { partsOf } from "../body";
import { answerRows, type Call, Refusal, requireCustomer, type ServiceEnv } from "../http";

/**
 * In bytes, for each file and not for the whole upload; a file of exactly this size passes.
 */
const LARGEST_FILE = 30_000_000;

/** Keeps every part named `image`, in the order sent. */
const upload = async (call: Call) => {
  requireCustomer(call);
  const { image = [] } = await partsOf(call);
  const files = image.filter((part) => part instanceof File);
  if (!files.length) throw new Refusal(400, "사진이 없습니다");
  // One wrong part refuses the whole upload, and since the checks come before `media.add`, nothing
  // is stored.
  if (files.some(({ type }) => !type.startsWith("image/"))) throw new Refusal(400, "사진만 올릴 수 있습니다");
  if (files.some(({ size }) => size > LARGEST_FILE)) throw new Refusal(413, "사진이 너무 큽니다");
  const { media } = call.get("world");
  const contents = await Promise.all(files.map(async (file) => new Uint8Array(await file.arrayBuffer())));
  // `Promise.all` keeps the order of `files`, so the same index joins a type to its own content.
  return answerRows(
    call,
    files.map(({ type }, index) => media.add({ type, content: contents[index] })),
  );
};

export const media = new Hono<ServiceEnv>().post("/media/small-images", upload).post("/media/big-images", upload);
