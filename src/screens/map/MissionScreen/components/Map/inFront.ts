import type { Location } from "@/utils";

/** So many markers can be told apart on a phone. */
const CROWD = 400;
/** Points between markers below which one covers the other. */
const CELL = 30;

type Settings<Element> = {
  zoom: number;
  positionOf: (element: Element) => Location | undefined;
  /** Which stand in front of which: the higher ones. */
  rankOf: (element: Element) => number;
};

/**
 * Thousands of markers would lie over one another and make the map slow. In a crowd only the foremost in each small
 * cell is drawn; the cells lie on the ground, so that moving the map changes nothing, and coming closer shows the rest.
 */
export const inFront = <Element>(elements: Element[], { zoom, positionOf, rankOf }: Settings<Element>): Element[] => {
  const first = elements[0] && positionOf(elements[0]);
  if (elements.length <= CROWD || !first) return elements;

  const width = (CELL * 360) / (256 * 2 ** zoom);
  const height = width * Math.cos((Math.round(first.latitude) * Math.PI) / 180);
  const foremost = new Map<number, { element: Element; rank: number }>();
  for (const element of elements) {
    const position = positionOf(element);
    if (!position) continue;
    const cell = Math.floor(position.latitude / height) * 2 ** 26 + Math.floor(position.longitude / width);
    const rank = rankOf(element);
    const other = foremost.get(cell);
    if (!other || rank > other.rank) foremost.set(cell, { element, rank });
  }
  return [...foremost.values()].map(({ element }) => element);
};
