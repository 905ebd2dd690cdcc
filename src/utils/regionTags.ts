/**
 * Titles and names that the service writes may begin with a region in "$[" and "]"; only people of that region
 * get to see them. Gives the region's name and the text behind the tag, or nothing without a tag.
 */
export const readRegionTag = (text?: string): { region: string; rest: string } | undefined => {
  const start = text?.indexOf("$[") ?? -1;
  if (!text || start < 0) return undefined;
  const end = text.indexOf("]", start);
  // A tag that is never closed takes no text away.
  return end < 0
    ? { region: text.slice(start + 2, -1), rest: text }
    : { region: text.slice(start + 2, end), rest: text.slice(end + 1) };
};

type Region = { regionDepth1?: string; regionDepth2?: string };

/** The items for everyone and those for the user's region, these without their tag. */
export const filterDatasByRegion = <Item extends { title?: string }>(
  items: Item[] | undefined,
  region: Region | null | undefined,
): Item[] | undefined =>
  items?.flatMap((item) => {
    const tag = readRegionTag(item.title);
    if (!tag) return [item];
    const isHere = region?.regionDepth1?.includes(tag.region) || region?.regionDepth2?.includes(tag.region);
    return isHere ? [{ ...item, title: tag.rest }] : [];
  });
