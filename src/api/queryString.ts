/** Everything but letters, digits and `- . _ ~` is written as percent-encoded UTF-8. */
const encode = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, (mark) => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`);

const pairsOf = (key: string, value: unknown): string[] => {
  if (value === undefined) return [];
  if (value === null) return [`${encode(key)}=`];
  if (Array.isArray(value)) return value.flatMap((element) => pairsOf(`${key}[]`, element));
  if (value instanceof Date) return [`${encode(key)}=${encode(value.toISOString())}`];
  if (typeof value === "object") {
    return Object.entries(value).flatMap(([entry, inner]) => pairsOf(`${key}[${entry}]`, inner));
  }
  return [`${encode(key)}=${encode(String(value))}`];
};

/** The text after "?" of a request: lists as `key[]=…`, absent values and empty lists left out. */
export const serializeQuery = (params: object): string =>
  Object.entries(params)
    .flatMap(([key, value]) => pairsOf(key, value))
    .join("&");
