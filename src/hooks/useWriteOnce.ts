import type { Deed } from "@/api/client";
import { provisionalId } from "@/query/writings";

import { useCreateOnce } from "./useCreateOnce";

export type OwnWriting = { id: number; body: string; createdAt: string | { valueOf(): number } };

type Writing = {
  written: { body: string; medias?: unknown[] };
  create: (deed: Deed) => Promise<unknown>;
  /** The newest of what the user has written there. */
  readOwn: () => Promise<OwnWriting[]>;
  /** Gives a writing that stands the words and photos of now. */
  edit: (id: number) => Promise<unknown>;
};

/**
 * Writes something new at a place, and finds it among the user's own writings when the answer is lost. Gives its id, as far
 * as that is known.
 */
export const useWriteOnce = () => {
  const createOnce = useCreateOnce<number>();
  return ({ written, create, readOwn, edit }: Writing): Promise<number> =>
    createOnce({
      contents: written,
      create: async (deed) => {
        await create(deed);
        return provisionalId();
      },
      find: async (isNew) => (await readOwn()).find((own) => own.body === written.body.trim() && isNew(own))?.id,
      correct: async (id) => {
        await edit(id);
        return id;
      },
    });
};
