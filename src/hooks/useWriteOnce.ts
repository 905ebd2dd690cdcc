import dayjs, { type ConfigType, type Dayjs } from "dayjs";

import type { Page } from "@/api";

import { isNewSince, useCreateOnce } from "./useSending";

type OwnWriting = { body: string; createdAt: ConfigType };

type Writing<Own> = {
  body: string;
  create: () => Promise<void>;
  /** The user's own writings of this kind, the newest first. */
  readOwn: (page: number) => Promise<Page<Own>>;
  isHere: (own: Own) => boolean;
};

/** Writes something new at a place. When the answer is lost, it looks whether the text stands there already. */
export const useWriteOnce = () => {
  const createOnce = useCreateOnce<Dayjs, true>();
  return async <Own extends OwnWriting>({ body, create, readOwn, isHere }: Writing<Own>) => {
    await createOnce({
      before: dayjs(),
      create: async () => {
        await create();
        return true;
      },
      find: async (before) => {
        const { rows } = await readOwn(1);
        const isThere = rows.some((own) => isHere(own) && own.body === body && isNewSince(before, own.createdAt));
        return isThere || undefined;
      },
    });
  };
};
