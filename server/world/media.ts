import type { MediaRow } from "@/api/media";

type Content = string | Uint8Array<ArrayBuffer>;

/** A function gives a picture that is only drawn when somebody looks at it. */
type StoredFile = { type: string; content: Content | (() => Promise<Content>) };

/** Before the path of each picture and film; empty while the app is served from the same address. */
export const publicAddress = process.env.PUBLIC_ADDRESS ?? "";

/** The pictures of a text or a store, as their rows list them. */
export const mediaEntries = (medias: MediaRow[]) => medias.map((media) => ({ id: media.id, media }));

/** Every picture that the service shows: uploaded ones, and those that the seed draws. */
export class Media {
  private readonly files = new Map<number, StoredFile>();

  add(file: StoredFile): MediaRow {
    const id = this.files.size + 1;
    this.files.set(id, file);
    return this.row(id)!;
  }

  file(id: number): StoredFile | undefined {
    return this.files.get(id);
  }

  /** How a picture stands in other rows. */
  row(id: number): MediaRow | undefined {
    if (!this.files.has(id)) return undefined;
    const url = `${publicAddress}/media/${id}`;
    return { id, bufferFullUrl: url, smallFullUrl: url, mediumFullUrl: url, largeFullUrl: url };
  }

  /** The pictures of a list of ids that a request has sent; unknown ones are left out. */
  rows(ids: number[] = []): MediaRow[] {
    return ids.flatMap((id) => this.row(Number(id)) ?? []);
  }
}
