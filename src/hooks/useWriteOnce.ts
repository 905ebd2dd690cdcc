import type { Page } from "@/api";
import type { Deed } from "@/api/client";
import { provisionalId } from "@/query/writings";

import { useCreateOnce } from "./useCreateOnce";

type Writing<Own> = {
  written: { body: string; medias?: unknown[] };
  create: (deed: Deed) => Promise<unknown>;
  /** The user's own writings of this kind, the newest first. */
  readOwn: (page: number) => Promise<Page<Own>>;
  isHere?: (own: Own) => boolean;
  /** Gives a writing that stands the words and photos of now. */
  edit: (id: number) => Promise<unknown>;
};

/**
 * Writes something new at a place, and finds it among the user's own writings when the answer is lost. Gives its id, as far
 * as that is known.
 */
export const useWriteOnce = () => {
  const createOnce = useCreateOnce<number>();
  return async <Own extends { id: number; body: string; createdAt: string | { valueOf(): number } }>({
    written,
    create,
    readOwn,
    isHere = () => true,
    edit,
  }: Writing<Own>): Promise<number> =>
    createOnce({
      contents: written,
      create: async (deed) => {
        await create(deed);
        return provisionalId();
      },
      find: async (isNew) =>
        (await readOwn(1)).rows.find((own) => own.body === written.body.trim() && isHere(own) && isNew(own))?.id,
      correct: async (id) => {
        await edit(id);
        return id;
      },
    });
};
