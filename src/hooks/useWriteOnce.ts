import type { Page } from "@/api";
import type { Deed } from "@/api/client";

import { useCreateOnce } from "./useSending";

type Writing<Own> = {
  body: string;
  create: (deed: Deed) => Promise<void>;
  /** The user's own writings of this kind, the newest first. */
  readOwn: (page: number) => Promise<Page<Own>>;
  isHere: (own: Own) => boolean;
};

/** Writes something new at a place, and finds it among the user's own writings when the answer is lost. */
export const useWriteOnce = () => {
  const createOnce = useCreateOnce<number[], true>();
  return async <Own extends { id: number; body: string }>({ body, create, readOwn, isHere }: Writing<Own>) => {
    const readNewest = async () => (await readOwn(1)).rows;
    await createOnce({
      before: (await readNewest()).map(({ id }) => id),
      create: async (deed) => {
        await create(deed);
        return true;
      },
      find: async (known) => {
        const isThere = (own: Own) => isHere(own) && own.body === body && !known.includes(own.id);
        return (await readNewest()).some(isThere) || undefined;
      },
    });
  };
};
