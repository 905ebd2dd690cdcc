/**
 * The patterns that cut a text into pieces. The global ones match every character exactly once, so
 * that the pieces in their order spell the text. An "h" is a piece of its own, because a link may
 * begin right after other text.
 */
export const postTextPatterns = {
  URL: /^(https?:\/\/[^\s]+[^\s])$/,
  HASH_TAG_AND_URL_AND_NEW_LINE: /https?:\/\/[^\s]+|#[^\s#]+|[\s]+|[#]|[h]|[^\s#h]+/g,
  URL_AND_NEW_LINE: /https?:\/\/[^\s]+|[\s]+|[h]|[^\sh]+/g,
  HASH_TAG: /^#[^\s#]+$/,
};

const isUrl = (piece: string) => postTextPatterns.URL.test(piece);

export const splitPostBody = (body: string | undefined) =>
  (body?.match(postTextPatterns.HASH_TAG_AND_URL_AND_NEW_LINE) ?? []).map((text) => ({
    text,
    isHash: postTextPatterns.HASH_TAG.test(text),
    isUrl: isUrl(text),
  }));

/** Comments know no hashtags. */
export const splitCommentBody = (body: string | undefined) =>
  (body?.match(postTextPatterns.URL_AND_NEW_LINE) ?? []).map((text) => ({ text, isUrl: isUrl(text) }));

export const getFormattedMaximumCount = (count: number | undefined): string => {
  // What the service hasn't counted isn't 0.
  if (count === undefined) return "";
  return count > 99 ? "99+" : String(count);
};
